/*
 * Copies nothing and answers false, as for a refusal.
 */
import type { Clipboard } from './types'

export const clipboard: Clipboard = {
  setText: () => Promise.resolve(false),
}
