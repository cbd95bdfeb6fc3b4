/*
 * Connects a real pusher-js client to a backend under test and records what one channel delivers.
 * The person's own API client authorizes the subscription, and the call resolves only once the
 * channel is joined. From then on events pile up in one shared array until `stop` disconnects.
 */
import Pusher from 'pusher-js'
import { readSettings } from '../host/settings'
import type { Person } from './backend'

export interface Received {
  event: string
  data: unknown
}

/** The standard client, as the app sets it up, with all that arrives on one channel. */
export async function listen(url: string, person: Person, channel: string) {
  const { hostname, port } = new URL(url)
  const client = new Pusher(readSettings({}).realtimeKey, {
    cluster: '',
    wsHost: hostname,
    wsPort: Number(port),
    forceTLS: false,
    enabledTransports: ['ws'],
    channelAuthorization: {
      customHandler({ channelName, socketId }, answer) {
        person.chats.chatPusherAuthPost(channelName, socketId).then(
          ({ auth }) => answer(null, { auth: auth ?? '' }),
          (refused) => answer(refused, null),
        )
      },
    },
  })
  const received: Received[] = []
  const subscription = client.subscribe(channel)
  await new Promise((resolve, reject) => {
    subscription.bind('pusher:subscription_succeeded', resolve)
    subscription.bind('pusher:subscription_error', reject)
  })
  // Bound after the join, so the success event that ended the wait is not among the records.
  subscription.bind_global((event: string, data: unknown) => received.push({ event, data }))
  return { received, stop: () => client.disconnect() }
}
