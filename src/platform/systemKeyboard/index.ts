/*
 * Passes on React Native's keyboard events as sizes, and tells its own listeners when the app
 * dismisses the keyboard.
 */
import { Keyboard, type KeyboardEvent } from 'react-native'
import { isIOS } from '#/platform/flags'
import { createListeners } from '#/utils/listeners'
import type { KeyboardSize, SystemKeyboard } from './types'

type Event = 'keyboardWillShow' | 'keyboardDidShow' | 'keyboardDidHide'

const dismissals = createListeners()

function on(event: Event, listener: (size: KeyboardSize) => void) {
  const subscription = Keyboard.addListener(event, ({ endCoordinates }: KeyboardEvent) => {
    const { height } = endCoordinates
    // Here the page loses as much as the screen: a keyboard of 300 gives 300 for both.
    listener({ height, covered: height })
  })
  return () => subscription.remove()
}

export const systemKeyboard: SystemKeyboard = {
  isVisible: () => Keyboard.isVisible(),
  dismiss() {
    Keyboard.dismiss()
    // Told on every call, even if no keyboard was up.
    dismissals.tell()
  },
  onDismiss: dismissals.add,
  // React Native sends keyboardWillShow on iOS, but not on Android.
  onWillShow: (listener) => on(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', listener),
  onDidShow: (listener) => on('keyboardDidShow', listener),
  onHide: (listener) => on('keyboardDidHide', () => listener()),
}
