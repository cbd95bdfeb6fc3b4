/*
 * Shows which step of the onboarding questions the user is at, with the total in a fainter colour.
 * Both numbers come from useStepPlace, so the title needs no props.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text } from '#/ui'
import { useStepPlace } from '../questions/useStep'

/** STEP 4 OF 6 */
export function OnboardTitle() {
  const { t } = useLocalize()
  const { current, total } = useStepPlace()
  return (
    <Text variant="subhead" weight="600" tabular style={styles.counter}>
      {t('common.step').toUpperCase()} {current}{' '}
      <Text variant="subhead" weight="600" tabular color="inactive">
        {t('common.of').toUpperCase()} {total}
      </Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  // Beside it stands the arrow of `StepBack`.
  counter: { textAlign: 'center', paddingVertical: 16, marginHorizontal: 44 },
})
