import { type ListedUser, ProfileRow } from '#/features/people/ProfileRow'
import { useProfileSearch } from '#/features/people/useProfileSearch'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { participantIds, useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import { registeredPupilSelector, usePupilStore } from '#/state/coach/pupilStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { DividerSeparator, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { Unreachable } from '#/ui/components/screens/Unreachable'
import { toMap } from '#/utils/lists'

export default function NewMessageScreen() {
  const { t } = useLocalize()
  const search = useHeaderSearch({
    placeholder: t('coach.search_pupil_placeholder'),
    autoCapitalize: 'none',
    autoFocus: true,
  })
  const query = search.text.trim()
  const { results, loading, retry } = useProfileSearch(query)
  const pupils = usePupilsWithoutChat()

  return (
    <>
      {search.field}
      <ScreenFlatList<ListedUser>
        data={query ? results : pupils}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ProfileRow user={item} onPress={() => openChatWith(item)} />}
        ItemSeparatorComponent={DividerSeparator}
        ListEmptyComponent={
          retry ? <Unreachable onRetry={retry} /> : <EmptyListPlaceholder loading={loading} />
        }
        keyboardShouldPersistTaps="handled"
      />
    </>
  )
}

function usePupilsWithoutChat() {
  const chats = useChatStore((store) => store.chats)
  const pupils = usePupilStore(registeredPupilSelector)
  const inChats = new Set(participantIds(Object.values(chats)))
  return Object.values(toMap(pupils, ({ id }) => id)).filter(({ id }) => !inChats.has(id))
}

function openChatWith(user: ListedUser) {
  Navigation.splitMessages.replace('Chat', {
    chatId: ChatUtils.getChatByUserId(user.id)?.id,
    userId: user.id,
    chatName: ProfileUtils.getUserDisplayName(user),
  })
}
