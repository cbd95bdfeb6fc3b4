import type { CreateWorkoutProgram, UpdateWorkoutProgram } from '#/api/generated/plans'
import { sum } from '#/utils/lists'
import { isAdministrator } from '../../context/access'
import type { Context } from '../../context/context'
import type { ServerHandlers } from '../../sync/storedList'
import { Refusal } from '../../utils/refusal'
import { deleteImage, saveImage, toImageDto } from '../images/images'
import {
  allFolders,
  createFolder,
  deleteFolder,
  findFolder,
  renameFolder,
} from '../routines/folders'
import { assignmentHandlers } from './assignmentHandlers'
import { assignmentsOf } from './assignments'
import { withKeysOf } from './dayKeys'
import { refreshPlan } from './planNews'
import {
  findPlan,
  ownPlan,
  readablePlan,
  type StoredPlan,
  savePlan,
  toPlanDto,
  visiblePlans,
} from './plans'
import { sessionHandlers } from './sessionHandlers'
import { renumberDoneDays } from './sessions'

/** Six years of three a week. */
const mostDays = 1000

export const planHandlers = {
  ...assignmentHandlers,
  ...sessionHandlers,

  workoutProgramGet: (_, context) => visiblePlans(context),

  workoutProgramIdGet: ({ id }, context) => toPlanDto(context, readablePlan(context, id)),

  workoutProgramPost({ createWorkoutProgram: command }, context) {
    const { database, now: createdAt, user, newId } = context
    const id = newId()
    if (findPlan(database, id)) return updatePlan(context, { ...command, id })
    const plan = { ...contentOf(context, command), id, createdAt, userId: user.id }
    return toPlanDto(context, savePlan(context, plan))
  },

  workoutProgramPut: ({ updateWorkoutProgram }, context) =>
    updatePlan(context, updateWorkoutProgram),

  workoutProgramDelete({ id }, context) {
    if (!id) throw new Refusal('invalid_request', 'Which plan?')
    if (!findPlan(context.database, id)) return
    context.doInTurns(removePlan(context, ownPlan(context, id)))
  },

  workoutProgramIdImagePost({ id, image: content }, context) {
    const plan = ownPlan(context, id)
    const image = saveImage(context, content, plan.userId)
    savePlan(context, { ...plan, image })
    deleteImage(context, plan.image)
    return toImageDto(context, image)
  },

  workoutProgramIdImageDelete({ id }, context) {
    const { image, ...plan } = ownPlan(context, id)
    savePlan(context, plan)
    deleteImage(context, image)
  },

  workoutProgramFavoritesGet(_, { database, user }) {
    const rows = database.all<{ planId: string }>`
      SELECT planId FROM favoritePlans WHERE userId = ${user.id}`
    return rows.map(({ planId }) => planId)
  },

  workoutProgramIdFavoritePut({ id }, context) {
    const { database, user } = context
    const isRemoved = database.run`
      DELETE FROM favoritePlans WHERE userId = ${user.id} AND planId = ${id}`
    if (isRemoved) return 'false'
    readablePlan(context, id)
    database.run`INSERT INTO favoritePlans (userId, planId) VALUES (${user.id}, ${id})`
    return 'true'
  },

  workoutProgramFoldersGet: (_, context) => allFolders(context, 'plan'),

  workoutProgramFolderPost: ({ createFolderCommand }, context) =>
    createFolder(context, 'plan', createFolderCommand),

  workoutProgramFolderPut: ({ updateFolderCommand }, context) =>
    renameFolder(context, 'plan', updateFolderCommand),

  workoutProgramFolderDelete({ deleteFolderCommand }, context) {
    const { database, user } = context
    deleteFolder(context, 'plan', deleteFolderCommand)
    database.run`UPDATE plans SET body = json_remove(body, '$.workoutProgramFolderId')
      WHERE userId = ${user.id} AND body ->> 'workoutProgramFolderId' = ${deleteFolderCommand.id}`
  },

  workoutProgramFolderMovePut({ moveToFolderCommand: { entityId, groupId } }, context) {
    const plan = ownPlan(context, entityId)
    savePlan(context, { ...plan, workoutProgramFolderId: findFolder(context, 'plan', groupId).id })
  },
} satisfies Partial<ServerHandlers>

function* removePlan(context: Context, { id, image }: StoredPlan) {
  yield* refreshPlan(context, assignmentsOf(context.database, id), true)
  context.database.run`DELETE FROM plans WHERE id = ${id}`
  deleteImage(context, image)
}

function updatePlan(context: Context, command: UpdateWorkoutProgram) {
  const before = ownPlan(context, command.id)
  const { id, createdAt, userId, image, workoutProgramFolderId } = before
  const content = withKeysOf(before, contentOf(context, command, before))
  const folder = content.workoutProgramFolderId ?? workoutProgramFolderId
  const wasFeatured = before.isFeatured || before.wasFeatured
  const kept = { id, createdAt, userId, image, wasFeatured }
  const plan = { ...content, ...kept, workoutProgramFolderId: folder }
  renumberDoneDays(context, before, plan)
  context.doInTurns(refreshPlan(context, assignmentsOf(context.database, id)))
  return toPlanDto(context, savePlan(context, plan))
}

function contentOf({ user }: Context, command: CreateWorkoutProgram, before?: StoredPlan) {
  // One that was longer before stays as long as it is.
  if (countDays(command) > Math.max(mostDays, before ? countDays(before) : 0)) {
    throw new Refusal('too_large', `A plan has up to ${mostDays} days.`)
  }
  return {
    ...command,
    isFeatured: command.isFeatured && isAdministrator(user),
    preferredGender: command.preferredGender ?? 'Unknown',
  }
}

const countDays = ({ blocks }: Pick<CreateWorkoutProgram, 'blocks'>) =>
  sum(
    blocks.flatMap(({ weeks }) => weeks),
    ({ days }) => days.length,
  )
