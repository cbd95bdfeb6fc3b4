import { useArchivedChats } from '#/state/chat/chatLists'
import { ChatRows } from './list/ChatRows'

export default function ArchivedChatsScreen() {
  return <ChatRows data={useArchivedChats()} />
}
