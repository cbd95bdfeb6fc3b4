export interface Frame {
  event: string
  channel?: string
  data: object
}

/** One socket of a running app. */
export interface Connection {
  id: string
  /** Both are known as soon as the app has asked for a channel. */
  userId?: string
  loginId?: string
  channels: Set<string>
  send(frame: Frame): void
  close(): void
}

/** A window has two. Each holds a copy of what it has not read yet. */
const maxSocketsPerUser = 50

export const chatChannel = (chatId: string) => `private-chat-${chatId}`
export const userChannel = (userId: string) => `private-user-${userId}`

/** Who listens to which channel, and who has it in view. */
export class Realtime {
  private readonly connections = new Map<string, Connection>()
  private readonly active = new Set<string>()
  private readonly isLoggedIn: (loginId?: string) => boolean

  constructor(isLoggedIn: (loginId?: string) => boolean) {
    this.isLoggedIn = isLoggedIn
  }

  connect(connection: Connection) {
    this.connections.set(connection.id, connection)
  }

  disconnect(connection: Connection) {
    this.connections.delete(connection.id)
    for (const channel of connection.channels) this.leave(connection, channel)
  }

  /** Remembers whose socket this is. Their oldest ones make room for it. */
  identify(connectionId: string, { userId, loginId }: Pick<Connection, 'userId' | 'loginId'>) {
    const connection = this.connections.get(connectionId)
    if (!connection || connection.loginId === loginId) return
    Object.assign(connection, { userId, loginId })
    const own = [...this.connections.values()].filter((other) => other.userId === userId)
    for (const oldest of own.slice(0, -maxSocketsPerUser)) oldest.close()
  }

  /** Another process may have ended the login, such as the one that sets a new password. */
  closeEnded() {
    for (const connection of this.connections.values()) {
      if (connection.userId && !this.isLoggedIn(connection.loginId)) connection.close()
    }
  }

  leave(connection: Connection, channel: string) {
    const { userId } = connection
    if (!connection.channels.delete(channel) || !userId) return
    if (!this.isListening(channel, userId)) this.setActive(channel, userId, false)
  }

  /** Tells whether anybody was there to get it. */
  send(channel: string, event: string, data: object): boolean {
    const listeners = this.listeners(channel)
    for (const listener of listeners) listener.send({ event, channel, data })
    return listeners.length > 0
  }

  /** Counts while the user has a socket in the channel, and lapses when the last one leaves. */
  setActive(channel: string, userId: string, isActive: boolean) {
    const key = `${channel} ${userId}`
    if (isActive) this.active.add(key)
    else this.active.delete(key)
  }

  isActive(channel: string, userId: string): boolean {
    return this.active.has(`${channel} ${userId}`) && this.isListening(channel, userId)
  }

  private isListening(channel: string, userId: string): boolean {
    return this.listeners(channel).some((connection) => connection.userId === userId)
  }

  private listeners(channel: string): Connection[] {
    return [...this.connections.values()].filter(
      ({ channels, loginId }) => channels.has(channel) && this.isLoggedIn(loginId),
    )
  }
}
