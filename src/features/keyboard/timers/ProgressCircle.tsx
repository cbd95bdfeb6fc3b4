/*
 * Draws a grey ring with a coloured one on top, whose single dash is pushed out of sight as
 * `progress` grows.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import Svg, { Circle } from 'react-native-svg'
import { useTheme } from '#/ui'

const SIZE = 188
const STROKE = 5
const ring = {
  cx: SIZE / 2,
  cy: SIZE / 2,
  r: (SIZE - STROKE) / 2,
  strokeWidth: STROKE,
  fill: 'none',
}
/**
 * The dash is as long as the circle, so an offset of 0 shows the full ring, and a `progress` of
 * 0.25 hides a quarter.
 */
const LENGTH = 2 * Math.PI * ring.r
const AnimatedCircle = Animated.createAnimatedComponent(Circle)

/** A ring that empties as `progress` goes from 0 to 1. It takes a second for each step. */
export function ProgressCircle({ progress }: { progress: number }) {
  const { colors } = useTheme()
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.set(withTiming(progress, { duration: 1000, easing: Easing.linear }))
  }, [progress, shown])
  const emptying = useAnimatedProps(() => ({ strokeDashoffset: shown.get() * LENGTH }))

  return (
    <Svg width={SIZE} height={SIZE} style={styles.fromTop}>
      <Circle {...ring} stroke={colors.Gray(4)} />
      <AnimatedCircle
        {...ring}
        stroke={colors.Primary}
        strokeDasharray={LENGTH}
        animatedProps={emptying}
      />
    </Svg>
  )
}

/**
 * A circle's stroke starts at the right; turning it by 270 degrees puts the start at the top.
 */
const styles = StyleSheet.create({
  fromTop: { position: 'absolute', transform: [{ rotate: '270deg' }] },
})
