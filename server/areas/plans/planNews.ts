import type { Context } from '../../context'
import { findAccount } from '../account/accounts'
import type { Relation } from '../coaching/relations'
import { notify, repeatSilently } from '../notifications/notify'
import { type Assignment, assignmentsOf } from './assignments'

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

/** Pupils see what becomes of their plan at once. Call it while the assignments still exist. */
export function refreshPlan(context: Context, planId: string) {
  for (const { id: assignmentId, userId: to } of assignmentsOf(context.database, planId)) {
    repeatSilently(context, { type: 'PlanAssignment', to, assignmentId })
  }
}
