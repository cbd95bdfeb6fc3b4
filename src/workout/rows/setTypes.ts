/*
 * Changes the type of a set in place, with the rest and reps that go with drop sets and myo-reps.
 * Other types leave both as they are. The workout and plan versions apply like rules to
 * differently shaped sets, and an index without a set does nothing.
 */
import type { SetType } from '#/api'
import { emptyGoal, plannedOf } from '../state/building'
import type { WorkoutSetState } from '../state/types'

const MYO_REPS = { rest: 15_000, reps: 5 }

interface PlannedSet {
  type: SetType
  minReps?: number | null
  maxReps?: number | null
  minRestTimeMs?: number | null
  maxRestTimeMs?: number | null
}

/** Changing back does not bring the earlier values back. */
export function changeSetType(
  row: { sets: Pick<WorkoutSetState, 'type' | 'timer' | 'goal'>[] },
  setIndex: number,
  type: SetType,
) {
  const set = row.sets[setIndex]
  if (!set) return
  if (type === 'DROPSET') set.timer = 0
  if (type === 'MYO_REPS') {
    set.timer = MYO_REPS.rest
    // `reps` comes after the spread so that 5 replaces the planned reps too: a goal of 8 at 60
    // becomes 5 at 60.
    set.goal = { ...plannedOf(set.goal ?? emptyGoal()), reps: String(MYO_REPS.reps) }
  }
  set.type = type
}

export function changePlanSetType(row: { sets: PlannedSet[] }, setIndex: number, type: SetType) {
  const set = row.sets[setIndex]
  if (!set) return
  if (type === 'DROPSET') setRest(set, null)
  if (type === 'MYO_REPS') {
    setRest(set, MYO_REPS.rest)
    set.minReps = MYO_REPS.reps
    set.maxReps = MYO_REPS.reps
  }
  set.type = type
}

function setRest(set: PlannedSet, rest: number | null) {
  set.minRestTimeMs = rest
  set.maxRestTimeMs = rest
}
