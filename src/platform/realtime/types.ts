import type { Maybe } from '../common'

export interface ChannelAuthorization {
  auth?: string
  channel_data?: string
  shared_secret?: string
}

export interface RealtimeServer {
  key: string
  cluster: string
  /** Host and port of a server of one's own; empty: the hosted service. */
  host?: string
  /** That server is reached over TLS. */
  isSecure?: boolean
  authorize(channelName: string, socketId: string): Promise<ChannelAuthorization>
}

export interface RealtimeEvent {
  channelName: string
  eventName: string
  /** JSON text. */
  data: string
  userId?: string
}

export interface RealtimeOptions extends RealtimeServer {
  /** How often in a row connecting may fail before only `connect` tries again. */
  attempts: number
  onEvent(event: RealtimeEvent): void
  /** The channel delivers from now on: after `subscribe`, and again after every interruption. */
  onSubscribed?(channelName: string): void
  /** States in upper case, such as "CONNECTED". */
  onState?(current: string, previous: string): void
}

export interface Channel {
  /** The user's own entry; only presence channels have members. */
  me: Maybe<unknown>
}

export interface RealtimeConnection {
  init(options: RealtimeOptions): Promise<void>
  connect(): Promise<void>
  disconnect(): Promise<void>
  /** Holds until `unsubscribe`, also over interruptions; a repeated one changes nothing. */
  subscribe(subscription: { channelName: string }): Promise<void>
  unsubscribe(subscription: { channelName: string }): Promise<void>
  getChannel(name: string): Maybe<Channel>
}

export interface Realtime extends RealtimeConnection {
  /** One more connection, which lives and ends on its own. */
  createConnection(): RealtimeConnection
}
