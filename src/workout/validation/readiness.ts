import type { SetUnit } from '#/api'
import type { WorkoutExerciseState, WorkoutSetState } from '../state/types'

type Values = Pick<WorkoutSetState, 'weight' | 'reps'>
type Units = Pick<WorkoutExerciseState, 'units'>

const valueIn: Record<SetUnit, keyof Values> = {
  WEIGHT: 'weight',
  BAND: 'weight',
  REPS: 'reps',
  TIME: 'reps',
}

export function isSetReadyToComplete(set: Values, { units }: Units): boolean {
  if (units.length === 2) return hasValue(set.weight) && hasValue(set.reps)
  const [unit] = units
  return unit !== undefined && hasValue(set[valueIn[unit]])
}

export function isAnySetReadyToComplete(
  rows: readonly Pick<WorkoutExerciseState, 'units' | 'sets'>[],
): boolean {
  // Repetitions take the weight beside them only when their cell is left.
  return rows.some((row) =>
    row.sets.some((set) => hasValue(set.reps) || isSetReadyToComplete(set, row)),
  )
}

/** The position of the first missing value among the set's inputs. */
export function getIndexInvalidSet(set: Values, { units }: Units): 0 | 1 {
  return units.length === 2 && hasValue(set.weight) && !hasValue(set.reps) ? 1 : 0
}

const hasValue = (value: string | null | undefined) => value !== null && value !== undefined
