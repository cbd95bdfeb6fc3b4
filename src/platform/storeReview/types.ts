import type { Later } from '../common'

/** The store's own prompt for a rating. */
export interface StoreReview {
  hasAction(): Later<boolean>
  isAvailable(): Later<boolean>
  /** Rejects on failure. Whether the prompt then appears is the store's choice. */
  request(): Later<void>
}
