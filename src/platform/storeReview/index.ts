/*
 * Hands the rating prompt over to expo-store-review, adding nothing of its own.
 */
import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review'
import type { StoreReview } from './types'

export const storeReview: StoreReview = {
  hasAction,
  isAvailable: isAvailableAsync,
  request: requestReview,
}
