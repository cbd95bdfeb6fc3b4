/*
 * Ignores both calls, so nothing plays and nothing can fail.
 */
import type { Haptics } from './types'

export const haptics: Haptics = {
  trigger() {},
  vibrate() {},
}
