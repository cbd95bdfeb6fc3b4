import type { WorkoutSetDto } from '#/api'
import { max, orderByDescending } from '#/utils/lists'
import type { Calculator } from './calculator'

/** By estimated one-rep max; of equals the one with the least assistance, or else the last. */
export function bestSet<Logged extends WorkoutSetDto>(
  { sets, exerciseId }: { sets: readonly Logged[]; exerciseId: string },
  calculator: Calculator,
) {
  const assistance = (set: WorkoutSetDto) => Math.min(0, calculator.addedWeight(set, exerciseId))
  const leastFirst = orderByDescending(sets.toReversed(), assistance)
  return max(leastFirst, (set) => calculator.calculateRepMax(set, exerciseId))
}
