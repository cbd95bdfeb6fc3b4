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
  const load = applyWeightInvolvement(exercise, bodyWeight, set?.weight)
  return volumeOfLoad(exercise, { load, reps })
}

export const volumeOfLoad = (exercise: LoadedExercise, set: { load: number; reps: number }) =>
  Math.round(set.load * set.reps * (exercise.doubledVolume ? 2 : 1))
