/*
 * Turns the state of a relation into the names of its menu entries, and derives their type from
 * the same list, so that the two cannot drift apart.
 */
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { PupilUtils } from '#/state/coach/pupilUtils'

/** What the state of a relation lets the coach do, in the order of its menu. */
export function pupilMenuEntries(coop: CooperationDto) {
  const { pupil, isArchived } = coop
  const isActive = !isArchived
  const isDeclined = coop.invitationStatus === TrainerInvitationStatus.InvitationDeclined
  const takesRecords = isActive && PupilUtils.hasOpenRecords(coop)
  const entries = [
    isActive && !pupil.passedOnboarding && 'link',
    isDeclined && 'inviteAgain',
    !!pupil.phoneNumber && 'call',
    !!pupil.phoneNumber && 'sms',
    isActive && !!pupil.passedOnboarding && 'chat',
    isArchived && 'restore',
    isActive && 'assignPlan',
    takesRecords && 'addWorkout',
    takesRecords && 'addWeight',
    isActive && 'edit',
    isArchived || isDeclined ? 'delete' : 'archive',
  ] as const
  // Only a strict false is dropped. An empty phone number would slip through as an entry without
  // the double negation above.
  return entries.filter((entry) => entry !== false)
}

export type PupilMenuEntry = ReturnType<typeof pupilMenuEntries>[number]
