import type { AddressInfo } from 'node:net'
import { afterAll, afterEach, expect, it, vi } from 'vitest'
import { WebSocketServer } from 'ws'
import { createConnection } from './connection'

/** Speaks as much of the protocol as one subscription takes, and remembers what it was asked. */
function startServer() {
  const server = new WebSocketServer({ port: 0 })
  const asked: object[] = []
  server.on('connection', (socket) => {
    const send = (event: string, data: object, channel?: string) =>
      socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data) }))
    send('pusher:connection_established', { socket_id: '1.2', activity_timeout: 120 })
    socket.on('message', (frame) => {
      const { event, data } = JSON.parse(String(frame))
      asked.push({ event, ...data })
      if (event !== 'pusher:subscribe') return
      send('pusher_internal:subscription_succeeded', {}, data.channel)
      send('new-message', { content: 'Hi' }, data.channel)
    })
  })
  return { server, asked, host: `localhost:${(server.address() as AddressInfo).port}` }
}

const { server, asked, host } = startServer()
afterEach(() => {
  for (const socket of server.clients) socket.terminate()
  asked.length = 0
  vi.useRealTimers()
})
afterAll(() => void server.close())

it('subscribes once with an authorization and passes events on as text', async () => {
  const onEvent = vi.fn()
  const connection = createConnection()
  const authorize = async (channel: string, socket: string) => ({ auth: `${channel}/${socket}` })
  await connection.init({ key: 'k', cluster: 'eu', host, attempts: 1, authorize, onEvent })
  await connection.connect()
  await connection.subscribe({ channelName: 'private-a' })
  await connection.subscribe({ channelName: 'private-a' })
  await expect.poll(() => onEvent).toHaveBeenCalled()
  await connection.subscribe({ channelName: 'private-a' })
  await connection.unsubscribe({ channelName: 'private-a' })
  await expect.poll(() => asked).toHaveLength(2)
  await connection.disconnect()

  expect(onEvent.mock.calls).toEqual([
    [{ channelName: 'private-a', eventName: 'new-message', data: '{"content":"Hi"}' }],
  ])
  expect(asked).toEqual([
    { event: 'pusher:subscribe', channel: 'private-a', auth: 'private-a/1.2' },
    { event: 'pusher:unsubscribe', channel: 'private-a' },
  ])
})

it('subscribes in the end when the request for its authorization got lost', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const authorize = vi.fn(async () => ({ auth: 'a' })).mockRejectedValueOnce(new Error('offline'))
  const onSubscribed = vi.fn()
  const connection = createConnection()
  const options = { key: 'k', cluster: 'eu', host, attempts: 1, authorize, onEvent() {} }
  await connection.init({ ...options, onSubscribed })
  await connection.subscribe({ channelName: 'private-a' })
  await expect.poll(() => authorize).toHaveBeenCalledOnce()
  await vi.advanceTimersByTimeAsync(10_000)
  await expect.poll(() => onSubscribed).toHaveBeenCalledOnce()
  await connection.disconnect()
})
