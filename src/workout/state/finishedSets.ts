import { getSupersetExercises, markSuperset, renumber } from '../arithmetic/supersets'
import { removeEmptyRows } from '../rows/removeRows'
import { isAnySetReadyToComplete } from '../validation/readiness'
import { createSet } from './building'
import { rowAt } from './positions'
import type { WorkoutExerciseState, WorkoutState } from './types'

/**
 * For when the workout is over. The sets go back to the row from which they were parted if the other
 * exercise was not done after all, or is the same.
 */
export function rejoinParts(exercises: WorkoutExerciseState[]) {
  for (const row of exercises) {
    const whole = exercises.find(({ key }) => key === row.partOf)
    if (!whole || (whole.exerciseId !== row.exerciseId && isAnySetReadyToComplete([row]))) continue
    whole.sets.push(...row.sets.splice(0))
    renumber(whole.sets)
  }
  removeEmptyRows(exercises)
}

/**
 * Leaves the finished sets in their row, and gives the new one below it, which has the open sets or,
 * without any, a fresh one. A superset parts as a whole: the turns of its members go on together.
 */
export function moveOpenSetsBelow(
  state: WorkoutState,
  exerciseIndex: number,
  newId: () => string,
): WorkoutExerciseState {
  const { exercises } = state.workout
  const row = rowAt(state, exerciseIndex)
  const stays = row.sets.map((set) => isAnySetReadyToComplete([{ units: row.units, sets: [set] }]))
  const members = getSupersetExercises(exercises, exerciseIndex) ?? [row]
  const end = exercises.indexOf(members.at(-1) ?? row) + 1

  const parts = members.map((member) => ({
    ...member,
    key: newId(),
    partOf: member.partOf ?? member.key,
    notes: undefined,
    sets: member.sets.filter((_, round) => !stays[round]),
  }))
  const opened = parts[members.indexOf(row)]!
  if (opened.sets.length === 0) opened.sets.push(createSet(newId, 1))
  // The other members go on asking for what stands there, without the sets that it comes from.
  for (const { goal } of parts.flatMap((part) => (part === opened ? [] : part.sets))) {
    if (goal) goal.planned = undefined
  }
  for (const member of members) member.sets = member.sets.filter((_, round) => stays[round])

  const added = parts.filter(({ sets }) => sets.length > 0)
  markSuperset(added)
  exercises.splice(end, 0, ...added)
  removeEmptyRows(exercises)
  renumber(exercises)
  for (const { key, sets } of [...members, ...added]) {
    renumber(sets)
    // A partner may have been a turn ahead, with a record.
    const record = state.progresses.find(({ set }) => sets.some((one) => one.key === set.id))
    if (record) record.workoutExerciseId = key
  }
  return opened
}
