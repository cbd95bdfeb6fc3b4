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

/** The best set with a weight in the last half year. The last workout may have been a light one. */
export function findSuggestion(
  history: readonly WorkoutDto[],
  exerciseId: string,
  isOfExercise: (row: WorkoutExerciseDto) => boolean,
  calculator: Calculator,
): SuggestedSet | undefined {
  const since = dayjs().subtract(6, 'month').valueOf()
  const recent = history.filter(({ startedAt }) => startedAt > since)
  // Of equal sets the last one counts, and the history begins with the newest workout.
  const sets = recent.toReversed().flatMap(({ startedAt, workoutExercises }) => {
    const logged = workoutExercises.filter(isOfExercise).flatMap((row) => row.sets)
    return logged.filter(({ reps, weight }) => reps && weight).map((set) => ({ ...set, startedAt }))
  })
  const set = bestSet({ exerciseId, sets }, calculator)
  return set && { set, startedAt: set.startedAt }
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
