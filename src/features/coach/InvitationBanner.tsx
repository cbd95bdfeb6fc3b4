/*
 * Picks at most one banner for a profile from two relations: the owner as the user's pupil, and
 * the owner as the user's coach. The coach side is looked at first, so its banner wins if both
 * have something pending. Accepting and taking back run through one busy state, while seeing an
 * invitation just navigates.
 */
import type { PropsWithChildren } from 'react'
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { isInvited, pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { trainerRelationSelector, useTrainerStore } from '#/state/coach/trainerStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { useBusy } from '#/ui/buttons/useBusy'
import { useLeave } from '#/ui/components/screens/useLeave'
import { ProfileRequestBanner } from './ProfileRequestBanner'
import { PupilActions } from './pupilActions'

const { InvitationSent, PupilRequestReceived } = TrainerInvitationStatus

/** What waits for an answer between the user and a profile's owner; with nothing, the children. */
export function InvitationBanner({
  profileId,
  children,
}: PropsWithChildren<{ profileId: string }>) {
  const { t } = useLocalize()
  // Both relations are subscribed to, so the banner changes or gives way to the children once a
  // store has the new status.
  const asCoach = usePupilStore(pupilRelationSelector(profileId))
  const asPupil = useTrainerStore(trainerRelationSelector(profileId))
  const { isShown, leave } = useLeave()
  const [loading, run] = useBusy()

  async function acceptRequest(coop: CooperationDto) {
    await usePupilStore.getState().acceptPupilRequestAsync(coop)
    // The request may take longer than the user stays. Once the screen is gone, leaving or
    // navigating would move them away from wherever they are now.
    if (!isShown()) return
    leave()
    // The pupils tab is opened just in the coach view; elsewhere accepting ends with leaving the
    // profile.
    if (!Navigation.isCoachView()) return
    // The tab comes first, then the details of the new pupil within it.
    Navigation.rootTabNavigate({ screen: 'PupilsTab' })
    PupilActions.openDetails(coop)
  }

  if (asCoach?.invitationStatus === PupilRequestReceived) {
    const userName = ProfileUtils.getUserDisplayName(asCoach.pupil)
    return (
      <ProfileRequestBanner
        message={t('invitation.username_want_to_be_your_pupil', { userName })}
        buttonTitle={t('common.button.accept')}
        loading={loading}
        onPress={() => run(() => acceptRequest(asCoach))}
      />
    )
  }
  // The user has invited this profile's owner, so what is offered is to take the invitation back.
  if (isInvited(asCoach)) {
    return (
      <ProfileRequestBanner
        message={t('invitation.cooperation_invitation_sent')}
        buttonTitle={t('invitation.cancel_invitation')}
        loading={loading}
        onPress={() => run(() => usePupilStore.getState().takeBackInvitationAsync(profileId))}
      />
    )
  }
  // The coach is checked as well as the status, since the sentence needs a name.
  if (asPupil?.trainer && asPupil.invitationStatus === InvitationSent) {
    const userName = ProfileUtils.getUserDisplayName(asPupil.trainer)
    return (
      <ProfileRequestBanner
        message={t('invitation.username_want_to_be_your_coach', { userName })}
        buttonTitle={t('invitation.see_invitation')}
        onPress={() => Navigation.navigate('CoachInvitation', { cooperationId: asPupil.id })}
      />
    )
  }
  // A relation in any other status, such as one already accepted, also ends up here.
  return children
}
