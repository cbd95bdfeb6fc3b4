/*
 * Checks where a message goes in each state of the app and whose channel is open. A fake
 * connection records the subscribed channels and lets a test send messages as the server would.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { app } from '#/platform/app'
import { realtime } from '#/platform/realtime'
import type { RealtimeOptions } from '#/platform/realtime/types'
import { createLocalPush } from './local'

const server = { key: 'key', cluster: 'eu', authorize: async () => ({}) }
const message = (channelId: string) => ({
  messageId: 'm1',
  notification: { title: 'Anna', body: 'Hi', android: { channelId } },
  data: { link: 'trenvo://chat' },
})

let send: (message: object) => void
const channels = new Set<string>()

beforeEach(() => {
  channels.clear()
  // It has to be in place before `createLocalPush` runs, which takes its connection at once.
  vi.spyOn(realtime, 'createConnection').mockReturnValue({
    ...realtime,
    async init({ onEvent }: RealtimeOptions) {
      // Set before `connect` returns, as an async function runs at once up to its first await. The
      // tests can therefore send without waiting.
      send = (data) => onEvent({ channelName: '', eventName: 'push', data: JSON.stringify(data) })
    },
    async subscribe({ channelName }) {
      channels.add(channelName)
    },
    async disconnect() {
      channels.clear()
    },
  })
})

it.each([
  { name: 'leaves a message to the visible app', state: 'active', channel: 'chat', shown: 0 },
  { name: 'shows it while the app is hidden', state: 'background', channel: 'chat', shown: 1 },
  { name: 'hides a silent one', state: 'background', channel: 'silent_channel', shown: 0 },
] as const)('$name', ({ state, channel, shown }) => {
  vi.spyOn(app, 'state').mockReturnValue(state)
  const show = vi.fn(async () => true)
  const onMessage = vi.fn()
  const inBackground = vi.fn(async () => {})
  const push = createLocalPush(show)
  push.configure(server)
  push.onMessage(onMessage)
  push.setBackgroundHandler(inBackground)
  push.connect('u1')
  send(message(channel))
  expect(show).toHaveBeenCalledTimes(shown)
  // Just one of the two hears a message. The silent one still reaches the background handler,
  // though nothing is shown.
  expect(state === 'active' ? onMessage : inBackground).toHaveBeenCalledWith(message(channel))
  expect(state === 'active' ? inBackground : onMessage).not.toHaveBeenCalled()
})

it('belongs to the signed-in user until the sign-out', async () => {
  const push = createLocalPush(async () => true)
  push.configure(server)
  push.connect('u1')
  expect([...channels]).toEqual(['private-user-u1'])
  await push.deleteToken()
  expect([...channels]).toEqual([])
  // The same user again: this subscribes only because `deleteToken` has forgotten who was
  // connected.
  push.connect('u1')
  expect([...channels]).toEqual(['private-user-u1'])
})
