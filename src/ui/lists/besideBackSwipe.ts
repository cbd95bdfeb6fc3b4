import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'

/** The reach of a row that leaves the edge to the swipe that goes back: a phone's, where lines begin. */
export function besideBackSwipe() {
  if (isWeb) return undefined
  return app.isRTL() ? { right: -60 } : { left: -60 }
}
