import type {
  ChatDto,
  MessageContentType,
  MessageDto,
  RoutineDto,
  WorkoutDto,
  WorkoutProgramDto,
} from '#/api'
import type { Photo } from '#/platform/photos/types'
import type { IncomingMessage, MessageUpdate } from './messages'

export type ChatAttachment = RoutineDto | WorkoutProgramDto | WorkoutDto

export interface ChatStore {
  /** Messages are newest first, each id once. */
  chats: Record<string, ChatDto>
  /** By chat, then by message: the record that the message names. */
  attachments: Record<string, Record<string, ChatAttachment>>

  fetchChatsAsync(): Promise<ChatDto[]>
  fetchMessagesAsync(chatId: string): Promise<void>
  createChatAsync(otherUserId: string): Promise<ChatDto>
  deleteChatAsync(chatId: string): Promise<void>
  /** Tells the backend whether the user has the chat in view, and so needs no pushes about it. */
  setActivityAsync(chatId: string, isActive: boolean): Promise<void>

  /** Fetches the chats first when the message is the first of a new one. */
  appendMessage(message: IncomingMessage): Promise<void>
  updateMessage(update: MessageUpdate): void
  /** The marks stay when the request fails. */
  markMessagesAsReadAsync(chatId: string, messageIds: string[]): Promise<void>

  /** Tells whether it was sent, and never rejects. What was not sent stays, for another try. */
  sendMessageAsync(
    chatId: string,
    contentType: MessageContentType,
    content: string,
    repliedTo?: MessageDto,
    image?: Photo,
  ): Promise<boolean>
  retryMessageAsync(chatId: string, messageId: string): Promise<boolean>
  /** Gives up a message whose sending has failed. */
  deleteLocalMessage(chatId: string, messageId: string): void
  /** Withdraws a sent message at once; when the backend refuses, it is back. */
  markMessageAsDeletedAsync(chatId: string, messageId: string): Promise<void>

  setAttachment(chatId: string, messageId: string, attachment: ChatAttachment): void
  getUnreadMessagesCount(): number
  reset(): void
}
