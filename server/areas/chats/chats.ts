import type { ChatDto, MessageDto } from '#/api/generated/chat'
import { findListedAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { chatChannel } from '../../realtime/realtime'
import { StoredList } from '../../sync/storedList'
import { Refusal } from '../../utils/refusal'
import { shorten } from '../notifications/texts'
import { nameOf } from '../profiles/profiles'

interface Row {
  id: string
  createdAt: number
}

interface Participant {
  userId: string
  hiddenAt: number | null
}

/** How many messages come with the list of chats: more if the caller has not read them all. */
const newest = 50
const mostUnread = 200
/** After so many letters only beginnings follow: an app that opens the chat fetches it whole. */
const mostLetters = 100_000

/** The two users, if the caller is one of them. */
export function participantsOf({ database, user }: Context, chatId: string): string[] {
  const rows = database.all<Participant>`
    SELECT userId FROM chatParticipants WHERE chatId = ${chatId}`
  if (rows.length === 0) throw new Refusal('not_found')
  const ids = rows.map(({ userId }) => userId)
  if (!ids.includes(user.id)) throw new Refusal('forbidden')
  return ids
}

/** Newest first. */
export function messagesOf(context: Context, chatId: string): StoredList {
  const { database } = context
  const rows = database.all<{ id: string }>`SELECT id FROM messages WHERE chatId = ${chatId}
    ORDER BY timestamp DESC, rowid DESC`
  return new StoredList(rows, (id) => {
    const message = database.get<MessageDto>`SELECT * FROM messages WHERE id = ${id}`
    return message && forCaller(context, message)
  })
}

/** A picture is stored without a host, and earlier apps show one only at a whole address. */
export function forCaller({ publicUrl }: Context, message: MessageDto): MessageDto {
  const isPicture = message.contentType === 'Image' && message.content
  return isPicture ? { ...message, content: publicUrl + message.content } : message
}

/** The newest ones. The app counts the unread among them, also before it has opened the chat. */
function listedMessages(context: Context, chatId: string): MessageDto[] {
  const { database, user } = context
  const messages = database.all<MessageDto>`SELECT * FROM messages WHERE chatId = ${chatId}
    ORDER BY timestamp DESC, rowid DESC LIMIT ${mostUnread}`
  const oldestUnread = messages.findLastIndex(
    ({ senderId, status }) => senderId !== user.id && (status === 'Sent' || status === 'Delivered'),
  )
  let letters = 0
  return messages.slice(0, Math.max(newest, oldestUnread + 1)).map((message) => {
    letters += message.content.length
    const content = letters > mostLetters ? shorten(message.content) : message.content
    return forCaller(context, { ...message, content })
  })
}

/** Those that the caller has not deleted; the last one in use comes first. */
export function visibleChats(context: Context): StoredList {
  const { database, user } = context
  const rows = database.all<{ id: string }>`
    SELECT id FROM chats JOIN chatParticipants ON chatId = id
    WHERE userId = ${user.id} AND hiddenAt IS NULL
    ORDER BY ifnull((SELECT max(timestamp) FROM messages WHERE chatId = chats.id), createdAt) DESC`
  return new StoredList(rows, (id) => findChat(context, id))
}

export function findChat(context: Context, id: string): ChatDto | undefined {
  const row = context.database.get<Row>`SELECT id, createdAt FROM chats WHERE id = ${id}`
  return row && toChatDto(context, row)
}

function toChatDto(context: Context, { id, createdAt }: Row): ChatDto {
  const { database, realtime } = context
  const participants = database.all<Participant>`
    SELECT userId, hiddenAt FROM chatParticipants WHERE chatId = ${id}`
  const names = participants.map(({ userId }) => nameOf(findListedAccount(database, userId)!))
  const messages = listedMessages(context, id)
  const channelName = chatChannel(id)
  return {
    id,
    createdAt,
    chatName: names.join(', '),
    channelName,
    isGroup: false,
    participants: participants.map(({ userId, hiddenAt }) => ({
      userId,
      role: 'member',
      isActive: realtime.isActive(channelName, userId),
      isChatArchived: false,
      isChatDeleted: hiddenAt !== null,
      chatDeletedAt: hiddenAt,
      isMuted: false,
    })),
    lastMessage: messages[0],
    messages,
  }
}
