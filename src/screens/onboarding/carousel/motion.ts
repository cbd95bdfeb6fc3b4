import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { app } from '#/platform/app'

export interface SlidePosition {
  index: number
  scrollX: SharedValue<number>
  /** Of one slide. */
  width: number
}

/** Texts of a slide that comes in arrive a little later than the slide, the deeper the later. */
export function useParallax({ index, scrollX, width }: SlidePosition, depth: number) {
  const shift = (app.isRTL() ? -depth : depth) * width
  return useAnimatedStyle(() => {
    const range = [(index - 1.1) * width, index * width]
    const translateX = interpolate(scrollX.value, range, [shift, 0], Extrapolation.CLAMP)
    return { transform: [{ translateX }] }
  })
}

/** Fades in when the slide is first in place, and stays. */
export function useReveal({ index, scrollX, width }: SlidePosition) {
  const progress = useSharedValue(0)
  useAnimatedReaction(
    () => Math.abs(scrollX.value - index * width) <= 0.01 * index * width,
    (isInPlace) => {
      if (isInPlace && progress.value === 0) progress.value = withTiming(1, { duration: 700 })
    },
  )
  return useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{ translateY: 20 * (1 - progress.value) }],
  }))
}

/** How much of its bar a slide fills; one that has been passed stays full. */
export function useFill({ index, scrollX, width }: SlidePosition) {
  return useAnimatedStyle(() => {
    const range = [(index - 1) * width + 10, index * width - 10]
    const share = interpolate(scrollX.value, range, [0, 100], Extrapolation.CLAMP)
    return { width: `${share}%` }
  })
}
