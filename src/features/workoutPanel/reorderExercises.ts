/*
 * Opens the reorder screen for all exercises or for one superset, and turns each drag it reports
 * into a store action. The list is read once, on opening.
 */
import { Navigation } from '#/navigation/navigationService'
import { getSupersetExercises } from '#/workout/arithmetic/supersets'
import type { WorkoutStore } from '#/workout/state/stores'

export function reorderExercises({ getState, dispatch }: WorkoutStore) {
  Navigation.navigate('ReorderWorkoutExercises', {
    items: getState().workout.exercises,
    onDrag: (payload) => dispatch({ type: '@workout/MOVE_EXERCISE', payload }),
  })
}

/** Within the superset that the exercise at `supersetIndex` belongs to. */
export function reorderMembers({ getState, dispatch }: WorkoutStore, supersetIndex: number) {
  const items = getSupersetExercises(getState().workout.exercises, supersetIndex)
  // Without a superset at that index no screen opens.
  if (!items) return
  Navigation.navigate('ReorderWorkoutExercises', {
    items,
    isSuperset: true,
    // The index from opening goes with every drag, to tell the reducer which superset is meant.
    onDrag: (payload) =>
      dispatch({ type: '@workout/MOVE_SUPERSET_EXERCISE', payload, supersetIndex }),
  })
}
