import type { Share } from './types'

export const share: Share = {
  open: () => Promise.resolve('unavailable'),
}
