/*
 * Names no starting link and never calls a listener.
 */
import type { Links } from './types'

export const links: Links = {
  getInitialURL: async () => null,
  onUrl: () => () => {},
}
