/*
 * Puts a localized "done" link at the end edge of a column, with padding that enlarges its touch
 * area; what happens on a press is up to the caller.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { LinkButton } from './LinkButton'

export function PickerDoneButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocalize()
  return (
    <LinkButton
      title={t('common.button.done')}
      size="header"
      weight="500"
      onPress={onPress}
      containerStyle={styles.touchable}
    />
  )
}

const styles = StyleSheet.create({
  touchable: { alignSelf: 'flex-end', paddingVertical: 10, paddingHorizontal: 15 },
})
