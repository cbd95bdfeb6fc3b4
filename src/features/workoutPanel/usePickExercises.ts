import type { ExerciseDto } from '#/api'
import { useWorkoutConfigContext } from '#/features/keyboard/WorkoutConfigContext'
import { usePupilId } from '#/features/workoutLog/routePupil'
import { getUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import type { PickedExercises } from '#/workout/state/newRows'
import { useOpenOver } from './useOpenOver'

/** Opens the exercise list, and hands the choice over with all that the store needs to add it. */
export function usePickExercises() {
  const openOver = useOpenOver()
  const pupilId = usePupilId()
  const { autofillSetsEnabled } = useWorkoutConfigContext()
  return function pickExercises(
    onPicked: (picked: PickedExercises) => void,
    options?: { superset?: boolean },
  ) {
    const onSelect = (exercises: ExerciseDto[]) =>
      onPicked({ exercises, history: getUserOrPupilLog(pupilId), autofillSetsEnabled })
    openOver({ screen: 'ExerciseList', params: { ...options, multiselect: true, onSelect } })
  }
}
