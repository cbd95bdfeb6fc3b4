/*
 * Answers the requests about workouts. Reading goes straight to the stored history, while
 * creating, changing and deleting go through the shared device record functions, which get a
 * description of how workouts are found, saved, joined and removed. Saving and removing lead on to
 * the records module, which keeps the marks for best sets up to date. Successful writes are
 * announced through the context.
 */
import type { WorkoutDto } from '#/api/generated/workouts'
import { joinWorkouts } from '#/workout/arithmetic/joinEdits'
import { hasAccess, ownerId, requireAccess, wasSent } from '../../context/access'
import type { Context } from '../../context/context'
import { createRecord, deleteRecord, type RecordKind, updateRecord } from '../../sync/deviceRecords'
import type { ServerHandlers } from '../../sync/storedList'
import { found, Refusal } from '../../utils/refusal'
import { deleteWorkout, recordWorkout, reviewUser } from './records'
import { findWorkout, historyOf } from './workouts'

const workouts: RecordKind<WorkoutDto> = {
  name: 'workout',
  find({ database }, id) {
    const stored = findWorkout(database, id)
    return stored && { userId: stored.userId, record: stored.workout }
  },
  mayChange: hasAccess,
  // Gives back the workout as stored, with its records marked, not as it was sent.
  save: (context, ownerId, workout) =>
    recordWorkout(context, ownerId, withoutDeletedRoutine(context, workout)),
  join: joinWorkouts,
  remove(context, userId, workout) {
    // Announced before the deletion, with the whole workout, since it cannot be looked up
    // afterwards.
    context.announce('workoutDeleted', { workout, ownerId: userId })
    deleteWorkout(context, { userId, workout })
  },
}

/** The routine may have been deleted while its workout was on the way. */
function withoutDeletedRoutine({ database }: Context, workout: WorkoutDto): WorkoutDto {
  const { routineId } = workout
  // A routine counts as deleted only if a device write names it and its row is gone; an id without
  // such a write is kept. Without a routine the comparison is with NULL, which matches no row, so
  // the workout stays as it is.
  const wasDeleted = database.value`SELECT 1 FROM deviceWrites
    WHERE kind = 'routine' AND recordId = ${routineId ?? null}
      AND NOT EXISTS (SELECT 1 FROM routines WHERE id = recordId) LIMIT 1`
  return wasDeleted ? { ...workout, routineId: undefined } : workout
}

export const workoutHandlers = {
  workoutGet: (_, { database, user }) => historyOf(database, user.id),

  v2WorkoutGet: ({ userId, ...page }, context) =>
    historyOf(context.database, ownerId(context, userId), page),

  workoutIdGet({ id }, context) {
    const { userId, workout } = found(findWorkout(context.database, id))
    // Somebody to whom the workout was sent may read it without having access to the rest of its
    // owner's data.
    const isShared = wasSent(context, { contentType: 'Workout', id, ownerId: userId })
    if (!isShared) requireAccess(context, userId)
    return workout
  },

  v2WorkoutPost({ workoutDto, targetUserId }, context) {
    const owner = ownerId(context, targetUserId)
    return createRecord(context, workouts, {
      ownerId: owner,
      sent: workoutDto,
      onStored: (workout) => context.announce('workoutLogged', { workout, ownerId: owner }),
    })
  },

  // The base is taken out of the workout, so that what is sent on as the new version does not
  // contain it.
  v2WorkoutPut: ({ workoutDto: { base, ...sent } }, context) =>
    updateRecord(context, workouts, {
      sent,
      base,
      onStored: (workout, ownerId) => context.announce('workoutChanged', { workout, ownerId }),
    }),

  workoutDelete({ id, key }, context) {
    if (!id) throw new Refusal('invalid_request', 'Which workout?')
    deleteRecord(context, workouts, { id, key })
  },

  workoutEqualizeProgressesV2Post(_, context) {
    const { database, user } = context
    reviewUser(context, user.id)
    return historyOf(database, user.id)
  },
} satisfies Partial<ServerHandlers>
