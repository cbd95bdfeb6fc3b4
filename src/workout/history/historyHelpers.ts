/*
 * Derives figures for statistics from logged workouts without changing them.
 */
import type { WorkoutDto } from '#/api'
import { average } from '#/utils/lists'

export const historyHelpers = {
  countRecords(workouts: WorkoutDto | readonly WorkoutDto[]): number {
    // Wrapping and then flattening by one level lets a single workout and a list take the same
    // path.
    return [workouts]
      .flat()
      .flatMap(({ workoutExercises }) => workoutExercises.flatMap(({ sets }) => sets))
      .filter(({ isRepMaxBest }) => isRepMaxBest).length
  },

  /** In minutes; not a number without workouts. */
  getAverageDuration: (workouts: readonly WorkoutDto[]) =>
    average(workouts, ({ durationInMinutes }) => durationInMinutes),
}
