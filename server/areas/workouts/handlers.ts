import { ownerId, requireAccess, wasSent } from '../../access'
import { placeFor, synced } from '../../deviceRecords'
import { readPage } from '../../paging'
import { found, Refusal } from '../../refusal'
import type { ServerHandlers } from '../../storedList'
import { deleteWorkout, recordWorkout, reviewUser } from './records'
import { findWorkout, historyOf, workoutsOf } from './workouts'

export const workoutHandlers = {
  workoutGet: (_, { database, user }) => historyOf(database, user.id),

  v2WorkoutGet({ userId, ...page }, context) {
    const { database } = context
    const owner = ownerId(context, userId)
    const row = database.get<{ count: number }>`
      SELECT count(*) AS count FROM workouts WHERE userId = ${owner}`
    return readPage(page, row!.count, (range) => workoutsOf(database, owner, range))
  },

  workoutIdGet({ id }, context) {
    const { userId, workout } = found(findWorkout(context.database, id))
    const isShared = wasSent(context, { contentType: 'Workout', id, ownerId: userId })
    if (!isShared) requireAccess(context, userId)
    return workout
  },

  v2WorkoutPost({ workoutDto, targetUserId }, context) {
    const { database, now } = context
    const owner = ownerId(context, targetUserId)
    const { id, stored } = placeFor(workoutDto.id, owner, (id) => findWorkout(database, id))
    if (stored) return stored.workout
    const workout = recordWorkout(context, owner, synced({ ...workoutDto, id }, now))
    context.announce('workoutLogged', { workout, ownerId: owner })
    return workout
  },

  v2WorkoutPut({ workoutDto }, context) {
    const { userId, workout } = found(findWorkout(context.database, workoutDto.id))
    requireAccess(context, userId)
    const changed = { ...workoutDto, createdAt: workout.createdAt }
    return recordWorkout(context, userId, synced(changed, context.now))
  },

  workoutDelete({ id }, context) {
    if (!id) throw new Refusal('invalid_request', 'Which workout?')
    const stored = findWorkout(context.database, id)
    if (!stored) return
    requireAccess(context, stored.userId)
    deleteWorkout(context, stored)
  },

  workoutEqualizeProgressesV2Post(_, context) {
    const { database, user } = context
    reviewUser(context, user.id)
    return historyOf(database, user.id)
  },
} satisfies Partial<ServerHandlers>
