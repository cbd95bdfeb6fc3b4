import type { ExerciseDto } from '#/api'
import { setExerciseFilters } from '#/features/exercises/listFilters'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { type DayPlace, dayAt } from '#/state/plans/draft/places'
import { useWorkoutProgramContextStore } from '../editorStore'

/** The screens on which the exercises of a day are chosen and ordered. */
export function useDayScreens(at: DayPlace) {
  const navigation = useStackNavigation()
  const { getState } = useWorkoutProgramContextStore()

  const pick = (superset: boolean, onSelect: (exercises: ExerciseDto[]) => void) =>
    navigation.navigate('Modal', {
      screen: 'ExerciseList',
      params: { multiselect: true, superset, onSelect },
    })

  return {
    /** At the end, or above the exercise at `index`. */
    addExercises: (index?: number) =>
      pick(false, (exercises) => getState().addExercises(at, exercises, index)),

    addSuperset: () => pick(true, (exercises) => getState().addSuperset(at, exercises)),

    replace(exerciseIndex: number, { bodyPart, weightType }: ExerciseDto) {
      const onSelect = (exercise: ExerciseDto) =>
        getState().changeExercise({ ...at, exerciseIndex }, exercise)
      setExerciseFilters({ bodyPart, weightType })
      navigation.navigate('Modal', {
        screen: 'ExerciseList',
        params: { multiselect: false, onSelect },
      })
    },

    reorder: () =>
      navigation.navigate('ReorderWorkoutExercises', {
        items: dayAt(getState().workoutPlan, at)?.exercises ?? [],
        onDrag: (move) => getState().reorderExercises(at, move),
      }),
  }
}
