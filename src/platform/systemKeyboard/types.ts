import type { Off } from '../common'

export interface KeyboardSize {
  /** What the keyboard covers of the screen; 0 beside a hardware keyboard. */
  height: number
  /** What the keyboard covers of the page, which a browser may have moved up to show the field. */
  covered: number
}

export interface SystemKeyboard {
  isVisible(): boolean
  dismiss(): void
  /** For a field that is drawn by the system, which has to let go of the keyboard by itself. */
  onDismiss(listener: () => void): Off
  /** The earliest sign: on Android and in browsers the keyboard is up by then. */
  onWillShow(listener: (size: KeyboardSize) => void): Off
  onDidShow(listener: (size: KeyboardSize) => void): Off
  onHide(listener: () => void): Off
}
