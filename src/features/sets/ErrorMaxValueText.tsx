/*
 * Shows an error line under an exercise that `isValidExercise` turns down, and nothing for a valid
 * one.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text } from '#/ui'
import { isValidExercise } from '#/workout/plans/workoutPlanHelpers'
import { PANEL_MARGIN } from './cellStyles'

interface Props {
  /**
   * Taken from the check's own signature, so the two can't drift apart.
   */
  workoutExercise: Parameters<typeof isValidExercise>[0]
}

export function ErrorMaxValueText({ workoutExercise }: Props) {
  const { t } = useLocalize()
  if (isValidExercise(workoutExercise)) return null
  return (
    <Text variant="footnote" color="error" style={styles.text}>
      {t('workout_set.error_max_value_lower_than_min_value')}
    </Text>
  )
}

const styles = StyleSheet.create({ text: { paddingTop: 6, paddingHorizontal: PANEL_MARGIN } })
