import dayjs from 'dayjs'
import type { WorkoutDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { bestSet } from '#/workout/arithmetic/bestSet'
import type { Calculator } from '#/workout/arithmetic/calculator'

export interface SuggestedSet {
  set: WorkoutSetDto
  startedAt: number
}

/** The best set of the last time that the exercise was done with a weight, in the last half year. */
export function findSuggestion(
  history: readonly WorkoutDto[],
  isOfExercise: (row: WorkoutExerciseDto) => boolean,
  calculator: Calculator,
): SuggestedSet | undefined {
  const since = dayjs().subtract(6, 'month').valueOf()
  for (const { startedAt, workoutExercises } of history) {
    if (startedAt <= since) continue
    for (const row of workoutExercises) {
      const set = isOfExercise(row) ? bestSet(row, calculator) : undefined
      if (set?.reps && set.weight) return { set, startedAt }
    }
  }
  return undefined
}
