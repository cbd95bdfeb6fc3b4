import { addListener, initial, isSupported, setItems } from 'expo-quick-actions'
import { crash } from '#/platform/crash'
import type { QuickActions } from './types'

/** The action that started the app goes to the first listener. */
let launchAction = initial

export const quickActions: QuickActions = {
  isSupported,
  set: (actions) => void setItems(actions).catch(crash.capture),
  onUse(listener) {
    const subscription = addListener(({ id }) => listener(id))
    const waiting = launchAction
    launchAction = undefined
    if (waiting) listener(waiting.id)
    return () => subscription.remove()
  },
}
