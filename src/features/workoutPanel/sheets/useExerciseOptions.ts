/*
 * Gathers the exercise's row, its position and the actions that more than one sheet needs, so that
 * they behave alike wherever they are offered.
 */
import { usePupilId } from '#/features/workoutLog/routePupil'
import { useWorkoutExercise } from '#/ui'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { NewWorkoutActions } from '../newWorkoutActions'

/** The exercise that a sheet belongs to, and what several of its sheets offer. */
export function useExerciseOptions() {
  const { dispatch } = useWorkoutContext()
  const row = useWorkoutExercise()
  const pupilId = usePupilId()
  // From 1-based to 0-based: sequence 1 is index 0.
  const exerciseIndex = row.sequence - 1
  return {
    row,
    exerciseIndex,
    pupilId,
    dispatch,
    loadGoal: () => NewWorkoutActions.loadGoal({ dispatch, workoutExercise: row, pupilId }),
    allRests: {
      value: row.sets[0]?.timer,
      // One time for the whole exercise, although `value` is the first set's.
      onChange: (restTimeMs: number) =>
        dispatch({ type: '@workout/SET_EXERCISE_GOAL_TIMERS', exerciseIndex, restTimeMs }),
    },
  }
}
