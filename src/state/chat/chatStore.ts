/*
 * Holds the chats with their messages, and the attachments by chat and message, and saves both
 * between runs. A fetch notes the state it starts from and merges its answer with the state it
 * finds on return, since events and the user's own actions go on in between. Changes are
 * recognised by object identity, so an update has to replace a chat or message and never alter it
 * in place.
 */
import { create } from 'zustand'
import { Api, type ChatDto, knowing, MessageStatus } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { errorReporter } from '#/services/logging/errorReporter'
import { persist } from '#/services/storage/persisted'
import { chunk, distinct, sum, toMap } from '#/utils/lists'
import { withoutKey } from '#/utils/records'
import { PROFILE_BATCH_SIZE, useProfilesStore } from '../profiles/profileStore'
import { chatAccess } from './access'
import { advance, isUnread, mergeFetched, readIncoming, readTime, withMessages } from './messages'
import { failIfPending, sending } from './sending'
import type { ChatStore } from './types'

type Chats = ChatStore['chats']

export const useChatStore = create<ChatStore>()((set, get, store) => {
  const access = chatAccess(store)
  const { changeMessage, changeMessages, findMessage, requireMessages } = access

  return {
    chats: {},
    attachments: {},
    ...sending(access),

    async fetchChatsAsync() {
      const asked = get().chats
      const fetched = await Api.Chat.chatUserChatsUserIdGet(getCurrentUserId())
      const now = get().chats
      // A chat that was held when the request left and is gone now was removed meanwhile, and the
      // older answer must not bring it back.
      const isDeletedSince = ({ id }: ChatDto) => id in asked && !(id in now)
      const listed = fetched.filter((chat) => !isDeletedSince(chat))
      // With chats a and b held at the start and c created during the request, c alone is picked
      // here and survives an answer that doesn't list it.
      const changedSince = Object.values(now).filter((chat) => chat !== asked[chat.id])
      const merged = listed.map((chat) => mergeChat(chat, { asked, now }))
      // A chat that is neither listed nor changed since drops out. One that is both appears twice
      // here, and its merged form already contains the changes.
      set({ chats: toMap([...changedSince, ...merged], ({ id }) => id) })
      fetchParticipants(fetched)
      return Object.values(get().chats)
    },

    async fetchMessagesAsync(chatId) {
      const asked = requireMessages(chatId)
      const fetched = await knowing(Api.Chat, asked).chatChatIdMessagesGet(chatId)
      // This answer covers the whole chat, so a held message missing from it is dropped, unless it
      // is unsent or has changed since the request.
      changeMessages(chatId, (now) => mergeFetched(fetched, { asked, now, isComplete: true }))
    },

    async createChatAsync(otherUserId) {
      const asked = get().chats
      const participantIds = [otherUserId, getCurrentUserId()]
      const created = await Api.Chat.chatCreatePost({ participantIds })
      const now = get().chats
      // Should the answer name a chat that is already held, the merge keeps its messages.
      const chat = mergeChat(created, { asked, now })
      set({ chats: { ...now, [chat.id]: chat } })
      return chat
    },

    async deleteChatAsync(chatId) {
      await Api.Chat.chatChatIdDelete(chatId)
      // Removed only once the backend has agreed: a failed request leaves the chat in place.
      set({ chats: withoutKey(get().chats, chatId) })
    },

    setActivityAsync: (chatId, isActive) =>
      Api.Chat.chatChatIdParticipantActivePut(chatId, isActive),

    async appendMessage(incoming) {
      const message = readIncoming(incoming)
      const { chatId, id } = message
      // The fetch may already bring this message along, so the search below has to come after it.
      if (!get().chats[chatId]) await get().fetchChatsAsync()
      if (findMessage(chatId, id)) changeMessage(chatId, id, (held) => advance(held, message))
      else changeMessages(chatId, (messages) => [...messages, message])
    },

    // An event brings a few fields and the rest stay as held. A Delivered that arrives after Read
    // ranks 2 against 3, so the message stays Read.
    updateMessage: ({ chatId, id, status, content, statusTimestamp }) =>
      changeMessage(chatId, id, (held) =>
        advance(held, { ...held, status, content, statusTimestamp: readTime(statusTimestamp) }),
      ),

    async markMessagesAsReadAsync(chatId, messageIds) {
      const [seen, userId] = [new Set(messageIds), getCurrentUserId()]
      const unread = requireMessages(chatId).filter(
        (message) => seen.has(message.id) && isUnread(message, userId),
      )
      // Messages seen before, and the user's own, lead to no request.
      if (unread.length === 0) return
      const ids = new Set(unread.map(({ id }) => id))
      // Done before the request, so that the unread count falls at once.
      changeMessages(chatId, (messages) =>
        messages.map((held) => (ids.has(held.id) ? { ...held, status: MessageStatus.Read } : held)),
      )
      await Api.Chat.chatChatIdMessagesReadPut(chatId, [...ids])
    },

    setAttachment: (chatId, messageId, attachment) =>
      set(({ attachments }) => ({
        attachments: {
          ...attachments,
          [chatId]: { ...attachments[chatId], [messageId]: attachment },
        },
      })),

    getUnreadMessagesCount() {
      const userId = getCurrentUserId()
      return sum(Object.values(get().chats), (chat) => countUnread(chat, userId))
    },

    reset: () => set({ chats: {}, attachments: {} }),
  }
})

persist(useChatStore, {
  name: 'chat-storage',
  shapes: {
    chats: { '*': { id: '', participants: [{}], messages: [{ id: '', timestamp: 0 }] } },
    attachments: { '*': {} },
  },
})

// Messages that the last run of the app was sending would stay pending for ever.
for (const { id, messages } of Object.values(useChatStore.getState().chats)) {
  // Chats with nothing pending are left alone and keep their objects.
  if (!messages.some(({ status }) => status === MessageStatus.Pending)) continue
  chatAccess(useChatStore).changeMessages(id, (held) => held.map(failIfPending))
}

export function countUnread({ messages }: ChatDto, userId: string) {
  return sum(messages, (message) => Number(isUnread(message, userId)))
}

/**
 * The chat's own answer may hold only part of the messages, with long texts cut. Held messages
 * that it leaves out therefore stay, and longer held texts win. For a chat not held before, both
 * lists are empty and the answer's messages are taken as they come.
 */
function mergeChat(chat: ChatDto, held: { asked: Chats; now: Chats }) {
  const asked = held.asked[chat.id]?.messages ?? []
  const now = held.now[chat.id]?.messages ?? []
  return withMessages(chat, mergeFetched(chat.messages, { asked, now, isComplete: false }))
}

export function participantIds(chats: ChatDto[]) {
  return distinct(chats.flatMap(({ participants }) => participants.map(({ userId }) => userId)))
}

/**
 * Nobody waits for the profiles: the chats are there first, and a batch that fails is reported
 * without stopping the others.
 */
function fetchParticipants(chats: ChatDto[]) {
  for (const userIds of chunk(participantIds(chats), PROFILE_BATCH_SIZE)) {
    useProfilesStore.getState().fetchProfilesAsync(userIds).catch(errorReporter.capture)
  }
}
