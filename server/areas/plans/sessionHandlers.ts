/*
 * Lists, creates, changes and deletes users' runs of workout plans. Reads return a stored list
 * directly, while writes hand `sessions` to the shared record functions. Its `save` reconciles
 * what a device sent with the stored run, the present plan and the user's other runs.
 */
import type { WorkoutProgramSessionDtoV2 } from '#/api/generated/plans'
import { hasAccess, ownerId } from '../../context/access'
import { createRecord, deleteRecord, type RecordKind, updateRecord } from '../../sync/deviceRecords'
import type { ServerHandlers } from '../../sync/storedList'
import { refreshSession } from './planNews'
import {
  findSession,
  saveSession,
  sessionsOf,
  takeOver,
  withEarlierWork,
  withPresentPlan,
  withPresentStatus,
} from './sessions'

const sessions: RecordKind<WorkoutProgramSessionDtoV2> = {
  name: 'planSession',
  find({ database }, id) {
    const record = findSession(database, id)
    return record && { userId: record.userId, record }
  },
  mayChange: hasAccess,
  save(context, userId, sent) {
    const stored = findSession(context.database, sent.id)
    const joined = withEarlierWork({ ...sent, userId }, stored)
    // This has to follow the merge, for it compares the merged days with the sent ones: 3 sent and
    // 4 merged, with the plan now done, turn an active run into a completed one.
    const planned = withPresentPlan(context, joined, { sent, stored })
    const session = withPresentStatus(context, planned, stored)
    // The status is read only now because the steps above can change it. An outdated device may
    // send a completed run as active; once that is undone, `takeOver` doesn't abandon the later
    // run.
    const isActive = session.planStatus === 'Active'
    const saved = saveSession(context, isActive ? takeOver(context, session) : session)
    refreshSession(context, saved)
    return saved
  },
  remove: ({ database }, _, { id }) => database.run`DELETE FROM planSessions WHERE id = ${id}`,
}

export const sessionHandlers = {
  v2WorkoutProgramSessionGet: (_, { database, user }) => sessionsOf(database, user.id),

  v2WorkoutProgramSessionCoachGet: ({ targetUserId }, context) =>
    sessionsOf(context.database, ownerId(context, targetUserId)),

  v2WorkoutProgramSessionPost: ({ workoutProgramSessionDtoV2: sent, targetUserId }, context) =>
    createRecord(context, sessions, { ownerId: ownerId(context, targetUserId), sent }),

  v2WorkoutProgramSessionPut: ({ workoutProgramSessionDtoV2: sent }, context) =>
    updateRecord(context, sessions, { sent }),

  v2WorkoutProgramSessionIdDelete: ({ id, key }, context) =>
    deleteRecord(context, sessions, { id, key }),
} satisfies Partial<ServerHandlers>
