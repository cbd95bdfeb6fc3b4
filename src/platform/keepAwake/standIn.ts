/*
 * Answers both requests with false and leaves the screen alone.
 */
import type { KeepAwake } from './types'

export const keepAwake: KeepAwake = {
  activate: () => Promise.resolve(false),
  deactivate: () => Promise.resolve(false),
}
