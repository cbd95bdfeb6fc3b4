/*
 * Wraps a `Touchable` so that a shared value scales it down on press and back on release, without
 * a React render.
 */
import {
  createAnimatedComponent,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { Touchable } from '../../buttons/Touchable'
import type { TouchableProps } from '../../buttons/touchableProps'

/**
 * Both handlers are left out because the component sets them itself, to drive the scale.
 */
interface Props extends Omit<TouchableProps, 'onPressIn' | 'onPressOut'> {
  pressScale?: number
}

const AnimatedTouchable = createAnimatedComponent(Touchable)

/**
 * A timing curve, not a physical spring: each way takes 200 ms and doesn't overshoot.
 */
const SPRING = { duration: 200, easing: Easing.bezier(0.25, 0.1, 0.25, 1) }

/** Shrinks a little while it is pressed. */
export function TouchableSpring({ pressScale = 0.96, style, ...rest }: Props) {
  const scale = useSharedValue(1)
  const shrinking = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  return (
    <AnimatedTouchable
      delayLongPress={250}
      {...rest}
      style={[shrinking, style]}
      onPressIn={() => scale.set(withTiming(pressScale, SPRING))}
      onPressOut={() => scale.set(withTiming(1, SPRING))}
    />
  )
}
