import { makeContext } from '#/services/makeContext'
import type { WorkoutExerciseState } from '#/workout/state/types'

/** Tells everything inside an exercise's row which exercise that is. */
export const [useWorkoutExercise, WorkoutExerciseProvider] = makeContext(
  ({ workoutExercise }: { workoutExercise: WorkoutExerciseState }) => workoutExercise,
)
