import type { WorkoutDto } from '#/api'
import { groupBy } from '#/utils/lists'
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

export function mapWorkoutProgressMap(workouts: readonly WorkoutDto[]) {
  return groupBy(workouts.flatMap(mapProgressFromHistory), ({ exerciseId }) => exerciseId)
}

export function mapProgress(progress: ExerciseProgress): ExerciseProgress {
  return { ...progress, set: { ...progress.set } }
}
