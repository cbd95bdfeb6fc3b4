import exported from 'pusher-js'
import type { RealtimeOptions } from './types'

type Pusher = exported
// The package's build for phones exports the class by name, whatever its types say (pusher-js 8.6).
const Pusher = (exported as { Pusher?: typeof exported }).Pusher ?? exported

const RETRY_DELAY = 10_000

/** The backend refuses the channel. Anything else, such as a lost request, may pass. */
const isRefusal = (failure: unknown) => failure instanceof Response && failure.status < 500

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
          (failure) => {
            answer(failure, null)
            // By itself the client asks again only after an interruption (pusher-js 8.6).
            if (!isRefusal(failure)) setTimeout(resubscribe, RETRY_DELAY, channelName)
          },
        )
      },
    },
  })

  function resubscribe(channelName: string) {
    if (client.channel(channelName)) client.subscribe(channelName)
  }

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
