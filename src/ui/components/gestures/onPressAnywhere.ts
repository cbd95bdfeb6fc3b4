import { isWeb } from '#/platform/flags'
import { createListeners } from '#/utils/listeners'

const presses = createListeners()

/** For phones: a finger has come down somewhere in the app. A browser's window tells that by itself. */
export const tellPress = presses.tell

/** Hears of every press as it begins, before what is pressed does. */
export function onPressAnywhere(listener: () => void) {
  if (isWeb) {
    addEventListener('pointerdown', listener, { capture: true })
    return () => removeEventListener('pointerdown', listener, { capture: true })
  }
  return presses.add(listener)
}
