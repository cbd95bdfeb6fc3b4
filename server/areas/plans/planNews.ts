import type { WorkoutProgramSessionDtoV2 } from '#/api/generated/plans'
import { findAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { type Relation, relationBetween, trainerRelations } from '../coaching/relations'
import { notify, refreshSilently, repeatSilently } from '../notifications/notify'
import type { Assignment } from './assignments'

/** Tells a pupil who has accepted their coach which plans are waiting. */
export function notifyOfPlans(context: Context, { pupilId, trainerId }: Relation) {
  const assignments = context.database.all<Assignment>`
    SELECT * FROM assignmentRecords WHERE userId = ${pupilId} AND trainerId = ${trainerId}`
  for (const assignment of assignments) notifyOfPlan(context, assignment)
}

export function notifyOfPlan(context: Context, assignment: Assignment) {
  const { id, userId, trainerId, workoutProgramId } = assignment
  notify(context, {
    type: 'PlanAssignment',
    from: findAccount(context.database, trainerId),
    to: userId,
    text: 'assignedPlan',
    assignmentId: id,
    link: `classic/training/plan/${workoutProgramId}`,
  })
}

/**
 * Pupils see what becomes of their plan at once, and so do the coach's other devices. It goes on while
 * the assignments still exist.
 */
export function* refreshPlan(context: Context, assignments: Assignment[], hasEnded = false) {
  const [first] = assignments
  if (first) refreshOwnDevices(context, first, hasEnded)
  for (const assignment of assignments) {
    const { trainerId, userId: pupilId } = assignment
    const relation = relationBetween(context.database, { trainerId, pupilId })
    if (relation?.invitationStatus === 'InvitationAccepted') {
      refreshAssignment(context, assignment, { to: pupilId, hasEnded })
    }
    yield
  }
}

/** The coach's other devices learn to whom a plan is assigned. */
export const refreshOwnDevices = (context: Context, assignment: Assignment, hasEnded = false) =>
  refreshAssignment(context, assignment, { to: context.user.id, hasEnded })

function refreshAssignment(
  context: Context,
  { id: assignmentId }: Assignment,
  reader: { to: string; hasEnded: boolean },
) {
  refreshSilently(context, {
    type: 'PlanAssignment',
    text: 'assignedPlan',
    assignmentId,
    ...reader,
  })
}

/**
 * A session moves on after the news of its workout, at which the other side's apps have fetched it:
 * they fetch it again.
 */
export function refreshSession(context: Context, session: WorkoutProgramSessionDtoV2) {
  const { database, user } = context
  const { userId: ownerId, workoutProgramDaySessions: days } = session
  if (ownerId !== user.id) {
    // The first session that a coach begins for a pupil has no day yet.
    const last = database.get<{ workoutId: string }>`SELECT workoutId FROM notifications
      WHERE type = 'TrainerWorkout' AND userId = ${ownerId} AND senderId = ${user.id}
      ORDER BY sentDate DESC LIMIT 1`
    if (last) repeatSilently(context, { type: 'TrainerWorkout', to: ownerId, ...last })
    return
  }
  const workoutId = days.at(-1)?.workoutId
  for (const { trainerId } of trainerRelations(database, ownerId)) {
    repeatSilently(context, { type: 'PupilWorkout', to: trainerId, workoutId })
  }
}
