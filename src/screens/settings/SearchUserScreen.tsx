/*
 * Searches for people and returns the chosen one through the onSelect callback in the route
 * params. The query decides the source of the list: search results once there is text, the chat
 * contacts before that.
 */
import type { PublicProfileBaseDto } from '#/api'
import { PeopleList } from '#/features/people/PeopleList'
import { ProfileRow } from '#/features/people/ProfileRow'
import { usePeopleSearch } from '#/features/people/usePeopleSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useParticipantsProfiles } from '#/state/chat/chatLists'

/** Picks one user for its caller. Before anything is typed it offers those of the user's chats. */
export default function SearchUserScreen({ route, navigation }: ScreenProps<'SearchUser'>) {
  const { t } = useLocalize()
  // The rest of the search state is spread into PeopleList ahead of data, so the choice between
  // results and contacts has the last word.
  const { field, query, results, ...search } = usePeopleSearch(t('common.button.search'))
  const contacts = useParticipantsProfiles()

  function choose(profile: PublicProfileBaseDto) {
    // After the first choice the screen is on its way out, and a second tap would otherwise call
    // onSelect and go back again.
    if (!navigation.isFocused()) return
    route.params.onSelect(profile)
    navigation.goBack()
  }

  return (
    <>
      {field}
      <PeopleList
        {...search}
        data={query ? results : contacts}
        searchText={query}
        renderItem={({ item }) => <ProfileRow user={item} onPress={() => choose(item)} />}
      />
    </>
  )
}
