import type { GestureResponderEvent } from 'react-native'
import { isAndroid } from '#/platform/flags'
import { frontScreen } from './frontScreen'

const INTERVAL_MS = 400
const REACH = 24

let first: { x: number; y: number; screen?: string } | undefined

/** The second half of a double tap, which falls on the next screen as that one comes in. */
function isSecondHalf({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  const { key, since } = frontScreen()
  const isNear = first !== undefined && Math.hypot(x - first.x, y - first.y) < REACH
  if (isNear && key !== first?.screen && performance.now() - since < INTERVAL_MS) return true
  first = { x, y, screen: key }
  return false
}

/**
 * For the view around all screens. Android gives a touch to what slides in, or can't be seen yet; iOS
 * doesn't, and for browsers there is `guardDoubleTaps`.
 */
export const takingSecondHalves = isAndroid
  ? { onStartShouldSetResponderCapture: isSecondHalf }
  : {}
