import type { Maybe, Off } from '../common'

export interface Links {
  /** The address that started the app. */
  getInitialURL(): Promise<Maybe<string>>
  /** Addresses opened while the app runs. */
  onUrl(listener: (url: string) => void): Off
}
