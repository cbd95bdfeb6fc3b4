import { Api, MessageContentType, type MessageDto, MessageStatus } from '#/api'
import { imageToFormParam } from '#/auth/imageActions'
import { getCurrentUserId } from '#/auth/userStore'
import { analytics } from '#/platform/analytics'
import { errorReporter } from '#/services/logging/errorReporter'
import { orUndo, withoutRecord } from '#/services/records'
import { randomId } from '#/utils/ids'
import type { ChatAccess } from './access'
import { advance, isUnsent } from './messages'
import type { ChatStore } from './types'

const { Pending, NetworkError, Deleted } = MessageStatus

/** After so many milliseconds, a message no longer waits for the one before it. */
const PATIENCE = 5000

type Sending = Pick<
  ChatStore,
  'sendMessageAsync' | 'retryMessageAsync' | 'deleteLocalMessage' | 'markMessageAsDeletedAsync'
>

/** Unless an event or a fetch has shown meanwhile that the message arrived. */
export const failIfPending = (message: MessageDto): MessageDto =>
  message.status === Pending ? { ...message, status: NetworkError } : message

type Written = Pick<MessageDto, 'chatId' | 'content' | 'contentType' | 'replyToMessageId'>

/** A message of the user's own that is only on this device. */
export function pendingMessage(written: Written, timestamp = Date.now()): MessageDto {
  return {
    ...written,
    id: randomId(),
    senderId: getCurrentUserId(),
    timestamp,
    status: Pending,
    statusTimestamp: timestamp,
  }
}

/** The actions on the user's own messages. */
export function sending(access: ChatAccess): Sending {
  const { changeMessage, changeMessages, findMessage, requireMessages } = access
  const lastDeliveries = new Map<string, Promise<boolean>>()

  /** The backend lists messages as they arrive: one that is slow is not to be overtaken at once. */
  function deliver(message: MessageDto) {
    const { chatId } = message
    const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE))
    const before = Promise.race([lastDeliveries.get(chatId), patience])
    const delivery = before.then(() => post(message))
    lastDeliveries.set(chatId, delivery)
    return delivery
  }

  /** The backend keeps the device's id: a message whose answer got lost is not stored twice. */
  async function post(message: MessageDto) {
    const { chatId, id } = message
    // The user has signed out while the message waited.
    if (!findMessage(chatId, id)) return false
    try {
      const sent = await Api.Chat.chatChatIdSendMessagePost(chatId, message)
      changeMessage(chatId, id, (held) => advance(held, sent))
      return true
    } catch {
      changeMessage(chatId, id, failIfPending)
      const held = findMessage(chatId, id)
      return held !== undefined && !isUnsent(held)
    }
  }

  function show(chatId: string, fields: Pick<MessageDto, 'content' | 'contentType'>, to?: string) {
    // A device whose clock is behind must still show the new message last.
    const timestamp = Math.max(Date.now(), requireMessages(chatId)[0]?.timestamp ?? 0)
    const message = pendingMessage({ ...fields, chatId, replyToMessageId: to }, timestamp)
    changeMessages(chatId, (messages) => [message, ...messages])
    return message
  }

  return {
    async sendMessageAsync(chatId, contentType, content, repliedTo, image) {
      try {
        const fields = image
          ? {
              contentType: MessageContentType.Image,
              content: await Api.Assets.assetImagePost(imageToFormParam(image)),
            }
          : { contentType, content }
        if (!(await deliver(show(chatId, fields, repliedTo?.id)))) return false
        analytics.logEvent('send_message', { content_type: fields.contentType, chat_id: chatId })
        return true
      } catch (failure) {
        errorReporter.capture(failure)
        return false
      }
    },

    async retryMessageAsync(chatId, id) {
      const message = findMessage(chatId, id)
      if (message?.status !== NetworkError) return false
      changeMessage(chatId, id, (held) => ({ ...held, status: Pending }))
      return deliver(message)
    },

    deleteLocalMessage(chatId, id) {
      if (findMessage(chatId, id)?.status !== NetworkError) return
      changeMessages(chatId, (messages) => withoutRecord(messages, id))
    },

    async markMessageAsDeletedAsync(chatId, id) {
      const before = findMessage(chatId, id)
      if (!before || isUnsent(before)) throw new Error(`Message ${id} has not been sent`)
      const withdrawn = { ...before, status: Deleted, content: '' }
      changeMessage(chatId, id, () => withdrawn)
      await orUndo(Api.Chat.chatChatIdMessageMessageIdDeletePut(chatId, id), () =>
        // Another time stamp is the backend's own: only the answer was lost.
        changeMessage(chatId, id, (held) =>
          held.statusTimestamp === withdrawn.statusTimestamp ? before : held,
        ),
      )
    },
  }
}
