import type { Off } from '../common'

export interface DialogButton {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  isPreferred?: boolean
  /** A prompt hands over what was typed. */
  onPress?: (text?: string) => void
}

export interface DialogOptions {
  /** Android: a tap beside the dialog closes it. */
  cancelable?: boolean
  onDismiss?: () => void
}

export type PromptType = 'default' | 'plain-text' | 'secure-text'

/** What the app's own alert box is asked to show. */
export interface DialogRequest {
  title: string
  message?: string
  /** None: one button that closes the box or, with `onText`, "Cancel" and "OK". */
  buttons?: DialogButton[]
  /** A line of text is asked for. */
  field?: { isSecret: boolean; defaultValue?: string; keyboardType?: string }
  /** Gets the text when "OK" is pressed. */
  onText?: (text: string) => void
}

export interface Dialogs {
  alert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions): void
  prompt(
    title: string,
    message?: string,
    callbackOrButtons?: ((text: string) => void) | DialogButton[],
    type?: PromptType,
    defaultValue?: string,
    keyboardType?: string,
  ): void
  /** The alert box signs in here. Requests made before are handed over at once. */
  setHost(host: (request: DialogRequest) => void): Off
}
