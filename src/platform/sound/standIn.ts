/*
 * Rejects every load and plays nothing, for devices without sound.
 */
import type { Sound } from './types'

export const sound: Sound = {
  load: (key) => Promise.reject(new Error(`No sound on this device: ${key}`)),
  play() {},
}
