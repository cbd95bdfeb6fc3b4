import type { PresenceChannel, default as Pusher } from 'pusher-js'
import { openClient } from './openClient'
import type { RealtimeConnection, RealtimeOptions } from './types'

export function createConnection(): RealtimeConnection {
  let options: RealtimeOptions | undefined
  let opened: Pusher | undefined

  // Made only when it is needed, because a new client connects at once.
  function client(): Pusher {
    if (!options) throw new Error('The realtime connection needs init first')
    opened ??= openClient(options)
    return opened
  }

  return {
    async init(changed) {
      if (!changed.key) throw new Error('The realtime service needs a key')
      opened?.disconnect()
      opened = undefined
      options = changed
    },
    async connect() {
      client().connect()
    },
    async disconnect() {
      opened?.disconnect()
    },
    async subscribe({ channelName }) {
      const isNew = !client().channel(channelName)
      const channel = client().subscribe(channelName)
      if (!isNew) return
      channel.bind_global((eventName: string, data: unknown, metadata?: { user_id?: string }) => {
        if (eventName === 'pusher:subscription_succeeded') options?.onSubscribed?.(channelName)
        if (eventName.startsWith('pusher:')) return
        options?.onEvent({
          channelName,
          eventName,
          data: typeof data === 'string' ? data : JSON.stringify(data),
          userId: metadata?.user_id,
        })
      })
    },
    async unsubscribe({ channelName }) {
      opened?.unsubscribe(channelName)
      // The client tells the server a moment later, and must not find the connection closed.
      await new Promise((resolve) => setTimeout(resolve))
    },
    getChannel(name) {
      const channel = opened?.channel(name) as Partial<PresenceChannel> | undefined
      return channel ? { me: channel.members?.me ?? null } : null
    },
  }
}
