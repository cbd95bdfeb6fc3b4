import type { ExerciseDto } from '#/api'
import { setExerciseFilters } from '#/features/exercises/listFilters'
import { useOpenOver } from './useOpenOver'

/** Opens the exercise list over an editor. */
export function useExercisePicker() {
  const openOver = useOpenOver()
  return {
    add(onSelect: (exercises: ExerciseDto[]) => void, superset = false) {
      openOver({ screen: 'ExerciseList', params: { multiselect: true, superset, onSelect } })
    },
    replace({ bodyPart, weightType }: ExerciseDto, onSelect: (exercise: ExerciseDto) => void) {
      setExerciseFilters({ bodyPart, weightType })
      openOver({ screen: 'ExerciseList', params: { multiselect: false, onSelect } })
    },
  }
}
