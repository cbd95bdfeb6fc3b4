/*
 * Stands for a keyboard that never shows: its listeners are dropped and never called.
 */
import type { SystemKeyboard } from './types'

export const systemKeyboard: SystemKeyboard = {
  isVisible: () => false,
  dismiss() {},
  onDismiss: () => () => {},
  onWillShow: () => () => {},
  onDidShow: () => () => {},
  onHide: () => () => {},
}
