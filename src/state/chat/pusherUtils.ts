import { Api } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { realtime } from '#/platform/realtime'
import type { RealtimeEvent, RealtimeServer } from '#/platform/realtime/types'
import { EnvConfig } from '#/services/config'
import { Consts } from '#/services/constants'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { parseRecord } from '#/services/storage/useStored'
import { Emitter } from '#/utils/emitter'
import { useChatStore } from './chatStore'
import type { IncomingMessage } from './messages'

const { NEW_MESSAGE, UPDATE_MESSAGE } = Consts.chatEventNames

export const realtimeServer: RealtimeServer = {
  key: EnvConfig.PUSHER.API_KEY,
  cluster: EnvConfig.PUSHER.CLUSTER,
  host: EnvConfig.PUSHER.HOST,
  isSecure: EnvConfig.API_URL.startsWith('https:'),
  async authorize(channelName, socketId) {
    const answer = await Api.Chat.chatPusherAuthPost(channelName, socketId)
    return {
      auth: answer.auth ?? undefined,
      channel_data: answer.channelData ?? undefined,
      shared_secret: answer.sharedSecret ?? undefined,
    }
  },
}

let starting: Promise<void> | undefined

export const pusherUtils = {
  pusher: realtime,
  events: new Emitter<{
    /** With the name of a channel that delivers from now on: at first, and after every interruption. */
    subscribed: string
    /** Whether connecting fails, so that messages arrive only when they are asked for. */
    cutOff: boolean
  }>(),

  /** Callers share one start; after a failed one the next call tries again. */
  init(): Promise<void> {
    starting ??= start().catch((failure) => {
      starting = undefined
      throw failure
    })
    return starting
  },
}

async function start() {
  await realtime.init({
    ...realtimeServer,
    attempts: 5,
    onEvent,
    onSubscribed: (channelName) => pusherUtils.events.emit('subscribed', channelName),
    onState(state) {
      // Between two attempts the connection has other states, which tell nothing.
      if (state === 'UNAVAILABLE' || state === 'CONNECTED')
        pusherUtils.events.emit('cutOff', state === 'UNAVAILABLE')
    },
  })
  logger.log('[💬 Pusher]: Pusher initialized')
}

function onEvent({ eventName, data }: RealtimeEvent) {
  const message = parseRecord<IncomingMessage>(data)
  // Never the data: it holds what people write to each other.
  logger.log('[💬 Pusher]: onEvent:', eventName, message?.id)
  if (!message) return
  if (eventName === UPDATE_MESSAGE) useChatStore.getState().updateMessage(message)
  if (eventName === NEW_MESSAGE && message.senderId !== getCurrentUserId()) {
    void receiveMessage(message)
  }
}

/** Stores a message and tells its sender, if that is somebody else, that it has arrived. Never rejects. */
export async function receiveMessage(message: IncomingMessage) {
  const { chatId, id, senderId } = message
  await Promise.all([
    useChatStore.getState().appendMessage(message),
    senderId !== getCurrentUserId() && Api.Chat.chatChatIdMessageMessageIdDeliveredPut(chatId, id),
  ]).catch(errorReporter.capture)
}
