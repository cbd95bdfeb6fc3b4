import type { PublicProfileBaseDto } from '#/api'
import { ProfileRow } from '#/features/people/ProfileRow'
import { useProfileSearch } from '#/features/people/useProfileSearch'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useParticipantsProfiles } from '#/state/chat/chatLists'
import { DividerSeparator, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { Unreachable } from '#/ui/components/screens/Unreachable'

/** Picks one user for its caller. Before anything is typed it offers those of the user's chats. */
export default function SearchUserScreen({ route, navigation }: ScreenProps<'SearchUser'>) {
  const { t } = useLocalize()
  const placeholder = t('common.button.search')
  const search = useHeaderSearch({ placeholder, autoCapitalize: 'none', autoFocus: true })
  const query = search.text.trim()
  const { results, loading, retry } = useProfileSearch(query)
  const contacts = useParticipantsProfiles()

  function choose(profile: PublicProfileBaseDto) {
    if (!navigation.isFocused()) return
    route.params.onSelect(profile)
    navigation.goBack()
  }

  return (
    <>
      {search.field}
      <ScreenFlatList<PublicProfileBaseDto>
        data={query ? results : contacts}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ProfileRow user={item} onPress={() => choose(item)} />}
        ItemSeparatorComponent={DividerSeparator}
        ListEmptyComponent={
          retry ? <Unreachable onRetry={retry} /> : <EmptyListPlaceholder loading={loading} />
        }
        keyboardShouldPersistTaps="handled"
      />
    </>
  )
}
