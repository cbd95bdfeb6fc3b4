/*
 * Lets a coach assign a plan to a pupil, take it back and change its notes. Each handler looks the
 * assignment up through `findOwn`, which matches the caller as trainer, so nobody reaches another
 * coach's assignment. Changes are written to `assignments`, while results are read from
 * `assignmentRecords`.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import { randomId } from '#/utils/ids'
import { isCoach } from '../../context/access'
import type { Context } from '../../context/context'
import { found, Refusal } from '../../utils/refusal'
import { relationBetween } from '../coaching/relations'
import { type Assignment, assignmentsOf, findAssignment } from './assignments'
import { notifyOfPlan, refreshOwnDevices, refreshPlan } from './planNews'
import { findPlan } from './plans'

interface Target {
  pupilId: string
  workoutPlanId: string
}

export const assignmentHandlers = {
  trainerPupilWorkoutPlanAssignPut({ assignWorkoutPlanCommand: command }, context) {
    const { database, now, user } = context
    const relation = relationBetween(database, { trainerId: user.id, pupilId: command.pupilId })
    const plan = found(findPlan(database, command.workoutPlanId))
    // An open invitation is enough of a relation here; whether it was accepted matters only for
    // the news below.
    if (!isCoach(user) || !relation || plan.userId !== user.id) throw new Refusal('forbidden')
    // Assigning twice gives back the first assignment: its notes stay, and the pupil is not
    // notified again.
    const earlier = findOwn(context, command)
    if (earlier) return earlier

    const id = randomId()
    database.run`INSERT INTO assignments (id, planId, relationId, assignedAt, notes)
      VALUES (${id}, ${plan.id}, ${relation.id}, ${now}, ${command.notes})`
    const assignment = findAssignment(database, id)!
    // A pupil who has not accepted yet hears nothing now; `notifyOfPlans` goes through the waiting
    // plans later.
    if (relation.invitationStatus === 'InvitationAccepted') notifyOfPlan(context, assignment)
    refreshOwnDevices(context, assignment)
    return assignment
  },

  trainerPupilWorkoutPlanAssignDelete({ unassignWorkoutPlanCommand }, context) {
    const assignment = findOwn(context, unassignWorkoutPlanCommand)
    // Nothing to take back counts as done, so a repeated request succeeds.
    if (!assignment) return
    context.doInTurns(refreshPlan(context, [assignment], true))
    context.database.run`DELETE FROM assignments WHERE id = ${assignment.id}`
  },

  trainerPupilWorkoutPlanNotesPut({ updateAssignedPlanNotes }, context) {
    const { database } = context
    const assignment = found(findOwn(context, updateAssignedPlanNotes))
    context.doInTurns(refreshPlan(context, [assignment]))
    const { notes } = updateAssignedPlanNotes
    database.run`UPDATE assignments SET notes = ${notes} WHERE id = ${assignment.id}`
    return findAssignment(database, assignment.id)!
  },
} satisfies Partial<Handlers<Context>>

/** How the caller has assigned the plan to the pupil. */
function findOwn(
  { database, user }: Context,
  { pupilId, workoutPlanId }: Target,
): Assignment | undefined {
  // Both ids are compared, because a plan can be assigned to several pupils.
  return assignmentsOf(database, workoutPlanId).find(
    ({ trainerId, userId }) => trainerId === user.id && userId === pupilId,
  )
}
