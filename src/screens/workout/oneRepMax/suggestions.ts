import dayjs from 'dayjs'
import type { WeightUnit, WorkoutDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { bestSet } from '#/workout/arithmetic/bestSet'
import type { Calculator } from '#/workout/arithmetic/calculator'
import { roundToStep } from '#/workout/arithmetic/numbers'
import { repMaxByEffort } from '#/workout/arithmetic/rpeChart'
import { weightStep } from '#/workout/arithmetic/units'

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

export type Result = Pick<WorkoutSetDto, 'reps' | 'weight'>

/** A result holds no effort, so a rated set is taken as the one repetition that it lets expect. */
export function resultFrom(
  set: WorkoutSetDto,
  exerciseId: string,
  calculator: Calculator,
  unit: WeightUnit,
): Result {
  const added = calculator.addedWeight(set, exerciseId)
  const isMaximum = set.reps === 1 && set.rpe === 10
  if (added < 0 || isMaximum) return set
  const body = calculator.calculateRepMax({ weight: 0, reps: 1 }, exerciseId)
  const repMax = repMaxByEffort({ ...set, weight: body + added }, unit)
  // Null for a set without an effort, or with more repetitions than the chart knows.
  if (repMax === null) return set
  return { reps: 1, weight: roundToStep(repMax - body, weightStep(unit)) }
}
