/*
 * Lists the archived chats, without the search and pull to refresh of the chat list.
 */
import { useArchivedChats } from '#/state/chat/chatLists'
import { EmptyListPlaceholder } from '#/ui'
import { ChatRows } from './list/ChatRows'

export default function ArchivedChatsScreen() {
  return <ChatRows data={useArchivedChats()} ListEmptyComponent={<EmptyListPlaceholder />} />
}
