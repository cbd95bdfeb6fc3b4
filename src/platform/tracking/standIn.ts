/*
 * Answers without any tracking: the status is always 'unavailable' and the identifier null.
 */
import type { Tracking } from './types'

export const tracking: Tracking = {
  status: async () => 'unavailable',
  request: async () => 'unavailable',
  advertisingId: async () => null,
}
