import {
  interpolate,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { isIOS, ScreenWidth } from '#/platform/flags'

/** How far the content scrolls before the header appears. */
const HEADER_OFFSET = 160

/**
 * Lets a picture at the top of the content stretch while it is pulled down, and tells how visible
 * the screen's header is to be. All of it runs beside the logic, without a redraw.
 */
export function useAnimatedStretchyHeader() {
  const offset = useSharedValue(0)
  const animatedHeaderOpacity = useSharedValue(0)

  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y)
  })

  // Only when the limit is crossed: a fade that begins anew with every event would never end.
  useAnimatedReaction(
    () => offset.get() > HEADER_OFFSET,
    (isPast, wasPast) => {
      if (isPast === wasPast) return
      animatedHeaderOpacity.set(withTiming(isPast ? 1 : 0, { duration: 250 }))
    },
  )

  const imageContainerAnimatedStyle = useAnimatedStyle(() => {
    if (!isIOS) return {}
    return {
      transform: [
        { translateY: Math.min(offset.get(), 0) },
        { scale: interpolate(offset.get(), [-ScreenWidth / 2, 0, 1], [2, 1, 1]) },
      ],
    }
  })

  return { scrollHandler, animatedHeaderOpacity, imageContainerAnimatedStyle }
}
