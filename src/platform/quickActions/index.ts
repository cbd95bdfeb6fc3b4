import { addListener, initial, isSupported, setItems } from 'expo-quick-actions'
import { crash } from '#/platform/crash'
import { nativeShortcuts } from '../shortcuts/nativeModule'
import type { QuickActions } from './types'

let launchAction = initial?.id

/**
 * The action that came before anybody listened. On iOS the package misses it, and our module keeps it
 * (expo-quick-actions 6.0).
 */
async function takeWaiting() {
  const waiting = launchAction
  launchAction = undefined
  return (await nativeShortcuts?.takeQuickAction().catch(crash.capture)) ?? waiting
}

export const quickActions: QuickActions = {
  isSupported,
  set: (actions) => void setItems(actions).catch(crash.capture),
  onUse(listener) {
    const subscription = addListener(({ id }) => {
      // Or the next listener would get it again.
      void takeWaiting()
      listener(id)
    })
    takeWaiting()
      .then((id) => id && listener(id))
      .catch(crash.capture)
    return () => subscription.remove()
  },
}
