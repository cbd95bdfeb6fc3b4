import { useEffect } from 'react'
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

const half = { duration: 150, easing: Easing.bezier(0.25, 0.1, 0.25, 1) }

/** A style that swells for a moment when the view appears, and whenever one of the values changes. */
export function useBounceAnimation(values: readonly unknown[]) {
  const scale = useSharedValue(1)

  useEffect(() => {
    scale.set(withSequence(withTiming(1.02, half), withTiming(1, half)))
  }, [scale, ...values])

  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
}
