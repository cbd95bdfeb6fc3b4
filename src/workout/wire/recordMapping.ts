import type { WorkoutDto } from '#/api'
import type { ExerciseProgress } from '../state/types'

/** One entry for each set that the backend has marked as the exercise's best. */
export function mapProgressFromHistory(workout: WorkoutDto): ExerciseProgress[] {
  return workout.workoutExercises.flatMap(({ id, exerciseId, sets }) =>
    sets
      .filter(({ isRepMaxBest }) => isRepMaxBest)
      .map((set) => ({
        workoutId: workout.id,
        workoutExerciseId: id,
        exerciseId,
        createdAt: workout.startedAt,
        set,
      })),
  )
}
