import { Role } from '#/auth/roles'
import { useProfileSearch } from '#/features/people/useProfileSearch'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useParticipantsProfiles } from '#/state/chat/chatLists'
import { usePupilStore } from '#/state/coach/pupilStore'
import { Alert } from '#/ui'
import { useLeave } from '#/ui/components/screens/useLeave'
import { ProfileList } from '../ProfileList'

export default function SearchPupilScreen() {
  const { t } = useLocalize()
  const { leave } = useLeave()
  const search = useHeaderSearch({
    placeholder: t('coach.search_pupil_placeholder'),
    autoCapitalize: 'none',
    autoFocus: true,
  })
  const query = search.text.trim()
  const { results, loading, retry } = useProfileSearch(query)
  const pupilIds = new Set(usePupilStore((store) => store.coops).map(({ pupilId }) => pupilId))
  const candidates = useParticipantsProfiles().filter(
    ({ id, role }) => !pupilIds.has(id) && role !== Role.Admin,
  )
  // People found for another query must not stand there to be invited.
  const found = loading || retry ? [] : results

  function askToInvite({ id }: { id: string }) {
    if (pupilIds.has(id)) return Alert.alert(t('coach.invitation.user_already_invited'))
    const invite = () =>
      withSpinner(usePupilStore.getState().invitePupilAsync(id)).then(leave, reportFailure)
    Alert.alert(
      t('coach.invitation.send_invitation'),
      t('coach.pupils.send_invitation_description'),
      [
        { text: t('common.button.send'), isPreferred: true, onPress: invite },
        { text: t('common.button.cancel'), style: 'cancel' },
      ],
    )
  }

  return (
    <>
      {search.field}
      <ProfileList
        data={query ? found : candidates}
        loading={loading}
        retry={retry}
        onPress={askToInvite}
      />
    </>
  )
}
