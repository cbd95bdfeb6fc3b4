import { isWeb } from '#/platform/flags'

const listeners = new Set<() => void>()

/** For phones: a finger has come down somewhere in the app. A browser's window tells that by itself. */
export function tellPress() {
  for (const listener of listeners) listener()
}

/** Hears of every press as it begins, before what is pressed does. */
export function onPressAnywhere(listener: () => void) {
  if (isWeb) {
    addEventListener('pointerdown', listener, { capture: true })
    return () => removeEventListener('pointerdown', listener, { capture: true })
  }
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
