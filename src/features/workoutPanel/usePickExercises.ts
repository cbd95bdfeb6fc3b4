import type { ExerciseDto } from '#/api'
import { useWorkoutConfigContext } from '#/features/keyboard/WorkoutConfigContext'
import { usePupilId } from '#/features/workoutLog/routePupil'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { getUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import type { PickedExercises } from '#/workout/state/newRows'

/** Opens the exercise list, and hands the choice over with all that the store needs to add it. */
export function usePickExercises() {
  const navigation = useStackNavigation()
  const pupilId = usePupilId()
  const { autofillSetsEnabled } = useWorkoutConfigContext()
  return function pickExercises(
    onPicked: (picked: PickedExercises) => void,
    options?: { superset?: boolean },
  ) {
    const onSelect = (exercises: ExerciseDto[]) =>
      onPicked({ exercises, history: getUserOrPupilLog(pupilId), autofillSetsEnabled })
    navigation.navigate('Modal', {
      screen: 'ExerciseList',
      params: { ...options, multiselect: true, onSelect },
    })
  }
}
