import { StyleSheet, View } from 'react-native'
import { Api } from '#/api'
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
  const { found: coach, ...lookup } = useLookup(cooperationId, () =>
    fetchInvitingCoach(cooperationId),
  )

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
      {coach ? (
        <Invitation
          coach={coach}
          onAccept={() => answer(acceptCoachInvitation)}
          onReject={askToReject}
        />
      ) : (
        <MissingRecord {...lookup} title={t('toast.unexpected_error')} />
      )}
      {isIOS && <ModalCloseButton />}
    </View>
  )
}

async function fetchInvitingCoach(cooperationId: string) {
  const { trainerId } = await Api.Cooperation.trainerInvitationRelationIdGet(cooperationId)
  return Api.Profiles.profileTargetIdGet(trainerId)
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
