import type { Maybe, Off } from '../common'
import type { TrackingStatus } from '../tracking/types'

/** The app was opened, through a link or otherwise. */
export interface Opening {
  error?: Maybe<string>
  params?: Record<string, unknown>
  uri?: Maybe<string>
}

export interface Attribution {
  /** How long the opening that started the app waits for a listener, in milliseconds. */
  configure(settings: { initialEventTtl: number }): void
  onOpen(listener: (opening: Opening) => void): Off
  setIdentity(id: string): void
  logout(): void
  setTrackingStatus(status: TrackingStatus): void
  logEvent(name: string, description: string): void
}
