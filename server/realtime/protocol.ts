// The Pusher Channels protocol, version 7, as far as private channels need it.
import { randomInt } from 'node:crypto'
import { promisify } from 'node:util'
import type { FastifyInstance } from 'fastify'
import { type WebSocket, WebSocketServer } from 'ws'
import { tellHost } from '../host/hostProblem'
import type { Secrets } from '../host/secrets'
import type { Settings } from '../host/settings'
import { Refusal } from '../utils/refusal'
import { isSame, sign } from '../utils/signatures'
import type { Connection, Realtime } from './realtime'
import { Sockets } from './sockets'

const second = 1000
const minute = 60 * second

interface Services {
  realtime: Realtime
  secrets: Secrets
  settings: Settings
}

interface ClientFrame {
  event: string
  channel: string
  auth: string
}

/** What a client shows to be let into a channel. */
export function channelToken({ settings, secrets }: Services, socketId: string, channel: string) {
  // Signing the socket's id together with the channel makes a token useless for any other pair.
  // Socket 12.34 and channel private-user-7 give the text 12.34:private-user-7; the key in front
  // stays outside the signature.
  return `${settings.realtimeKey}:${sign(secrets.realtimeSecret, `${socketId}:${channel}`)}`
}

/** Serves the channels on the port of the operations. */
export function serveChannels(app: FastifyInstance, services: Services) {
  // ws ends a connection whose message is larger than this, before readFrame gets to parse it.
  const server = new WebSocketServer({ noServer: true, maxPayload: 16_384 })
  const sockets = new Sockets()

  app.server.on('upgrade', (request, socket, head) => {
    server.handleUpgrade(request, socket, head, (client) => {
      // Comes before converse so that its message listener runs first: a frame is counted before
      // it is answered.
      sockets.add(client)
      converse(services, sockets, client, request.url)
    })
  })

  // A plain request comes here only if a proxy has dropped the headers that ask for a WebSocket.
  app.get('/app/:key', () => {
    tellHost(
      'Chat and news arrive late: the proxy passes on no WebSockets. It has to speak HTTP 1.1 and to ' +
        'send the headers Upgrade and Connection.',
    )
    throw new Refusal('invalid_request', 'Only a WebSocket can be opened here.')
  })

  // Kept for preClose to clear. The second one bounds how long a socket outlives a login that
  // another process has ended.
  const watches = [
    setInterval(() => sockets.passMinute(), minute),
    setInterval(() => services.realtime.closeEnded(), second),
  ]

  app.addHook('preClose', async () => {
    for (const watch of watches) clearInterval(watch)
    // server.close waits for the clients but doesn't end them, so they have to be cut first.
    sockets.closeAll()
    // The sockets still read the database while they close, and it is closed next.
    await promisify(server.close).call(server)
  })
}

/**
 * Checks the key once, then answers frames until the socket closes. The query is ignored:
 * /app/key?protocol=7 counts as /app/key. A missing url becomes empty and is refused.
 */
function converse(services: Services, sockets: Sockets, client: WebSocket, url = '') {
  const { realtime, settings } = services
  if (url.split('?')[0] !== `/app/${settings.realtimeKey}`) {
    const code = 4001
    sockets.send(client, {
      event: 'pusher:error',
      data: { code, message: 'There is no such key.' },
    })
    // Unlike terminate, this lets the error frame and the code reach the client.
    client.close(code)
    return
  }

  const connection: Connection = {
    id: `${randomInt(1e9)}.${randomInt(1e9)}`,
    channels: new Set(),
    send: (frame) => sockets.send(client, frame),
    close: () => client.terminate(),
  }
  // Comes before the greeting, which tells the app its id: identify ignores an id that isn't
  // registered yet.
  realtime.connect(connection)
  client.on('close', () => realtime.disconnect(connection))
  client.on('message', (message) => {
    const { event, channel, auth } = readFrame(String(message))
    if (event === 'pusher:ping') connection.send({ event: 'pusher:pong', data: {} })
    if (event === 'pusher:subscribe') subscribe(services, connection, channel, auth)
    if (event === 'pusher:unsubscribe') realtime.leave(connection, channel)
    // Stands after subscribe, so the first accepted subscription already lifts the socket out of
    // the strangers and their small buffer. Leaving the channel doesn't put it back.
    if (connection.channels.size > 0) sockets.trust(client)
  })
  connection.send({
    event: 'pusher:connection_established',
    data: { socket_id: connection.id, activity_timeout: 120 },
  })
}

function subscribe(services: Services, connection: Connection, channel: string, token: string) {
  // Malformed requests arrive here with empty texts and get the same refusal as a wrong token.
  if (!isSame(token, channelToken(services, connection.id, channel))) {
    const data = { type: 'AuthError', error: 'The channel is not open to you.', status: 401 }
    connection.send({ event: 'pusher:subscription_error', channel, data })
    return
  }
  // From here on Realtime.send finds the socket, as long as its login holds. Subscribing again
  // changes nothing and is confirmed again.
  connection.channels.add(channel)
  connection.send({ event: 'pusher_internal:subscription_succeeded', channel, data: {} })
}

/** Clients can send anything. What is not of the protocol becomes empty, which names nothing. */
function readFrame(text: string): ClientFrame {
  const asText = (value: unknown) => (typeof value === 'string' ? value : '')
  try {
    // JSON that is just null throws here and ends in the catch; missing data only leaves channel
    // and auth empty.
    const { event, data } = JSON.parse(text)
    return { event: asText(event), channel: asText(data?.channel), auth: asText(data?.auth) }
  } catch {
    return { event: '', channel: '', auth: '' }
  }
}
