/*
 * Builds relations for tests from a name and the few fields that matter to the test.
 */
import { type CooperationDto, type PupilDto, TrainerInvitationStatus } from '#/api'

/** A running relation with a registered pupil, whose id is the name. */
export function testRelation(
  name: string,
  fields: Partial<CooperationDto> = {},
  pupil: Partial<PupilDto> = {},
): CooperationDto {
  // `pupil` comes after `fields`, so a pupil inside `fields` is overwritten; its details belong in
  // the third argument. A changed `pupilId` does not change `pupil.id`.
  return {
    id: `with ${name}`,
    pupilId: name,
    trainerId: 'coach',
    invitationStatus: TrainerInvitationStatus.InvitationAccepted,
    invitedAt: '2026-01-01T00:00:00Z',
    isArchived: false,
    archiveCount: 0,
    ...fields,
    pupil: {
      id: name,
      userName: name,
      role: 'user',
      createdAt: 0,
      isPublicProfile: true,
      workoutCount: 0,
      weeklyStreak: 0,
      passedOnboarding: true,
      ...pupil,
    },
  }
}
