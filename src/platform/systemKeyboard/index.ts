import { Keyboard, type KeyboardEvent } from 'react-native'
import { isIOS } from '#/platform/flags'
import type { KeyboardSize, SystemKeyboard } from './types'

type Event = 'keyboardWillShow' | 'keyboardDidShow' | 'keyboardDidHide'

const dismissals = new Set<() => void>()

function on(event: Event, listener: (size: KeyboardSize) => void) {
  const subscription = Keyboard.addListener(event, ({ endCoordinates }: KeyboardEvent) => {
    const { height } = endCoordinates
    listener({ height, covered: height })
  })
  return () => subscription.remove()
}

export const systemKeyboard: SystemKeyboard = {
  isVisible: () => Keyboard.isVisible(),
  dismiss() {
    Keyboard.dismiss()
    for (const listener of dismissals) listener()
  },
  onDismiss(listener) {
    dismissals.add(listener)
    return () => dismissals.delete(listener)
  },
  onWillShow: (listener) => on(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', listener),
  onDidShow: (listener) => on('keyboardDidShow', listener),
  onHide: (listener) => on('keyboardDidHide', () => listener()),
}
