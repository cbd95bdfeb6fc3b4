/*
 * Shows a coach's invitation, or the cooperation it has become once accepted, and lets the user
 * answer it. The id from the route is looked up among the user's relations, and the coach's
 * profile is then fetched for the view. An answer runs under the spinner, and the screen is left
 * only when it went through; a failed one is reported instead.
 */
import { StyleSheet, View } from 'react-native'
import { Api, TrainerInvitationStatus } from '#/api'
import { bringInvitation } from '#/auth/onboarding'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { ModalCloseButton, useTheme } from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useLookup } from '#/ui/components/screens/useLookup'
import { acceptCoachInvitation, declineCoachInvitation } from './answerInvitation'
import { Invitation } from './Invitation'

export default function CoachInvitationScreen({ route }: ScreenProps<'CoachInvitation'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { leave } = useLeave()
  const { cooperationId } = route.params
  const { found, ...lookup } = useLookup(cooperationId, () => fetchInvitation(cooperationId))

  // Both answers take the same route params, so one function serves them. Given as the second
  // argument of then, reportFailure hears of a failed request but not of an error thrown by leave.
  const answer = (send: typeof acceptCoachInvitation) =>
    withSpinner(send(route.params)).then(leave, reportFailure)

  // An accepted invitation is ended and an open one rejected, so the question differs, while both
  // are carried out by the same decline call.
  const askToReject = () =>
    confirmDestructive({
      ...(found?.isAccepted
        ? { title: t('trainer.cooperation'), button: t('trainer.end_cooperation') }
        : {
            title: t('invitation.reject_title'),
            message: t('invitation.reject_description'),
            button: t('common.button.reject'),
          }),
      onConfirm: () => answer(declineCoachInvitation),
    })

  return (
    <View style={[styles.fill, { backgroundColor: colors.Background }]}>
      {found ? (
        <Invitation
          {...found}
          onAccept={() => answer(acceptCoachInvitation)}
          onReject={askToReject}
        />
      ) : (
        <MissingRecord {...lookup} title={t('coach.invitation.no_longer_valid')} />
      )}
      {isIOS && <ModalCloseButton />}
    </View>
  )
}

async function fetchInvitation(cooperationId: string) {
  await bringInvitation()
  // Looked up in the list, because an invitation that was answered or is somebody else's would be
  // refused by itself, and a toast would speak of a forbidden resource.
  const relation = (await Api.Cooperation.trainerGet()).find(({ id }) => id === cooperationId)
  // Without a relation there is no trainerId to fetch a profile for, and the screen shows
  // MissingRecord.
  if (!relation) return undefined
  const coach = await Api.Profiles.profileTargetIdGet(relation.trainerId)
  const isAccepted = relation.invitationStatus === TrainerInvitationStatus.InvitationAccepted
  return { coach, isAccepted }
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
