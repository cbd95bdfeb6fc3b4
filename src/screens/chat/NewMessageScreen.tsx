/*
 * Lets a coach pick someone to write to. Without a query it offers the pupils who are in no chat
 * yet; with one, the results of the people search. A press puts the chat screen in this one's
 * place.
 */
import { PeopleList } from '#/features/people/PeopleList'
import { type ListedUser, ProfileRow } from '#/features/people/ProfileRow'
import { usePeopleSearch } from '#/features/people/usePeopleSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { participantIds, useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import { registeredPupilSelector, usePupilStore } from '#/state/coach/pupilStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { toMap } from '#/utils/lists'

export default function NewMessageScreen() {
  const { t } = useLocalize()
  const { field, query, results, ...search } = usePeopleSearch(t('coach.search_pupil_placeholder'))
  const pupils = usePupilsWithoutChat()

  return (
    <>
      {field}
      <PeopleList<ListedUser>
        {...search}
        data={query ? results : pupils}
        searchText={query}
        renderItem={({ item }) => <ProfileRow user={item} onPress={() => openChatWith(item)} />}
      />
    </>
  )
}

/**
 * People in a chat are left out by a set of participant ids. Passing through a map by id also
 * merges repeated pupils into one, which keeps ids unique in the list.
 */
function usePupilsWithoutChat() {
  const chats = useChatStore((store) => store.chats)
  const pupils = usePupilStore(registeredPupilSelector)
  const inChats = new Set(participantIds(Object.values(chats)))
  return Object.values(toMap(pupils, ({ id }) => id)).filter(({ id }) => !inChats.has(id))
}

/**
 * Replacing means that going back from the chat skips this screen. Search results can include
 * someone with a chat, whose id is then passed along; otherwise `chatId` is undefined and the chat
 * screen goes by `userId`.
 */
function openChatWith(user: ListedUser) {
  Navigation.splitMessages.replace('Chat', {
    chatId: ChatUtils.getChatByUserId(user.id)?.id,
    userId: user.id,
    chatName: ProfileUtils.getUserDisplayName(user),
  })
}
