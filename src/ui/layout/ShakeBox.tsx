/*
 * Moves its children sideways and back when the owner of the ref calls `animate`. A shared value
 * drives the movement, so React renders nothing again.
 */
import { type ReactNode, type Ref, useImperativeHandle } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'

/**
 * Horizontal offsets in the order they are reached. The last must be 0, or the content would stay
 * displaced. Five swings of 55 ms take 275 ms.
 */
const SWINGS = [-8, 8, -5, 5, 0]
const SWING = { duration: 55 }

interface Props {
  ref?: Ref<{ animate: () => void }>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Shakes its content to reject an input. */
export function ShakeBox({ ref, style, children }: Props) {
  const x = useSharedValue(0)
  const shaken = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }] }))
  useImperativeHandle(ref, () => ({
    animate: () => x.set(withSequence(...SWINGS.map((swing) => withTiming(swing, SWING)))),
  }))
  return <Animated.View style={[style, shaken]}>{children}</Animated.View>
}
