/*
 * Reads and replaces the messages of single chats in the chat store. Each call looks at the state
 * of that moment, so a caller that has awaited something still works on the current messages.
 * Changes put a new chats object in place and leave the old one as it was.
 */
import type { StoreApi } from 'zustand'
import type { MessageDto } from '#/api'
import { changeRecord } from '#/services/records'
import { withMessages } from './messages'
import type { ChatStore } from './types'

export type ChatAccess = ReturnType<typeof chatAccess>

/** How the store's actions reach messages. A change to a chat that is not held does nothing. */
export function chatAccess({ getState, setState }: StoreApi<ChatStore>) {
  function changeMessages(chatId: string, next: (messages: MessageDto[]) => MessageDto[]) {
    const { chats } = getState()
    const chat = chats[chatId]
    if (chat) setState({ chats: { ...chats, [chatId]: withMessages(chat, next(chat.messages)) } })
  }

  const findMessage = (chatId: string, id: string) =>
    getState().chats[chatId]?.messages.find((message) => message.id === id)

  return {
    changeMessages,
    findMessage,

    changeMessage(chatId: string, id: string, next: (message: MessageDto) => MessageDto) {
      // Without this check an unknown id would still set a new state and notify subscribers.
      if (!findMessage(chatId, id)) return
      changeMessages(chatId, (messages) => changeRecord(messages, id, next))
    },

    // For callers that can't go on without the chat: it throws where the changes above do nothing.
    requireMessages(chatId: string) {
      const chat = getState().chats[chatId]
      if (!chat) throw new Error(`Chat ${chatId} is not held`)
      return chat.messages
    },
  }
}
