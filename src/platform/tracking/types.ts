import type { Maybe } from '../common'

export type TrackingStatus = 'authorized' | 'denied' | 'undetermined' | 'unavailable'

/** The user's answer to being followed across apps. */
export interface Tracking {
  status(): Promise<TrackingStatus>
  request(): Promise<TrackingStatus>
  /** Only when authorized. */
  advertisingId(): Promise<Maybe<string>>
}
