import type { WeightUnit } from '#/api'
import { isVolumeOrRepMaxType } from './exerciseUnits'
import { readNumber } from './numbers'
import {
  applyWeightInvolvement,
  calculateRepMax,
  type LoadedExercise,
  type SetValues,
} from './repMax'
import { POUND } from './units'

/** All the kilograms that a set moves; 0 for exercises without a volume. */
export function calculateVolume(
  set: SetValues | undefined,
  bodyWeight: number | null | undefined,
  exercise: LoadedExercise | undefined,
  unit?: WeightUnit,
): number {
  const reps = readNumber(set?.reps)
  if (!reps || !exercise || !isVolumeOrRepMaxType(exercise)) return 0
  const load = applyWeightInvolvement(exercise, bodyWeight, set?.weight)
  return volumeOfLoad(exercise, { load, reps }, unit)
}

/** Kilograms that are a whole number in the unit: 10 × 40 lb make 400 lb, and not 399. */
export function volumeOfLoad(
  exercise: LoadedExercise,
  set: { load: number; reps: number },
  unit: WeightUnit = 'KG',
): number {
  const volume = set.load * set.reps * (exercise.doubledVolume ? 2 : 1)
  if (unit === 'KG') return Math.round(volume)
  // With single precision a sum is the same in any order, so equal workouts compare as equal.
  return Math.fround(Math.round(volume * POUND) / POUND)
}

/** What a set is worth as a record: its one-rep max, and among equals its volume. */
export function recordWorth(
  set: SetValues | undefined,
  bodyWeight: number | null | undefined,
  exercise: LoadedExercise | undefined,
): number {
  const repMax = calculateRepMax(set, bodyWeight, exercise)
  // One-rep maxes differ by a tenth at least, to which no volume comes here.
  return repMax && repMax + calculateVolume(set, bodyWeight, exercise) / 1e9
}
