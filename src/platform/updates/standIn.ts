/*
 * Meets the updates contract without updating: views come back unwrapped, and no update is
 * reported as installed.
 */
import type { Updates } from './types'

export const updates: Updates = {
  wrapRoot: (view) => view,
  installed: async () => null,
}
