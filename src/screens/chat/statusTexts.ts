/*
 * Maps message statuses to the translation keys of their labels; a status without an entry gives
 * undefined, which callers must handle.
 */
import type { MessageStatus } from '#/api'
import type { TextKey } from '#/localization/translate'

export const STATUS_TEXTS: Partial<Record<MessageStatus, TextKey>> = {
  Pending: 'messages.messageStatus.pending',
  Sent: 'messages.messageStatus.sent',
  Delivered: 'messages.messageStatus.delivered',
  Read: 'messages.messageStatus.read',
  NetworkError: 'messages.messageStatus.error',
}
