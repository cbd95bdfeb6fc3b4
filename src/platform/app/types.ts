import type { ComponentType } from 'react'
import type { Maybe, Off } from '../common'

export type AppState = 'active' | 'inactive' | 'background'
export type ColorScheme = 'light' | 'dark'

export interface App {
  state(): AppState
  onState(listener: (state: AppState) => void): Off
  /** A setting given at the start, such as "detox" by the end-to-end tests. */
  startArgument(name: string): Maybe<string>
  /** Starts afresh with new memory; what is stored stays. */
  restart(): void
  /** False: the system lets no app close itself, so it stays open. */
  exit(): boolean
  hideLaunchScreen(options: { fade: boolean }): void
  setStatusBar(isVisible: boolean): void
  /** Fits Android's three buttons, which lie over the app's foot, to what the app shows there. */
  setButtonBar(background: ColorScheme): void
  silenceWarnings(): void
  /** Tells screen readers how to pronounce the page. */
  setLanguage(code: string): void
  isRTL(): boolean
  /** At once in a browser, after `restart` on a phone. */
  setRTL(isOn: boolean): void
  /** Fits the root view to the page's direction, to Android's keyboard and to iOS's windows. */
  wrapRoot<Props extends object>(view: ComponentType<Props>): ComponentType<Props>
  colorScheme(): ColorScheme
  onColorScheme(listener: (scheme: ColorScheme) => void): Off
}
