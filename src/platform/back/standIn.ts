/*
 * Takes back listeners without ever calling them, and holds no page.
 */
import type { Back } from './types'

export const back: Back = {
  onBack: () => () => {},
  holdPage: () => () => {},
  releasePage() {},
}
