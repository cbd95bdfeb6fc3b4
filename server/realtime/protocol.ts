// The Pusher Channels protocol, version 7, as far as private channels need it.
import { randomInt } from 'node:crypto'
import type { FastifyInstance } from 'fastify'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Services } from '../context'
import { isSame, sign } from '../signatures'
import type { Connection, Frame } from './realtime'

const minute = 60_000

interface ClientFrame {
  event: string
  channel: string
  auth: string
}

/** What a client shows to be let into a channel. */
export function channelToken({ settings, secrets }: Services, socketId: string, channel: string) {
  return `${settings.realtimeKey}:${sign(secrets.realtimeSecret, `${socketId}:${channel}`)}`
}

/** Serves the channels on the port of the operations. */
export function serveChannels(app: FastifyInstance, services: Services) {
  const server = new WebSocketServer({ noServer: true, maxPayload: 16_384 })
  const silentMinutes = new Map<WebSocket, number>()

  app.server.on('upgrade', (request, socket, head) => {
    server.handleUpgrade(request, socket, head, (client) => {
      client.on('error', () => client.terminate())
      client.on('message', () => silentMinutes.set(client, 0))
      client.on('close', () => silentMinutes.delete(client))
      silentMinutes.set(client, 0)
      converse(services, client, request.url)
    })
  })

  const watch = setInterval(() => {
    for (const [client, minutes] of silentMinutes) {
      // A client that only listens is asked for a sign of life first.
      if (minutes === 2) send(client, { event: 'pusher:ping', data: {} })
      if (minutes === 3) client.terminate()
      silentMinutes.set(client, minutes + 1)
    }
  }, minute)

  app.addHook('preClose', async () => {
    clearInterval(watch)
    for (const client of server.clients) client.terminate()
  })
}

function converse(services: Services, client: WebSocket, url = '') {
  const { realtime, settings } = services
  if (url.split('?')[0] !== `/app/${settings.realtimeKey}`) {
    const code = 4001
    send(client, { event: 'pusher:error', data: { code, message: 'There is no such key.' } })
    client.close(code)
    return
  }

  const connection: Connection = {
    id: `${randomInt(1e9)}.${randomInt(1e9)}`,
    channels: new Set(),
    send: (frame) => send(client, frame),
  }
  realtime.connect(connection)
  client.on('close', () => realtime.disconnect(connection))
  client.on('message', (message) => {
    const { event, channel, auth } = readFrame(String(message))
    if (event === 'pusher:ping') connection.send({ event: 'pusher:pong', data: {} })
    if (event === 'pusher:subscribe') subscribe(services, connection, channel, auth)
    if (event === 'pusher:unsubscribe') realtime.leave(connection, channel)
  })
  connection.send({
    event: 'pusher:connection_established',
    data: { socket_id: connection.id, activity_timeout: 120 },
  })
}

function subscribe(services: Services, connection: Connection, channel: string, token: string) {
  if (!isSame(token, channelToken(services, connection.id, channel))) {
    const data = { type: 'AuthError', error: 'The channel is not open to you.', status: 401 }
    connection.send({ event: 'pusher:subscription_error', channel, data })
    return
  }
  connection.channels.add(channel)
  connection.send({ event: 'pusher_internal:subscription_succeeded', channel, data: {} })
}

function send(client: WebSocket, { data, ...frame }: Frame) {
  client.send(JSON.stringify({ ...frame, data: JSON.stringify(data) }))
}

/** Clients can send anything. What is not of the protocol becomes empty, which names nothing. */
function readFrame(text: string): ClientFrame {
  const asText = (value: unknown) => (typeof value === 'string' ? value : '')
  try {
    const { event, data } = JSON.parse(text)
    return { event: asText(event), channel: asText(data?.channel), auth: asText(data?.auth) }
  } catch {
    return { event: '', channel: '', auth: '' }
  }
}
