import type { Links } from './types'

export const links: Links = {
  getInitialURL: async () => location.href,
  // A link loads the page anew, and navigation itself follows the browser's history.
  onUrl: () => () => {},
}
