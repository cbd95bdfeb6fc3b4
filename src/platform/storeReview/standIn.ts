/*
 * Answers where there is no store: both questions resolve to false, and a request rejects.
 */
import type { StoreReview } from './types'

export const storeReview: StoreReview = {
  hasAction: () => Promise.resolve(false),
  isAvailable: () => Promise.resolve(false),
  request: () => Promise.reject(new Error('This device has no store to ask.')),
}
