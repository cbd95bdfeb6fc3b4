/*
 * Joins the exercise picker and the reorder screen to the draft: each callback opens a screen, and
 * what is chosen there is written to the store at the given day.
 */
import type { ExerciseDto } from '#/api'
import { useExercisePicker } from '#/features/workoutPanel/useExercisePicker'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { type DayPlace, dayAt } from '#/state/plans/draft/places'
import { useWorkoutProgramContextStore } from '../editorStore'

/** The screens on which the exercises of a day are chosen and ordered. */
export function useDayScreens(at: DayPlace) {
  const navigation = useStackNavigation()
  const picker = useExercisePicker()
  const { getState } = useWorkoutProgramContextStore()

  // The callbacks call getState when a choice arrives, so they use the actions and plan of that
  // moment without subscribing the caller to the store.
  return {
    /** At the end, or above the exercise at `index`. */
    addExercises: (index?: number) =>
      picker.add((exercises) => getState().addExercises(at, exercises, index)),

    addSuperset: () => picker.add((exercises) => getState().addSuperset(at, exercises), true),

    replace: (exerciseIndex: number, old: ExerciseDto) =>
      picker.replace(old, (exercise) =>
        getState().changeExercise({ ...at, exerciseIndex }, exercise),
      ),

    // The items are taken from the draft at the press; a day that is not found opens the screen
    // with no rows.
    reorder: () =>
      navigation.navigate('ReorderWorkoutExercises', {
        items: dayAt(getState().workoutPlan, at)?.exercises ?? [],
        onDrag: (move) => getState().reorderExercises(at, move),
      }),
  }
}
