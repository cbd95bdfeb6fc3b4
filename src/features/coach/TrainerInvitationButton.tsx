/*
 * Shows one button for the user's relation to a coach, chosen by its status. Without a relation it
 * sends a request, a pending request can be cancelled after a confirmation, and an accepted one
 * opens the cooperation screen. The store's relation drives the choice, so the button changes as
 * soon as the store does.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { TrainerInvitationStatus } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { trainerRelationSelector, useTrainerStore } from '#/state/coach/trainerStore'
import { Button } from '#/ui'
import { useBusy } from '#/ui/buttons/useBusy'

interface Props {
  /** The coach whose profile is shown. */
  user: { id: string }
  style?: StyleProp<ViewStyle>
}

/** Asks a coach for coaching, takes the request back, or leads to where the coaching can be ended. */
export function TrainerInvitationButton({ user, style }: Props) {
  const { t } = useLocalize()
  const coop = useTrainerStore(trainerRelationSelector(user.id))
  // Shared by asking and cancelling, so neither can be started twice while it runs.
  const [disabled, run] = useBusy()
  // Read once without subscribing, as these are actions and not data to be rendered.
  const { requestCooperationAsync, cancelCooperationAsync } = useTrainerStore.getState()

  if (!coop) {
    return (
      <Button
        {...{ disabled, style }}
        size="small"
        color="secondary"
        title={t('invitation.start_cooperation')}
        onPress={() => run(() => requestCooperationAsync(user.id))}
      />
    )
  }
  if (coop.invitationStatus === TrainerInvitationStatus.InvitationAccepted) {
    return (
      <Button
        style={style}
        size="small"
        color="secondary"
        title={t('trainer.cooperation')}
        onPress={() => Navigation.navigate('CoachInvitation', { cooperationId: coop.id })}
      />
    )
  }
  // Other statuses get no button, among them an invitation sent by the coach.
  if (coop.invitationStatus !== TrainerInvitationStatus.PupilRequestReceived) return null

  // Nothing is cancelled by the press itself; it just opens the question.
  const askToCancel = () =>
    confirmDestructive({
      title: t('invitation.cooperation_invitation_sent'),
      message: t('invitation.do_you_want_to_undo_invitation'),
      button: t('invitation.cancel_invitation'),
      // Busy begins with the confirmation, so a dismissed question leaves the button usable.
      onConfirm: () => run(() => cancelCooperationAsync(user.id)),
    })
  return (
    <Button
      {...{ disabled, style }}
      size="small"
      color="inactive"
      title={t('invitation.cancel_invitation')}
      onPress={askToCancel}
    />
  )
}
