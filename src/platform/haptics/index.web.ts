import { crash } from '#/platform/crash'
import { feedback } from './feedback'
import type { Haptics } from './types'

export const haptics: Haptics = {
  trigger: (kind) => void feedback[kind]().catch(crash.capture),
  // Safari has no such function.
  vibrate: (milliseconds) => void navigator.vibrate?.(milliseconds),
}
