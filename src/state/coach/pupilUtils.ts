/*
 * Answers what a coach's screens may show of one relation, reading only the relation passed in, so
 * it works for any relation and keeps no state.
 */
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { ProfileUtils } from '../profiles/profileUtils'

const isRunning = ({ invitationStatus }: CooperationDto) =>
  invitationStatus === TrainerInvitationStatus.InvitationAccepted

/**
 * Needs both conditions: a registered pupil who is merely invited again does not count.
 */
const awaitsRegistration = ({ invitationStatus, pupil }: CooperationDto) =>
  invitationStatus === TrainerInvitationStatus.InvitationSent && !pupil.passedOnboarding

export const PupilUtils = {
  shouldShowEmail: (coop: CooperationDto) => awaitsRegistration(coop) && !!coop.pupil.email,

  shouldShowPhoneNumber: (coop: CooperationDto) =>
    awaitsRegistration(coop) && !!coop.pupil.phoneNumber,

  shouldShowLastWorkout: isRunning,

  // Only null and undefined fall through, so an empty `pupilName` is returned as it is.
  getPupilName: ({ pupilName, pupil }: CooperationDto) =>
    pupilName ?? ProfileUtils.getUserDisplayName(pupil) ?? '',

  /** A coach may read a pupil's records once the pupil agrees, or while there is nobody to ask. */
  hasOpenRecords: (coop: CooperationDto | undefined) =>
    !!coop && (isRunning(coop) || !coop.pupil.passedOnboarding),
}
