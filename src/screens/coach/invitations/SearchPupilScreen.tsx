/*
 * Finds a person to invite as a pupil. Without a query it offers the user's chat participants,
 * less admins and those who are pupils already; with one it shows the search results. A tap asks
 * for confirmation, then the store sends the invitation, and the screen is left only on success.
 */
import { Role } from '#/auth/roles'
import { PeopleList } from '#/features/people/PeopleList'
import { SocialProfileRow } from '#/features/people/SocialProfileRow'
import { usePeopleSearch } from '#/features/people/usePeopleSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { useParticipantsProfiles } from '#/state/chat/chatLists'
import { usePupilStore } from '#/state/coach/pupilStore'
import { Alert } from '#/ui'
import { useLeave } from '#/ui/components/screens/useLeave'

export default function SearchPupilScreen() {
  const { t } = useLocalize()
  const { leave } = useLeave()
  const { field, query, results, loading, retry } = usePeopleSearch(
    t('coach.search_pupil_placeholder'),
  )
  // Takes in every relation in the store whatever its status, so somebody who has declined or is
  // archived counts as a pupil here too.
  const pupilIds = new Set(usePupilStore((store) => store.coops).map(({ pupilId }) => pupilId))
  const candidates = useParticipantsProfiles().filter(
    ({ id, role }) => !pupilIds.has(id) && role !== Role.Admin,
  )
  // People found for another query must not stand there to be invited.
  const found = loading || retry ? [] : results

  // Search results are not filtered by pupilIds as the candidates are, so an existing pupil can be
  // tapped and has to be turned away here.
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
      {field}
      <PeopleList
        data={query ? found : candidates}
        searchText={query}
        loading={loading}
        retry={retry}
        renderItem={({ item }) => (
          <SocialProfileRow user={item} onPress={() => askToInvite(item)} />
        )}
      />
    </>
  )
}
