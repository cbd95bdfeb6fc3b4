import exported, { type PresenceChannel } from 'pusher-js'
import type { RealtimeConnection, RealtimeOptions } from './types'

type Pusher = exported
// The package's build for phones exports the class by name, whatever its types say.
const Pusher = (exported as { Pusher?: typeof exported }).Pusher ?? exported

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

function openClient(options: RealtimeOptions): Pusher {
  const { key, cluster, host, isSecure = false, authorize, attempts, onState } = options
  const [wsHost, port] = host?.split(/:(?=\d+$)/) ?? []
  const client = new Pusher(key, {
    cluster,
    enabledTransports: ['ws', 'wss'],
    ...(host && { wsHost, wsPort: Number(port ?? 80), wssPort: Number(port ?? 443) }),
    forceTLS: isSecure || !host,
    channelAuthorization: {
      customHandler({ channelName, socketId }, answer) {
        authorize(channelName, socketId).then(
          ({ auth = '', ...rest }) => answer(null, { auth, ...rest }),
          (failure) => answer(failure, null),
        )
      },
    },
  })

  let failures = 0
  client.connection.bind('connected', () => {
    failures = 0
  })
  client.connection.bind('unavailable', () => {
    failures += 1
    client.disconnect()
    if (failures < attempts) client.connect()
  })
  client.connection.bind('state_change', (state: { current: string; previous: string }) =>
    onState?.(state.current.toUpperCase(), state.previous.toUpperCase()),
  )
  return client
}
