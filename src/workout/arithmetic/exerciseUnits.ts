import type { ExerciseDto, SetUnit } from '#/api'
import type { WorkoutExerciseState } from '../state/types'

type Units = readonly SetUnit[]

export interface UnitsHolder {
  /** One or two, in display order. */
  units: Units
}

export interface VolumeHolder extends UnitsHolder {
  /** The share of the body weight that the exercise moves. */
  weightInvolvementPercent?: number | null
}

export function isRepsOnlyExercise(units: Units | undefined): boolean {
  return Boolean(units?.includes('REPS'))
}

export function isRepetitionExercise({ units }: UnitsHolder): boolean {
  return units.includes('REPS')
}

export function shouldShowTempo({ units }: UnitsHolder): boolean {
  return units.includes('REPS')
}

export function isTimeExercise({ units }: UnitsHolder): boolean {
  return units.includes('TIME')
}

export function isWeightType({ units }: UnitsHolder): boolean {
  return isWeightUnit(units)
}

export function isWeightUnit(units: Units | undefined): boolean {
  return Boolean(units?.some((unit) => unit === 'WEIGHT' || unit === 'BAND'))
}

export function isWeightedReps({ units }: UnitsHolder): boolean {
  return units.includes('WEIGHT') && units.includes('REPS')
}

export function isVolumedUnit(units: Units | undefined): boolean {
  return isWeightUnit(units?.slice(0, 1)) || units?.[1] === 'REPS'
}

export function isVolumedType({ units, weightInvolvementPercent }: VolumeHolder): boolean {
  return units.includes('REPS') && (Boolean(weightInvolvementPercent) || isWeightUnit(units))
}

/** Exercises whose sets have a volume and an estimated one-rep max. */
export function isVolumeOrRepMaxType({ units, weightInvolvementPercent }: VolumeHolder): boolean {
  const movesWeight = isWeightUnit(units) || typeof weightInvolvementPercent === 'number'
  return movesWeight && !units.includes('TIME')
}

/** `other` may have more units. */
export function isEqualUnits(units: Units, other: Units): boolean {
  return units.every((unit, index) => unit === other[index])
}

/** Values of the one can't be read in the other: 8 repetitions are not 8 ms. */
export function differInUnits(units: Units, other: Units): boolean {
  return units.length !== other.length || !isEqualUnits(units, other)
}

/** Whether the row's previous results were logged in the units that its exercise has today. */
export function hasPrevGoalValidUnits(
  row: Pick<WorkoutExerciseState, 'exerciseId' | 'sets'>,
  findExercise: (id: string) => ExerciseDto | undefined,
): boolean {
  const exercise = findExercise(row.exerciseId)
  if (!exercise) throw new Error(`Exercise with id does not found: ${row.exerciseId}`)
  // A set that was put above the first has no previous result.
  const logged = row.sets.find(({ prevResult }) => prevResult)?.prevResult?.units
  return !differInUnits(logged ?? [], exercise.units)
}

/**
 * Plans don't say whether a set counts repetitions or milliseconds, and an exercise may have
 * changed its unit since: over 999 repetitions or less than a second were meant as the other one.
 */
export function maybeItsWrongUnits(
  units: Units,
  planSet: { minReps?: number | null; maxReps?: number | null } | undefined,
): boolean {
  const planned = planSet?.minReps || planSet?.maxReps
  if (!planned || units.length !== 1) return false
  return (units[0] === 'REPS' && planned > 999) || (units[0] === 'TIME' && planned < 1000)
}

export function getUnitsWithoutWeightUnit(units: Units): SetUnit[] {
  return units.filter((unit) => !isWeightUnit([unit]))
}
