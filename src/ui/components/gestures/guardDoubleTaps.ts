import type { GestureResponderEvent } from 'react-native'
import { isAndroid } from '#/platform/flags'
import { type FrontScreen, isDoubleTap } from './doubleTap'

/** The present touch is the second half of a double tap that has opened the screen in front. */
let isAstray = false

/** For a `GesturePressable`, which is pressed even if another view has taken the touch. */
export const unlessAstray =
  <Args extends unknown[]>(press: (...args: Args) => void) =>
  (...args: Args) => {
    if (!isAstray) press(...args)
  }

/**
 * Gives the view around all screens what takes the second half of a double tap, before it presses something
 * on the next screen: Android hands touches to a screen that still comes in (test: "a double tap on Android").
 */
export function guardDoubleTaps(frontScreen: () => FrontScreen) {
  if (!isAndroid) return {}
  let last: { x: number; y: number; screen?: string } | undefined
  return {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      const { pageX: x, pageY: y } = nativeEvent
      const { key, since } = frontScreen()
      const passed = performance.now() - since
      isAstray = last !== undefined && last.screen !== key && isDoubleTap(last, { x, y }, passed)
      if (!isAstray) last = { x, y, screen: key }
      return isAstray
    },
  }
}
