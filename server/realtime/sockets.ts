import type { WebSocket } from 'ws'
import type { Frame } from './realtime'

/** An app subscribes once to each of its chats, and otherwise only pings. */
const maxFramesPerMinute = 2000

/** Anybody can open a socket. An app is let into a channel within a moment. */
const maxStrangers = 1000

/** How much may wait for a client that doesn't read. */
const maxUnreadBytes = { stranger: 16 * 1024, known: 4 * 1024 * 1024 }

/** The open sockets. One that is silent, floods or doesn't read is closed. */
export class Sockets {
  private readonly all = new Map<WebSocket, { silentMinutes: number; frames: number }>()
  /** Those that have not shown a login; the oldest first. */
  private readonly strangers = new Set<WebSocket>()

  add(client: WebSocket) {
    const activity = { silentMinutes: 0, frames: 0 }
    const count = () => {
      activity.silentMinutes = 0
      // The answers to pings don't pass through `send` (ws 8.23).
      if (++activity.frames > maxFramesPerMinute || this.isBehind(client)) this.close(client)
    }
    client.on('message', count).on('ping', count).on('pong', count)
    client.on('error', () => this.close(client)).on('close', () => this.close(client))
    this.all.set(client, activity)
    this.strangers.add(client)
    const [oldest] = this.strangers
    if (this.strangers.size > maxStrangers) this.close(oldest!)
  }

  trust(client: WebSocket) {
    this.strangers.delete(client)
  }

  send(client: WebSocket, { data, ...frame }: Frame) {
    if (this.isBehind(client)) this.close(client)
    else client.send(JSON.stringify({ ...frame, data: JSON.stringify(data) }))
  }

  passMinute() {
    for (const [client, activity] of this.all) {
      // A client that only listens is asked for a sign of life first.
      if (activity.silentMinutes === 2) this.send(client, { event: 'pusher:ping', data: {} })
      if (activity.silentMinutes === 3) this.close(client)
      activity.silentMinutes += 1
      activity.frames = 0
    }
  }

  closeAll() {
    for (const client of this.all.keys()) this.close(client)
  }

  private isBehind(client: WebSocket) {
    return client.bufferedAmount > maxUnreadBytes[this.strangers.has(client) ? 'stranger' : 'known']
  }

  private close(client: WebSocket) {
    this.all.delete(client)
    this.strangers.delete(client)
    client.terminate()
  }
}
