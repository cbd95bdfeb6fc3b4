/*
 * Builds numbered warm-up sets whose goals are derived from the working weight and repetitions.
 */
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { createSet, emptyGoal } from './state/building'
import type { WorkoutSetState } from './state/types'

/** Sets that lead up to the working weight, evenly from 40 to 60 percent of it. */
export function generateWarmUpSets(
  count: number,
  workingWeight?: number | null,
  workingReps?: number | null,
): WorkoutSetState[] {
  // Exactly 10 repetitions still get the lower range.
  const [minReps, maxReps] = (workingReps ?? 0) > 10 ? ['15', '20'] : ['8', '15']
  // A single set would otherwise divide by zero and turn its percentage into NaN.
  const step = 20 / Math.max(1, count - 1)
  return range(count).map((index) => {
    // Four sets have a step of 6.67, which rounds to 40, 47, 53 and 60 percent.
    const percent = Math.round(40 + index * step)
    const weight = workingWeight ? String((workingWeight * percent) / 100) : undefined
    return {
      ...createSet(randomId, index + 1),
      type: 'WARM_UP',
      goal: { ...emptyGoal(), weight, minReps, maxReps },
    }
  })
}
