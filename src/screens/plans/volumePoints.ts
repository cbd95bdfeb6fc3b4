import type { WorkoutDto } from '#/api'
import { getDateWithoutTime } from '#/utils/dates'
import { arrGroupBy } from '#/utils/lists'

/** One point for each day with workouts, at its midnight where the user is. */
export function volumePoints(workouts: readonly WorkoutDto[]) {
  const days = arrGroupBy(workouts, ({ startedAt }) =>
    getDateWithoutTime(new Date(startedAt)).getTime(),
  )
  return days.map(({ key, value }) => ({
    startedAt: key,
    exercises: value.flatMap(({ workoutExercises }) => workoutExercises),
  }))
}
