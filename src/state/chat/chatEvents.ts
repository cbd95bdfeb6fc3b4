import type { MessageDto } from '#/api'
import { Emitter } from '#/utils/emitter'

/** From a reply's quotation to the chat screen, which scrolls to the quoted message. */
export const ChatEventEmitter = new Emitter<{ onReplyMessagePress: MessageDto }>()
