/*
 * Answers the requests for routines, their folders and featured routines. Creating, changing and
 * deleting a routine go through the shared deviceRecords functions, which get the rules for this
 * kind of record from the routines object; folders and featured routines have modules of their
 * own. Those modules leave some rules to this one: only administrators may change featured
 * routines, and a deleted folder has to be taken out of its routines.
 */
import type { RoutineDto } from '#/api/generated/routines'
import { joinResults, joinRoutines } from '#/workout/arithmetic/joinEdits'
import { requireAdministrator, wasPassedOn } from '../../context/access'
import type { Context } from '../../context/context'
import {
  createRecord,
  deleteRecord,
  type RecordKind,
  synced,
  updateRecord,
} from '../../sync/deviceRecords'
import type { ServerHandlers } from '../../sync/storedList'
import { found, Refusal } from '../../utils/refusal'
import {
  allFeaturedRoutines,
  changeFeaturedRoutine,
  createFeaturedRoutine,
  deleteFeaturedRoutine,
  replaceFeaturedImage,
  translated,
} from './featuredRoutines'
import { allFolders, createFolder, deleteFolder, findFolder, renameFolder } from './folders'
import { findRoutine, routinesOf, saveRoutine } from './routines'

const routines: RecordKind<RoutineDto> = {
  name: 'routine',
  find({ database }, id) {
    const stored = findRoutine(database, id)
    return stored && { userId: stored.userId, record: stored.routine }
  },
  mayChange: ({ user }, ownerId) => ownerId === user.id,
  save: (context, userId, routine) => saveRoutine(context, { ...routine, userId }),
  join: joinRoutines,
  remove({ database }, userId, { id }) {
    database.run`DELETE FROM routines WHERE id = ${id}`
    // The owner's logged workouts stay, but lose their link to the routine that is gone.
    database.run`UPDATE workouts SET body = json_remove(body, '$.routineId')
      WHERE routineId = ${id} AND userId = ${userId}`
  },
}

export const routineHandlers = {
  routineGet: (_, { database, user }) => routinesOf(database, user.id),

  routineIdGet({ id }, context) {
    const { userId, routine } = found(findRoutine(context.database, id))
    // Routines stored without a user come back with an empty userId; these are featured, open to
    // everybody and translated. For the others wasPassedOn decides, and it gets the owner's id
    // because owners read their routines through here as well.
    const isFeatured = userId === ''
    if (!isFeatured && !wasPassedOn(context, { contentType: 'Routine', id, ownerId: userId })) {
      throw new Refusal('forbidden')
    }
    return isFeatured ? translated(context, routine) : routine
  },

  v2RoutinePost: ({ routineDto }, context) =>
    createRecord(context, routines, { ownerId: context.user.id, sent: routineDto }),

  v2RoutinePut({ routineDto: { base, isResult, ...sent } }, context) {
    // A copy with another join, so the shared routines object stays as it is for later requests.
    const kind = isResult ? { ...routines, join: joinResults } : routines
    return updateRecord(context, kind, { sent, base, isResult: isResult ?? false })
  },

  routineDelete: ({ id, key }, context) => deleteRecord(context, routines, { id, key }),

  routineGroupGet: (_, context) => allFolders(context, 'routine'),

  routineFolderPost: ({ createFolderCommand }, context) =>
    createFolder(context, 'routine', createFolderCommand),

  routineFolderPut: ({ updateFolderCommand }, context) =>
    renameFolder(context, 'routine', updateFolderCommand),

  routineFolderDelete({ deleteFolderCommand }, context) {
    const { database, user } = context
    deleteFolder(context, 'routine', deleteFolderCommand)
    // Only this user's routines in this folder lose their folder id; the routines themselves
    // remain, as do those in other folders.
    database.run`UPDATE routines SET body = json_remove(body, '$.routineGroupId')
      WHERE userId = ${user.id} AND routineGroupId = ${deleteFolderCommand.id}`
  },

  routineFolderMovePut({ moveRoutineToFolderCommand: { routineId, groupId } }, context) {
    // Both have to belong to the user: a foreign routine is forbidden, while a foreign folder or
    // one for plans is not found. Nothing is saved unless both checks pass.
    const routine = ownRoutine(context, routineId)
    const { id } = findFolder(context, 'routine', groupId)
    return saveRoutine(context, synced({ ...routine, routineGroupId: id }, context.now))
  },

  featuredRoutineGet: (_, context) => allFeaturedRoutines(context),

  featuredRoutinePost({ createFeaturedRoutine: command }, context) {
    requireAdministrator(context)
    return createFeaturedRoutine(context, command)
  },

  featuredRoutinePut({ updateFeaturedRoutine: command }, context) {
    requireAdministrator(context)
    return changeFeaturedRoutine(context, command)
  },

  featuredRoutineDelete({ id }, context) {
    requireAdministrator(context)
    if (!id) throw new Refusal('invalid_request', 'Which routine?')
    deleteFeaturedRoutine(context, id)
  },

  featuredRoutineIdImagePost({ id, image }, context) {
    requireAdministrator(context)
    return replaceFeaturedImage(context, id, image)
  },
} satisfies Partial<ServerHandlers>

/**
 * Stricter than routineIdGet: having a routine passed on is not enough here.
 */
function ownRoutine({ database, user }: Context, id: string): RoutineDto {
  const { userId, routine } = found(findRoutine(database, id))
  if (userId !== user.id) throw new Refusal('forbidden')
  return routine
}
