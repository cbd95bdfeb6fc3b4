import type { SystemKeyboard } from './types'

export const systemKeyboard: SystemKeyboard = {
  isVisible: () => false,
  dismiss() {},
  onWillShow: () => () => {},
  onDidShow: () => () => {},
  onHide: () => () => {},
}
