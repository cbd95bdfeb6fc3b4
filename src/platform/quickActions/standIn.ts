import type { QuickActions } from './types'

export const quickActions: QuickActions = {
  isSupported: () => Promise.resolve(false),
  set() {},
  onUse: () => () => {},
}
