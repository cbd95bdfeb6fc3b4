/*
 * Pushes the exercise list with a callback among its params, so the choice comes back through
 * onSelect; add takes several exercises and replace takes one.
 */
import type { ExerciseDto } from '#/api'
import { setExerciseFilters } from '#/features/exercises/listFilters'
import { keyboardCommands } from '#/features/keyboard/bus'
import { usePupilId } from '#/features/workoutLog/routePupil'
import { useOpenOver } from './useOpenOver'

/** Opens the exercise list over an editor. */
export function useExercisePicker() {
  const openOver = useOpenOver()
  const pupilId = usePupilId()
  return {
    add(onSelect: (exercises: ExerciseDto[]) => void, superset = false) {
      openOver({
        screen: 'ExerciseList',
        params: {
          multiselect: true,
          superset,
          // Only a multiple choice goes through follow; replace hands its callback over as it is.
          onSelect: (exercises) => keyboardCommands.follow(() => onSelect(exercises)),
          pupilId,
        },
      })
    },
    replace({ bodyPart, weightType }: ExerciseDto, onSelect: (exercise: ExerciseDto) => void) {
      // The filters are set before the push, from the exercise being replaced.
      setExerciseFilters({ bodyPart, weightType })
      openOver({ screen: 'ExerciseList', params: { multiselect: false, onSelect, pupilId } })
    },
  }
}
