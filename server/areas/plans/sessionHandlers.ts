import type { Handlers } from '#/api/generated/server/handlers'
import { ownerId, requireAccess } from '../../access'
import type { Context } from '../../context'
import { placeFor } from '../../deviceRecords'
import { found } from '../../refusal'
import { findSession, saveSession, sessionsOf } from './sessions'

export const sessionHandlers = {
  v2WorkoutProgramSessionGet: (_, { database, user }) => sessionsOf(database, user.id),

  v2WorkoutProgramSessionCoachGet: ({ targetUserId }, context) =>
    sessionsOf(context.database, ownerId(context, targetUserId)),

  v2WorkoutProgramSessionPost({ workoutProgramSessionDtoV2: sent, targetUserId }, context) {
    const userId = ownerId(context, targetUserId)
    const { id, stored } = placeFor(sent.id, userId, (id) => findSession(context.database, id))
    return stored ?? saveSession(context, { ...sent, id, userId })
  },

  v2WorkoutProgramSessionPut({ workoutProgramSessionDtoV2: sent }, context) {
    const { userId } = found(findSession(context.database, sent.id))
    requireAccess(context, userId)
    return saveSession(context, { ...sent, userId })
  },

  v2WorkoutProgramSessionIdDelete({ id }, context) {
    const stored = findSession(context.database, id)
    if (!stored) return
    requireAccess(context, stored.userId)
    context.database.run`DELETE FROM planSessions WHERE id = ${id}`
  },
} satisfies Partial<Handlers<Context>>
