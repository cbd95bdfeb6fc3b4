import type { MessageDto, MessageStatus } from '#/api/generated/chat'
import { randomId } from '#/utils/ids'
import { distinct } from '#/utils/lists'
import type { Context } from '../../context/context'
import { channelToken } from '../../realtime/protocol'
import { chatChannel, userChannel } from '../../realtime/realtime'
import type { ServerHandlers } from '../../sync/storedList'
import { found, Refusal } from '../../utils/refusal'
import { isLoggedIn } from '../account/tokens'
import { ownImagePath } from '../images/images'
import { isRegistered } from '../profiles/profiles'
import { findChat, forCaller, messagesOf, participantsOf, visibleChats } from './chats'
import { emit } from './events'

export const chatHandlers = {
  chatCreatePost({ createChatCommand: { participantIds } }, context) {
    const { database, now, user } = context
    const [otherId, ...more] = distinct(participantIds).filter((id) => id !== user.id)
    if (!otherId || more.length > 0) {
      throw new Refusal('invalid_request', 'A chat is between the caller and one other user.')
    }
    if (!isRegistered(database, otherId)) throw new Refusal('not_found')
    const existingId = database.value<string>`
      SELECT chatId FROM chatParticipants WHERE userId = ${user.id}
        AND chatId IN (SELECT chatId FROM chatParticipants WHERE userId = ${otherId})`
    if (existingId) {
      // Whoever opens a deleted chat again wants to see it.
      showChat(context, existingId, user.id)
      return findChat(context, existingId)!
    }

    const id = randomId()
    database.run`INSERT INTO chats (id, createdAt) VALUES (${id}, ${now})`
    database.run`INSERT INTO chatParticipants (chatId, userId)
      VALUES (${id}, ${otherId}), (${id}, ${user.id})`
    return findChat(context, id)!
  },

  chatUserChatsUserIdGet({ userId }, context) {
    if (userId !== context.user.id) throw new Refusal('forbidden')
    return visibleChats(context)
  },

  chatChatIdMessagesGet({ chatId }, context) {
    participantsOf(context, chatId)
    return messagesOf(context, chatId)
  },

  chatChatIdSendMessagePost({ chatId, sendMessageCommand }, context) {
    const { database, now, user } = context
    const { content, contentType, replyToMessageId } = sendMessageCommand
    const id = sendMessageCommand.id ?? randomId()
    const stored = database.get<MessageDto>`SELECT * FROM messages WHERE id = ${id}`
    if (stored) {
      if (stored.senderId !== user.id || stored.chatId !== chatId) throw new Refusal('forbidden')
      return forCaller(context, stored)
    }
    const kept = contentType === 'Image' ? ownImagePath(context, content) : content
    for (const userId of participantsOf(context, chatId)) showChat(context, chatId, userId)
    database.run`INSERT INTO messages (id, chatId, senderId, timestamp, contentType, content,
        status, statusTimestamp, replyToMessageId)
      VALUES (${id}, ${chatId}, ${user.id}, ${now}, ${contentType}, ${kept},
        'Sent', ${now}, ${replyToMessageId})`
    const message = findMessage(context, chatId, id)
    emit(context, 'new-message', message)
    return forCaller(context, message)
  },

  chatChatIdMessageMessageIdDeliveredPut({ chatId, messageId }, context) {
    const message = findMessage(context, chatId, messageId)
    // Earlier apps also confirm what they get of the user's other devices.
    if (message.senderId !== context.user.id) confirm(context, message, 'Delivered')
  },

  chatChatIdMessageMessageIdReadPut({ chatId, messageId }, context) {
    confirm(context, receivedMessage(context, chatId, messageId), 'Read')
  },

  chatChatIdMessagesReadPut({ chatId, messageId: ids = [] }, context) {
    participantsOf(context, chatId)
    for (const id of ids) confirm(context, receivedMessage(context, chatId, id), 'Read')
  },

  chatChatIdMessageMessageIdDeletePut({ chatId, messageId }, context) {
    const message = findMessage(context, chatId, messageId)
    if (message.senderId !== context.user.id) throw new Refusal('forbidden')
    if (message.status !== 'Deleted') change(context, { ...message, content: '' }, 'Deleted')
  },

  chatChatIdParticipantActivePut({ chatId, isActive = false }, context) {
    participantsOf(context, chatId)
    context.realtime.setActive(chatChannel(chatId), context.user.id, isActive)
  },

  chatChatIdDelete({ chatId }, context) {
    const { database, now, user } = context
    if (!database.get`SELECT 1 FROM chats WHERE id = ${chatId}`) return
    participantsOf(context, chatId)
    database.run`UPDATE chatParticipants SET hiddenAt = ${now}
      WHERE chatId = ${chatId} AND userId = ${user.id}`
  },

  chatPusherAuthPost({ channelName = '', socketId = '' }, context) {
    const { database, realtime, user, loginId } = context
    // The access token outlives its login.
    if (!isLoggedIn(context, loginId)) throw new Refusal('unauthorized')
    if (!/^\d+\.\d+$/.test(socketId)) {
      throw new Refusal('invalid_request', 'The socket_id is malformed.')
    }
    const chats = database.all<{ chatId: string }>`
      SELECT chatId FROM chatParticipants WHERE userId = ${user.id}`
    const channels = [userChannel(user.id), ...chats.map(({ chatId }) => chatChannel(chatId))]
    if (!channels.includes(channelName)) throw new Refusal('forbidden')
    realtime.identify(socketId, { userId: user.id, loginId })
    return { auth: channelToken(context, socketId, channelName) }
  },
} satisfies Partial<ServerHandlers>

function showChat({ database }: Context, chatId: string, userId: string) {
  database.run`UPDATE chatParticipants SET hiddenAt = NULL
    WHERE chatId = ${chatId} AND userId = ${userId}`
}

function findMessage(context: Context, chatId: string, id: string): MessageDto {
  participantsOf(context, chatId)
  return found(
    context.database
      .get<MessageDto>`SELECT * FROM messages WHERE id = ${id} AND chatId = ${chatId}`,
  )
}

/** A message of the other side: nobody confirms their own. */
function receivedMessage(context: Context, chatId: string, id: string): MessageDto {
  const message = findMessage(context, chatId, id)
  if (message.senderId === context.user.id) throw new Refusal('forbidden')
  return message
}

/** Confirmations can arrive late and in any order; the furthest one counts. */
function confirm(context: Context, message: MessageDto, status: 'Delivered' | 'Read') {
  const isNews = message.status === 'Sent' || (message.status === 'Delivered' && status === 'Read')
  if (isNews) change(context, message, status)
}

function change(context: Context, message: MessageDto, status: MessageStatus) {
  const { database, now } = context
  const changed = { ...message, status, statusTimestamp: now }
  database.run`UPDATE messages SET status = ${status}, statusTimestamp = ${now},
    content = ${message.content} WHERE id = ${message.id}`
  emit(context, 'update-message', changed)
}
