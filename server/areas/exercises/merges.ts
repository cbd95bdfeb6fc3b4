import type { MergeExerciseCommand } from '#/api/generated/exercises'
import { distinct } from '#/utils/lists'
import { isTimeExercise } from '#/workout/arithmetic/exerciseUnits'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { found, Refusal } from '../../utils/refusal'
import { reindexExercises } from '../workouts/records'
import { findExercise, keptExerciseId, saveExercise } from './exercises'

/** From each exercise that was merged away to the one that remained. */
export function allMerges(database: Database): Record<string, string> {
  const rows = database.all<{ id: string; mergedInto: string }>`
    SELECT id, mergedInto FROM exercises WHERE mergedInto IS NOT NULL`
  return Object.fromEntries(rows.map(({ id, mergedInto }) => [id, mergedInto]))
}

export function mergeExercises(context: Context, { from, to }: MergeExerciseCommand) {
  const { database } = context
  const target = keptExerciseId(database, to)
  const kept = found(findExercise(database, target))
  const merged = from.map((id) => found(findExercise(database, id)))
  if (from.includes(target) || from.includes(to)) {
    throw new Refusal('invalid_request', 'An exercise cannot be merged into itself.')
  }
  if (merged.some(({ isVerified }) => isVerified)) {
    throw new Refusal('invalid_request', 'A verified exercise is the one to keep.')
  }
  if (!kept.isPublic) {
    throw new Refusal('invalid_request', 'Only a public exercise can stand in for others.')
  }
  // A set holds its time where others hold repetitions: a minute would be a record of 60,000.
  if (!isTimeExercise(kept) && merged.some(isTimeExercise)) {
    throw new Refusal('invalid_request', 'Logged times would count as repetitions.')
  }
  // One that went to another exercise before has its logs there.
  const logged = from.map((id) => keptExerciseId(database, id))
  for (const id of from) {
    database.run`UPDATE exercises SET mergedInto = ${target} WHERE id = ${id} OR mergedInto = ${id}`
  }
  reindexExercises(context, logged)
}

export function undoMerge(context: Context, id: string) {
  const { database } = context
  const target = keptExerciseId(database, id)
  if (target === id) return
  database.run`UPDATE exercises SET mergedInto = NULL WHERE id = ${id}`
  reindexExercises(context, [target])
}

/** Makes the exercises one group; each member names all of it. */
export function groupAlternatives(context: Context, ids: string[]): string[] {
  const { database } = context
  const group = distinct(ids)
  const members = group.map((id) => found(findExercise(database, id)))
  const formerIds = distinct(members.flatMap((member) => member.alternativeExerciseIds ?? []))
  for (const id of formerIds.filter((id) => !group.includes(id))) {
    const former = findExercise(database, id)
    if (former) saveExercise(context, { ...former, alternativeExerciseIds: undefined })
  }
  for (const member of members) saveExercise(context, { ...member, alternativeExerciseIds: group })
  return group
}
