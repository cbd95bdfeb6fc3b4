/*
 * Turns a relation into the name, colours, label and press handler of a `UserHeader`. Whether the
 * pupil has passed onboarding is looked at before the status of the invitation. Only a pupil who
 * has not can be pressed, which offers to generate a registration link.
 */
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { PupilActions } from '#/features/coach/pupilActions'
import { UserHeader } from '#/features/people/UserHeader'
import { i18n } from '#/localization/i18n'
import { Consts } from '#/services/constants'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { createStyleSheet, useStyles } from '#/ui'

const { InvitationAccepted, InvitationDeclined, InvitationSent } = TrainerInvitationStatus

/** The pupil's photo and name, and how the relation stands. */
export function PupilHeader({ relation }: { relation: CooperationDto }) {
  const styles = useStyles(themed)
  const { pupil, invitationStatus } = relation
  const isRegistered = pupil.passedOnboarding
  // A pupil who has not passed onboarding is awaited whatever the invitation says, even if it is
  // accepted. A registered one is awaited only while the invitation is sent, so a declined one
  // keeps the usual colour.
  const isAwaited = !isRegistered || invitationStatus === InvitationSent
  return (
    <UserHeader
      user={pupil}
      displayName={PupilUtils.getPupilName(relation)}
      displayNameStyle={isAwaited && styles.awaited}
      label={labelOf(relation)}
      labelStyle={!isRegistered && styles.unregistered}
      onPress={isRegistered ? undefined : () => offerInvitation(relation)}
    />
  )
}

function labelOf(relation: CooperationDto) {
  const { passedOnboarding, userName, email } = relation.pupil
  if (!passedOnboarding) return i18n.t('coach.pupils.unregistered')
  switch (relation.invitationStatus) {
    case InvitationAccepted:
      // The label must not repeat the name above it. A pupil shown as "Ida" with the user name
      // "ida92" gets "ida92" as the label; one shown as "ida92" gets the email, or no label if
      // there is none.
      return PupilUtils.getPupilName(relation) === userName ? (email ?? undefined) : userName
    case InvitationSent:
      return i18n.t('coach.pupils.waiting_for_acceptance')
    case InvitationDeclined:
      return i18n.t('coach.pupils.rejected')
    default:
      return undefined
  }
}

/**
 * This runs outside a component, so it takes its texts from `i18n` and not from the `useLocalize`
 * hook.
 */
function offerInvitation(relation: CooperationDto) {
  ThemedActionSheet({
    title: i18n.t('coach.pupils.invite', { appName: Consts.appName }),
    options: [
      {
        title: i18n.t('coach.invitation.generate_register_link'),
        onPress: () => PupilActions.generateTrainerInvitationLink(relation),
      },
    ],
  })
}

const themed = createStyleSheet((colors) => ({
  awaited: { color: colors.Inactive },
  unregistered: { color: colors.Primary, fontWeight: '600' },
}))
