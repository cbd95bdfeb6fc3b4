import exported from 'pusher-js'
import type { RealtimeOptions } from './types'

type Pusher = exported
// The package's build for phones exports the class by name, whatever its types say.
const Pusher = (exported as { Pusher?: typeof exported }).Pusher ?? exported

export function openClient(options: RealtimeOptions): Pusher {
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
