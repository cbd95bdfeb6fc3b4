/*
 * Accepts every attribution call without effect; onOpen never calls its listener.
 */
import type { Attribution } from './types'

export const attribution: Attribution = {
  configure() {},
  onOpen: () => () => {},
  setIdentity() {},
  logout() {},
  setTrackingStatus() {},
  logEvent() {},
}
