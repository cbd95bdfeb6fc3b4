import { isVolumeOrRepMaxType } from './exerciseUnits'
import { readNumber } from './numbers'
import { applyWeightInvolvement, type LoadedExercise, type SetValues } from './repMax'

/** All the kilograms that a set moves; 0 for exercises without a volume. */
export function calculateVolume(
  set: SetValues | undefined,
  bodyWeight: number | null | undefined,
  exercise: LoadedExercise | undefined,
): number {
  const reps = readNumber(set?.reps)
  if (!reps || !exercise || !isVolumeOrRepMaxType(exercise)) return 0
  const load = applyWeightInvolvement(exercise, bodyWeight, readNumber(set?.weight))
  return Math.round(load * reps * (exercise.doubledVolume ? 2 : 1))
}
