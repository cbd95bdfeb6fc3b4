/*
 * Offers the way back into the running workout while there is one, and otherwise the button that
 * opens the sheet for starting one. The state comes from the workout store, so the two swap as
 * soon as a workout starts or ends.
 */
import { mainButton, ReturnButton } from '#/features/workoutPanel/ReturnButton'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Button } from '#/ui'
import { useWorkoutStore } from '#/workout/state/stores'

export function MainButton({ handleOpenSheet }: { handleOpenSheet: () => void }) {
  const { t } = useLocalize()
  const inProgress = useWorkoutStore((state) => state.inProgress)
  if (inProgress) return <ReturnButton onPress={() => Navigation.navigate('NewWorkout')} />
  return (
    <Button
      testID="start-workout-button"
      title={t('workout.start_workout')}
      style={mainButton.button}
      textStyle={mainButton.title}
      onPress={handleOpenSheet}
    />
  )
}
