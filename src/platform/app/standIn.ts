/*
 * Answers as an app that stays active, light and left to right; listeners are never called, and
 * wrapRoot returns the view unchanged.
 */
import type { App } from './types'

export const app: App = {
  state: () => 'active',
  onState: () => () => {},
  startArgument: () => null,
  restart() {},
  exit: () => false,
  hideLaunchScreen() {},
  setStatusBar() {},
  setButtonBar() {},
  silenceWarnings() {},
  setLanguage() {},
  isRTL: () => false,
  setRTL() {},
  wrapRoot: (view) => view,
  colorScheme: () => 'light',
  onColorScheme: () => () => {},
}
