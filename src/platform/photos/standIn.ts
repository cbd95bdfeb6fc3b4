/*
 * Rejects, since a null answer would mean the user picked nothing.
 */
import type { Photos } from './types'

export const photos: Photos = {
  pick: () => Promise.reject(new Error('No photo library on this device')),
}
