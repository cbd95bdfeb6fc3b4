import { type PropsWithChildren, useEffect } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'

/** The question is read first; what answers it comes this much later. */
export const CHOICES_DELAY = 700

interface Props extends PropsWithChildren {
  delay?: number
  duration?: number
  style?: StyleProp<ViewStyle>
}

/** Fades in. A field in it can take the focus at once, which `entering` would prevent (Reanimated 4.7). */
export function Appearing({ delay = CHOICES_DELAY, duration = 500, style, children }: Props) {
  const opacity = useSharedValue(0)
  useEffect(() => {
    opacity.set(withDelay(delay, withTiming(1, { duration })))
  }, [opacity, delay, duration])
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return <Animated.View style={[style, fading]}>{children}</Animated.View>
}
