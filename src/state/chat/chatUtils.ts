/*
 * Gathers the chat helpers in one object and adds checks on messages and lookups of chats. A
 * lookup searches the store first, and on a miss fetches the list of chats and searches again.
 * Only the variant for a participant goes on to create a chat when that finds nothing.
 */
import { type ChatDto, MessageContentType, type MessageDto, MessageStatus } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { errorReporter } from '#/services/logging/errorReporter'
import { setActivityChat } from './chatChannel'
import { formatChatDate, shouldShowMessageDate } from './chatDates'
import { useChatStore } from './chatStore'
import {
  getChatName,
  getDisplayNameShort,
  getOtherUserId,
  getReplyBoxTitle,
  getReplyContent,
} from './chatTexts'
import { isUnsent } from './messages'

const { Workout, Routine, WorkoutProgram, Image } = MessageContentType

/** One pictograph with its skin tone and whatever is joined to it; no flags, no keycaps. */
export const singleEmojiRegex =
  /^[\p{Emoji_Presentation}\p{Extended_Pictographic}](?:\uFE0F|\p{Emoji_Modifier}|\u200D[\p{Emoji_Presentation}\p{Extended_Pictographic}\p{Emoji_Modifier_Base}])*$/u

interface ChatParams {
  chatId?: string
  userId?: string
}

const hasType =
  (...types: MessageContentType[]) =>
  ({ contentType }: MessageDto) =>
    types.includes(contentType)

const isReceiverMessage = ({ senderId }: MessageDto) => senderId !== getCurrentUserId()
const isMessageDeleted = ({ status }: MessageDto) => status === MessageStatus.Deleted

export const ChatUtils = {
  getChatName,
  getDisplayNameShort,
  getOtherUserId,
  getReplyBoxTitle,
  getReplyContent,
  formatChatDate,
  shouldShowMessageDate,
  setActivityChat,

  isReceiverMessage,
  isMessageDeleted,
  isImageMessage: hasType(Image),
  isAttachment: hasType(Workout, Routine, WorkoutProgram),
  isReplyMessage: ({ replyToMessageId }: MessageDto) => Boolean(replyToMessageId),
  isSingleEmojiMessage: ({ content }: MessageDto) => singleEmojiRegex.test(content),
  /** The user's own, and accepted by the backend. */
  canWithdraw: (message: MessageDto) =>
    !isReceiverMessage(message) && !isUnsent(message) && !isMessageDeleted(message),

  /** Marks what the user sees of a chat as read. */
  onViewableItemsChanged({ viewableItems }: { viewableItems: { item: MessageDto }[] }) {
    // The last visible row speaks for all of them, so the rows must belong to one chat. An empty
    // list ends here.
    const chatId = viewableItems.at(-1)?.item?.chatId
    if (!chatId) return
    // Read messages and the user's own may be among these, since the store filters them out.
    const ids = viewableItems.map(({ item }) => item.id)
    useChatStore.getState().markMessagesAsReadAsync(chatId, ids).catch(errorReporter.capture)
  },

  getChatByUserId,
  getChatFromParams,
  getOrFetchChat,

  async getOrFetchChatForParticipant(userId: string): Promise<ChatDto> {
    // The fetch comes before the creation, so that a chat the backend has but the device doesn't
    // is found instead of being asked for anew.
    return (await getOrFetchChat({ userId })) ?? useChatStore.getState().createChatAsync(userId)
  },
}

function getChatByUserId(userId: string) {
  // Meant for the other user's id: the signed-in user's own would match the first chat that lists
  // them.
  return Object.values(useChatStore.getState().chats).find(({ participants }) =>
    participants.some((participant) => participant.userId === userId),
  )
}

function getChatFromParams({ chatId, userId }: ChatParams) {
  // The chat's id wins when both are given, and a miss doesn't fall back to the user.
  if (chatId) return useChatStore.getState().chats[chatId]
  return userId ? getChatByUserId(userId) : undefined
}

/** Nothing when the backend has no such chat either. */
async function getOrFetchChat(params: ChatParams) {
  // A failed fetch rejects, so the caller can tell it from a chat that doesn't exist.
  if (!getChatFromParams(params)) await useChatStore.getState().fetchChatsAsync()
  return getChatFromParams(params)
}
