import { type ChatDto, type MessageDto, MessageStatus } from '#/api'
import { indexById, isSameRecord } from '#/services/records'
import { orderByDescending } from '#/utils/lists'

const { Pending, NetworkError, Sent, Delivered, Read, Deleted } = MessageStatus

/** A message as events and pushes bring it. */
export type IncomingMessage = Omit<MessageDto, 'timestamp'> & { timestamp: number | string }

export type MessageUpdate = Pick<MessageDto, 'chatId' | 'id' | 'status' | 'content'> & {
  statusTimestamp?: number | string | null
}

const progress: Partial<Record<MessageStatus, number>> = {
  [Sent]: 1,
  [Delivered]: 2,
  [Read]: 3,
  [Deleted]: 4,
}

/** The backend has not accepted it. */
export const isUnsent = ({ status }: MessageDto) => status === Pending || status === NetworkError

export function isUnread({ status, senderId }: MessageDto, userId: string) {
  return senderId !== userId && (status === Sent || status === Delivered)
}

/** Keeps a chat's messages newest first, and `lastMessage` the first of them. */
export function withMessages(chat: ChatDto, unsorted: MessageDto[]): ChatDto {
  const messages = orderByDescending(unsorted, ({ timestamp }) => timestamp)
  return { ...chat, messages, lastMessage: messages[0] }
}

/** Answers, events and pushes overtake each other: a message never goes back to an earlier state. */
export function advance(held: MessageDto, arrived: MessageDto): MessageDto {
  if ((progress[arrived.status] ?? 0) >= (progress[held.status] ?? 0)) return arrived
  const { status, statusTimestamp } = held
  const content = status === Deleted ? held.content : arrived.content
  return { ...arrived, status, statusTimestamp, content }
}

interface Held {
  /** The messages that were here when the request left. */
  asked: MessageDto[]
  now: MessageDto[]
  /** The answer lists the whole chat, not only its newest messages and of long ones the beginning. */
  isComplete: boolean
}

/** The backend's messages, with those it can't know of and what has happened since it was asked. */
export function mergeFetched(fetched: MessageDto[], { asked, now, isComplete }: Held) {
  const [before, held, listed] = [indexById(asked), indexById(now), indexById(fetched)]
  const isNews = (message: MessageDto) => before.get(message.id) !== message
  return [
    ...now.filter((own) => !listed.has(own.id) && (!isComplete || isUnsent(own) || isNews(own))),
    ...fetched.map((listedMessage) => {
      const own = held.get(listedMessage.id)
      if (!own) return listedMessage
      const message = isComplete ? listedMessage : withWholeText(listedMessage, own)
      // The same object again, so that its row is not drawn anew.
      if (isSameRecord(own, message)) return own
      return isNews(own) ? advance(own, message) : message
    }),
  ]
}

function withWholeText(message: MessageDto, { content }: MessageDto): MessageDto {
  const isCut = message.status !== Deleted && message.content.length < content.length
  return isCut ? { ...message, content } : message
}

export function readIncoming(incoming: IncomingMessage): MessageDto {
  const { id, chatId, contentType, content, senderId, status, replyToMessageId } = incoming
  const timestamp = readTime(incoming.timestamp)
  return {
    id,
    chatId,
    timestamp: timestamp ?? Date.now(),
    contentType,
    content,
    senderId,
    status,
    statusTimestamp: timestamp,
    replyToMessageId,
  }
}

export function readTime(time: number | string | null | undefined): number | undefined {
  return time ? Number(time) || Date.parse(String(time)) || undefined : undefined
}
