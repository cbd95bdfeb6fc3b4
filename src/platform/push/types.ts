import type { Maybe, Off, Texts } from '../common'
import type { RealtimeServer } from '../realtime/types'

/** The backend names it for messages that only carry data. */
export const SILENT_CHANNEL = 'silent_channel'

export interface Message {
  messageId: string
  notification?: {
    title?: string
    body?: string
    android?: { channelId?: string }
  }
  data: Texts
}

export interface Push {
  /** The server whose channels carry the messages and, for phones, the app's project at the push service. */
  configure(server: RealtimeServer, serviceProject?: string): void
  /** null: register nothing. */
  getToken(): Promise<Maybe<string>>
  getAppleToken(): Promise<Maybe<string>>
  /** Call it once signed in. What is sent during an interruption is lost; `onResumed` ends one. */
  connect(userId: string, onResumed?: () => void): void
  /** At sign-out: nothing arrives afterwards. */
  deleteToken(): Promise<void>
  /** While the app is visible; showing the message is up to the listener. */
  onMessage(listener: (message: Message) => void): Off
  /** While it is not; the message is shown as well. */
  setBackgroundHandler(handler: (message: Message) => Promise<void>): void
  /** A tap on a shown message brought the app back. */
  onOpened(listener: (message: Message) => void): Off
  /** A tap on a shown message started the app. */
  getInitial(): Promise<Maybe<Message>>
}
