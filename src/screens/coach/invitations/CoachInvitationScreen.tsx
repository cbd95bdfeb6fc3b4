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

  const answer = (send: typeof acceptCoachInvitation) =>
    withSpinner(send(route.params)).then(leave, reportFailure)

  const askToReject = () =>
    confirmDestructive({
      title: t('invitation.reject_title'),
      message: t('invitation.reject_description'),
      button: t('common.button.reject'),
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
  const { trainerId, invitationStatus } =
    await Api.Cooperation.trainerInvitationRelationIdGet(cooperationId)
  // The coach's link outlives the answer.
  if (invitationStatus === TrainerInvitationStatus.InvitationDeclined) return undefined
  const coach = await Api.Profiles.profileTargetIdGet(trainerId)
  return { coach, isAccepted: invitationStatus === TrainerInvitationStatus.InvitationAccepted }
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
