import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Api, type PublicProfileBaseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { EmptyListPlaceholder, ModalCloseButton, ScreenSpinner, useTheme } from '#/ui'
import { useLeave } from '#/ui/components/screens/useLeave'
import { acceptCoachInvitation, declineCoachInvitation } from './answerInvitation'
import { Invitation } from './Invitation'

export default function CoachInvitationScreen({ route }: ScreenProps<'CoachInvitation'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { leave } = useLeave()
  const coach = useInvitingCoach(route.params.cooperationId)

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
      {coach === 'loading' && <ScreenSpinner />}
      {coach === 'failed' && <EmptyListPlaceholder title={t('toast.unexpected_error')} />}
      {typeof coach === 'object' && (
        <Invitation
          coach={coach}
          onAccept={() => answer(acceptCoachInvitation)}
          onReject={askToReject}
        />
      )}
      {isIOS && <ModalCloseButton />}
    </View>
  )
}

function useInvitingCoach(cooperationId: string) {
  const [coach, setCoach] = useState<PublicProfileBaseDto | 'loading' | 'failed'>('loading')

  useEffect(() => {
    let isCurrent = true
    setCoach('loading')
    void Api.Cooperation.trainerInvitationRelationIdGet(cooperationId)
      .then(({ trainerId }) => Api.Profiles.profileTargetIdGet(trainerId))
      .catch(errorReporter.capture)
      .then((profile) => isCurrent && setCoach(profile ?? 'failed'))
    return () => {
      isCurrent = false
    }
  }, [cooperationId])

  return coach
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
