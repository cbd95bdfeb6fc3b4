import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Button, Radius, Spacing } from '#/ui'
import { useWorkoutStore } from '#/workout/state/stores'

export function MainButton({ handleOpenSheet }: { handleOpenSheet: () => void }) {
  const { t } = useLocalize()
  const inProgress = useWorkoutStore((state) => state.inProgress)
  const purpose = inProgress
    ? {
        testID: 'return-to-workout-button',
        title: t('workout.return_to_workout'),
        color: 'secondary' as const,
        onPress: () => Navigation.navigate('NewWorkout'),
      }
    : {
        testID: 'start-workout-button',
        title: t('workout.start_workout'),
        onPress: handleOpenSheet,
      }
  return <Button {...purpose} style={styles.button} textStyle={styles.title} />
}

const styles = StyleSheet.create({
  button: {
    minHeight: 60,
    marginTop: 12,
    marginBottom: Spacing.Large,
    marginHorizontal: Spacing.Horizontal,
    borderRadius: Radius.Large,
  },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '700' },
})
