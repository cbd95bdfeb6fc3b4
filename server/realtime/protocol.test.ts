/*
 * Runs a test backend and talks to it through WebSocket clients, to check which keys and
 * authorizations are accepted and which sockets get closed. The tests share one backend and each
 * opens its own sockets through connect. Only the interval functions are faked: the minute and
 * second watches stand still until a test advances the clock, while the network keeps real time.
 */
import { once } from 'node:events'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { WebSocket } from 'ws'
import { EnvConfig } from '#/services/config'
import { startTestBackend } from '../testing/backend'

let backend: Awaited<ReturnType<typeof startTestBackend>>
beforeAll(async () => {
  // Has to precede the start of the backend, which sets its intervals then. Real ones would ignore
  // advanceTimersByTime.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
  backend = await startTestBackend()
})
afterAll(async () => {
  await backend.stop()
  vi.useRealTimers()
})

/**
 * Resolves with the first frame, be it the greeting or the refusal of the key.
 */
async function connect(key: string) {
  const socket = new WebSocket(`${backend.url.replace('http', 'ws')}/app/${key}?protocol=7`)
  const frames: { event: string; channel?: string; data: string }[] = []
  socket.on('message', (frame) => frames.push(JSON.parse(String(frame))))
  // Listens before the first await, since a refused socket can close right after its first frame.
  const closed = once(socket, 'close')
  await expect.poll(() => frames).toHaveLength(1)
  return { socket, frames, closed }
}

it('is open to the key that the app is built with, and to no other', async () => {
  const { frames, socket } = await connect(EnvConfig.PUSHER.API_KEY)
  expect(frames[0]?.event).toBe('pusher:connection_established')
  expect(JSON.parse(frames[0]!.data)).toEqual({
    socket_id: expect.stringMatching(/^\d+\.\d+$/),
    activity_timeout: 120,
  })
  socket.close()

  const refused = await connect('another')
  expect(JSON.parse(refused.frames[0]!.data)).toMatchObject({ code: 4001 })
  expect((await refused.closed)[0]).toBe(4001)
})

it('lets nobody subscribe with the authorization of another socket or channel', async () => {
  const anna = await backend.signUp('anna')
  const channel = `private-user-${anna.id}`
  const { socket, frames } = await connect(EnvConfig.PUSHER.API_KEY)
  const { auth } = await anna.chats.chatPusherAuthPost(channel, '1.2')
  socket.send('no JSON')
  // String() throws on this object, even after its way through JSON.
  const noText = { toString: null }
  for (const data of [{ channel, auth }, { channel }, { channel: 'public' }, { channel: noText }]) {
    socket.send(JSON.stringify({ event: 'pusher:subscribe', data }))
  }
  // The greeting and four refusals. The text that is no JSON gets no answer.
  await expect.poll(() => frames).toHaveLength(5)
  for (const { event, data } of frames.slice(1)) {
    expect(event).toBe('pusher:subscription_error')
    expect(JSON.parse(data)).toMatchObject({ type: 'AuthError', status: 401 })
  }
  socket.close()
})

it('closes the oldest socket of a user who opens them without end', async () => {
  const eve = await backend.signUp('eve')
  const opened = []
  // One more than the 50 sockets a user may have, so exactly the first is closed.
  for (let count = 0; count < 51; count++) {
    const connection = await connect(EnvConfig.PUSHER.API_KEY)
    const { socket_id } = JSON.parse(connection.frames[0]!.data)
    await eve.chats.chatPusherAuthPost(`private-user-${eve.id}`, socket_id)
    opened.push(connection)
  }
  await opened.shift()!.closed
  for (const { socket } of opened) {
    expect(socket.readyState).toBe(WebSocket.OPEN)
    socket.close()
  }
})

it('stops without a failure while a user has two windows open', async () => {
  const dan = await backend.signUp('dan')
  const channel = `private-user-${dan.id}`
  // It takes two: when the first one closes, leave looks through the sockets that remain and asks
  // whether the other's login still holds, in the middle of the shutdown.
  for (let window = 0; window < 2; window++) {
    const { socket, frames } = await connect(EnvConfig.PUSHER.API_KEY)
    const { auth } = await dan.chats.chatPusherAuthPost(
      channel,
      JSON.parse(frames[0]!.data).socket_id,
    )
    socket.send(JSON.stringify({ event: 'pusher:subscribe', data: { channel, auth } }))
    await expect.poll(() => frames).toHaveLength(2)
  }
  // Vitest reports what nobody catches.
  await backend.restart(async () => {})
})

it('closes sockets that have fallen silent', async () => {
  const silent = await connect(EnvConfig.PUSHER.API_KEY)
  const alive = await connect(EnvConfig.PUSHER.API_KEY)
  // The third silent minute brings the ping, the fourth the end.
  vi.advanceTimersByTime(3 * 60_000)
  await expect.poll(() => alive.frames.at(-1)?.event).toBe('pusher:ping')
  alive.socket.send(JSON.stringify({ event: 'pusher:ping', data: {} }))
  // The pong proves that the frame was counted and the silence set back to 0 before the clock
  // moves on.
  await expect.poll(() => alive.frames.at(-1)?.event).toBe('pusher:pong')
  vi.advanceTimersByTime(60_000)
  await silent.closed
  expect(alive.socket.readyState).toBe(WebSocket.OPEN)
  alive.socket.close()
})

// 1900 frames stay below the 2000 a minute, so only the unread answers, which repeat the long
// channel, can close that socket. 2100 short ones pass the limit itself.
it.each([
  { name: 'asks and never reads', channel: 'x'.repeat(15_000), count: 1900 },
  { name: 'floods', channel: '', count: 2100 },
])('closes a socket that $name', async ({ channel, count }) => {
  const { socket, frames, closed } = await connect(EnvConfig.PUSHER.API_KEY)
  const frame = JSON.stringify({ event: 'pusher:subscribe', data: { channel } })
  socket.pause()
  // A failed send also calls done, so the loop goes on after the backend has cut the connection.
  for (let sent = 0; sent < count; sent++) await new Promise((done) => socket.send(frame, done))
  // While paused, the client wouldn't notice the end either.
  socket.resume()
  await closed
  expect(frames.length).toBeLessThan(count)
})
