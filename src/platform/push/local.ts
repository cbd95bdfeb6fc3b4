/*
 * Takes messages from the signed-in user's channel and passes them on by the state of the app. In
 * view, the listeners get them; otherwise the background handler does, and a note is shown unless
 * the message is silent. `configure` has to come before `connect`, which does nothing without a
 * server.
 */
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import type { Note } from '#/platform/notifications/types'
import { realtime } from '#/platform/realtime'
import type { RealtimeServer } from '#/platform/realtime/types'
import { createListeners } from '#/utils/listeners'
import { type Message, type Push, SILENT_CHANNEL } from './types'

/**
 * Messages over the backend's realtime channel of the signed-in user, for as long as the app runs.
 * The connection is its own: the one of the chats closes with their screen.
 */
export function createLocalPush(
  show: (note: Note) => Promise<boolean>,
): Omit<Push, 'onOpened' | 'getInitial'> {
  const connection = realtime.createConnection()
  const arrivals = createListeners<Message>()
  let server: RealtimeServer | undefined
  let connectedUser: string | undefined
  // Until a handler is set, messages in the background are just shown.
  let handleInBackground = async (_message: Message) => {}

  function receive(message: Message) {
    if (app.state() === 'active') return arrivals.tell(message)
    // Not waited for, so a slow or failing handler does not hold back the note.
    handleInBackground(message).catch(crash.capture)
    const { messageId, notification, data } = message
    if (!notification || notification.android?.channelId === SILENT_CHANNEL) return
    const { title, body, android } = notification
    void show({ id: messageId, title, body, data, android: { channelId: android?.channelId } })
  }

  return {
    configure(changed) {
      server = changed
    },
    getToken: analytics.installationId,
    getAppleToken: () => Promise.resolve(null),
    connect(userId, onResumed) {
      // A repeated call for the same user changes nothing, and its `onResumed` is not taken over.
      if (!server || connectedUser === userId) return
      connectedUser = userId
      let wasSubscribed = false
      const options = {
        ...server,
        attempts: Number.POSITIVE_INFINITY,
        onEvent({ eventName, data }: { eventName: string; data: string }) {
          if (eventName === 'push') receive(JSON.parse(data))
        },
        onSubscribed() {
          // The first subscription is the start; each later one follows an interruption.
          if (wasSubscribed) onResumed?.()
          wasSubscribed = true
        },
      }
      // Started together: a sign-out must not come in between.
      Promise.all([
        connection.init(options),
        connection.subscribe({ channelName: `private-user-${userId}` }),
      ]).catch(crash.capture)
    },
    async deleteToken() {
      // Otherwise the same user's next `connect` would return early and stay without messages.
      connectedUser = undefined
      await connection.disconnect()
    },
    onMessage: arrivals.add,
    setBackgroundHandler(handler) {
      handleInBackground = handler
    },
  }
}
