import type { Shortcuts } from './types'

export const shortcuts: Shortcuts = {
  present() {},
  onInvoke: () => () => {},
}
