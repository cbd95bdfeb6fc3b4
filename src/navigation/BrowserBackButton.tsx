import { HeaderBackButton } from '@react-navigation/elements'
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from './useStackNavigation'

/**
 * The navigator's own arrow speaks English only, and links to an address that is none of ours
 * (@react-navigation/elements 2.9).
 */
export function BrowserBackButton({ tintColor }: { tintColor?: string }) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  return (
    <HeaderBackButton
      testID="header-back"
      accessibilityLabel={t('common.button.back')}
      tintColor={tintColor}
      onPress={navigation.goBack}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({
  // In a browser nothing beyond its edges can be touched (react-native-web 0.21). The margins keep the
  // arrow where it was.
  button: { paddingHorizontal: 9, paddingVertical: 9, marginHorizontal: 2, marginVertical: -6 },
})
