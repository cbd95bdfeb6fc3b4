import type { Later, Maybe } from '../common'

export type TrackingStatus = 'authorized' | 'denied' | 'undetermined' | 'unavailable'

/** The user's answer to being followed across apps. */
export interface Tracking {
  status(): Later<TrackingStatus>
  request(): Later<TrackingStatus>
  /** Only when authorized. */
  advertisingId(): Later<Maybe<string>>
}
