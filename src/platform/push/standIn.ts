/*
 * Delivers nothing: tokens and the first message are null, and listeners are never called.
 */
import type { Push } from './types'

export const push: Push = {
  configure() {},
  getToken: () => Promise.resolve(null),
  getAppleToken: () => Promise.resolve(null),
  connect() {},
  deleteToken: () => Promise.resolve(),
  onMessage: () => () => {},
  setBackgroundHandler() {},
  onOpened: () => () => {},
  getInitial: () => Promise.resolve(null),
}
