import { crash } from '#/platform/crash'
import { feedback } from './feedback'
import type { Haptics } from './types'

/** Before the first tap a browser only complains about it. */
const isAllowed = () => navigator.userActivation?.hasBeenActive !== false

export const haptics: Haptics = {
  trigger(kind) {
    if (isAllowed()) feedback[kind]().catch(crash.capture)
  },
  // Safari has no such function.
  vibrate(milliseconds) {
    if (isAllowed()) navigator.vibrate?.(milliseconds)
  },
}
