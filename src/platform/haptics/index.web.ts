import { crash } from '#/platform/crash'
import { feedback } from './feedback'
import type { Haptics } from './types'

/** Before the first tap a browser doesn't vibrate, but logs a warning (Chromium 156). */
const isAllowed = () => navigator.userActivation?.hasBeenActive !== false

export const haptics: Haptics = {
  trigger(kind) {
    if (isAllowed()) feedback[kind]().catch(crash.capture)
  },
  // Firefox and Safari have no such function (Firefox 153, WebKitGTK 2.50).
  vibrate(milliseconds) {
    if (isAllowed()) navigator.vibrate?.(milliseconds)
  },
}
