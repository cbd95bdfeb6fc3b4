import { useWorkoutConfigContext } from '#/features/keyboard/WorkoutConfigContext'
import { usePupilId } from '#/features/workoutLog/routePupil'
import { getUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import type { PickedExercises } from '#/workout/state/newRows'
import { useExercisePicker } from './useExercisePicker'

/** Opens the exercise list, and hands the choice over with all that the store needs to add it. */
export function usePickExercises() {
  const picker = useExercisePicker()
  const pupilId = usePupilId()
  const { autofillSetsEnabled } = useWorkoutConfigContext()
  return function pickExercises(onPicked: (picked: PickedExercises) => void, superset?: boolean) {
    picker.add(
      (exercises) =>
        onPicked({ exercises, history: getUserOrPupilLog(pupilId), autofillSetsEnabled }),
      superset,
    )
  }
}
