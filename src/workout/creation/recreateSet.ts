import { createSet, emptyGoal } from '../state/building'
import type { WorkoutSetState } from '../state/types'
import { type LastTime, lastResult } from './setAims'

/** The sets of an exercise by their places, to be done as the last time unless they are to be plain. */
export function recreateSet(newId: () => string, last: LastTime | undefined, isPlain = false) {
  const sets = isPlain ? [] : (last?.sets ?? [])
  return (index: number): WorkoutSetState => {
    const previous = sets[index]
    return {
      ...createSet(newId, index + 1),
      type: previous?.type ?? 'NORMAL',
      timer: previous?.timer,
      tempo: previous?.tempo,
      goal: { ...emptyGoal(), isAdded: isPlain },
      prevResult: lastResult(last, sets, index),
    }
  }
}
