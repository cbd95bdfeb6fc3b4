/*
 * Draws what lies behind the thumb in layers, from back to front: grey hatching on both sides of
 * the safe range, coloured hatching where the thumb has left that range, a dim bar over the whole
 * width, and a bright bar over the lit part. The positions come from shared values, so a moving
 * thumb shifts and resizes clipping windows without rendering React components. What shows through
 * a Stretch is drawn at full width, which keeps each colour at its own place on the slider.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { type PropsWithChildren, useId } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  type DerivedValue,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated'
import Svg, { Defs, Path, Stop, LinearGradient as SvgGradient } from 'react-native-svg'
import { Colors, Radius, useTheme } from '#/ui'
import { range } from '#/utils/lists'
import { useGradientColors } from './useGradientColors'

export const HEIGHT = 60
const HATCH_SPACING = 8
const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }

type Animating = DerivedValue<number>

interface Props {
  width: number
  steps: number
  /** In points from the left, as are the edges of the safe range. */
  thumb: Animating
  safeFrom: Animating
  safeTo: Animating
  /** 1 while the thumb is held. */
  held: Animating
}

/** Dim and hatched outside the safe range, and lit from there as far as the thumb has gone. */
export function SliderTrack({ width, steps, thumb, safeFrom, safeTo, held }: Props) {
  const { colors } = useTheme()
  const gradient = useGradientColors()
  // The lit part is the safe range, widened to take in the thumb. With a range of 60 to 180, a
  // thumb at 220 lights 60 to 220 and colours the hatching from 180 to 220; a thumb at 100 lights
  // just 60 to 180, and both hatched stretches have no width.
  const litFrom = useDerivedValue(() => Math.min(thumb.get(), safeFrom.get()))
  const litTo = useDerivedValue(() => Math.max(thumb.get(), safeTo.get()))
  const lowZone = useAnimatedStyle(() => ({ left: 0, width: safeFrom.get() }))
  // Only the left edge moves. The hatching inside is aligned to the right, so it stands still
  // while the window opens over it.
  const highZone = useAnimatedStyle(() => ({ left: safeTo.get(), right: 0 }))
  // The background's own colour at opacity 0, because a fade to plain transparent can pass through
  // grey.
  const clear = Colors.setOpacity(colors.Background, 0)
  // The colour is given twice because Hatching spaces its stops by dividing by their number less
  // one.
  const grey = <Hatching width={width} stops={[colors.Gray(3), colors.Gray(3)]} />
  const coloured = <Hatching width={width} stops={gradient} />

  return (
    <>
      <Animated.View style={[styles.window, lowZone]}>
        {grey}
        <LinearGradient {...ACROSS} colors={[colors.Background, clear]} style={styles.fill} />
      </Animated.View>
      <Animated.View style={[styles.window, styles.fromRight, highZone]}>
        {grey}
        <LinearGradient {...ACROSS} colors={[clear, colors.Background]} style={styles.fill} />
      </Animated.View>
      <Stretch from={litFrom} to={safeFrom} width={width}>
        {coloured}
      </Stretch>
      <Stretch from={safeTo} to={litTo} width={width}>
        {coloured}
      </Stretch>
      <Bar steps={steps} held={held} isDim />
      <Stretch from={litFrom} to={litTo} width={width}>
        <Bar steps={steps} held={held} />
      </Stretch>
    </>
  )
}

/** Shows a part of something that spans the whole slider. */
function Stretch(props: PropsWithChildren<{ from: Animating; to: Animating; width: number }>) {
  const { from, to, width, children } = props
  const window = useAnimatedStyle(() => ({ left: from.get(), width: to.get() - from.get() }))
  // Undoes the window's offset, so that the content stands still on the slider: a window that
  // starts at 60 moves its content by -60.
  const content = useAnimatedStyle(() => ({ transform: [{ translateX: -from.get() }] }))
  return (
    <Animated.View style={[styles.window, window]}>
      <Animated.View style={[styles.whole, { width }, content]}>{children}</Animated.View>
    </Animated.View>
  )
}

/**
 * Drawn twice, dim and bright, from the same values, so that both copies have the same thickness
 * and their separators coincide.
 */
function Bar({ steps, held, isDim }: Pick<Props, 'steps' | 'held'> & { isDim?: boolean }) {
  const { colors } = useTheme()
  const gradient = useGradientColors()
  const thickness = useAnimatedStyle(() => ({ height: interpolate(held.get(), [0, 1], [8, 35]) }))
  // At rest the separators take half of the bar, 4 of 8 points; while the thumb is held they take
  // a third, about 11.7 of 35.
  const separator = useAnimatedStyle(() => ({
    width: interpolate(held.get(), [0, 1], [1, 1.5]),
    height: interpolate(held.get(), [0, 1], [4, 35 / 3]),
  }))
  const veil = colors.isDark
    ? Colors.setOpacity(Colors.GRAY_DARK_5, 0.6)
    : Colors.setOpacity(Colors.GRAY_LIGHT_5, 0.7)
  // With space-evenly the gaps before, between and after the separators are equal, so 9 of them
  // cut the bar into 10 segments. The veil comes last in order to dim the separators too.
  return (
    <Animated.View style={[styles.bar, thickness]}>
      <LinearGradient {...ACROSS} colors={gradient} style={styles.fill} />
      {range(steps - 1).map((border) => (
        <Animated.View
          key={border}
          style={[styles.separator, { backgroundColor: colors.Appearance }, separator]}
        />
      ))}
      {isDim && <View style={[styles.fill, { backgroundColor: veil }]} />}
    </Animated.View>
  )
}

function Hatching({ width, stops }: { width: number; stops: readonly string[] }) {
  // Several hatchings are drawn at once, and on the web url(#id) is looked up in the whole
  // document, so each needs an id of its own.
  const id = useId()
  // Each line runs from the top edge 60 points down and 60 to the left, so lines must also start
  // beyond the right edge to fill the lower corner. A width of 300 takes ceil(360 / 8) = 45 lines,
  // the last going from x = 352 down to 292.
  const lines = range(Math.ceil((width + HEIGHT) / HATCH_SPACING)).map(
    (index) => `M${index * HATCH_SPACING} 0l${-HEIGHT} ${HEIGHT}`,
  )
  // The gradient is measured in the drawing's own units, from 0 to the width. Measured by the
  // path's box it would be shifted, as the lines reach past both sides.
  return (
    <View style={{ width }}>
      <Svg width={width} height={HEIGHT}>
        <Defs>
          <SvgGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={0}>
            {stops.map((color, index) => {
              const offset = index / (stops.length - 1)
              return <Stop key={offset} offset={offset} stopColor={color} />
            })}
          </SvgGradient>
        </Defs>
        <Path d={lines.join('')} stroke={`url(#${id})`} strokeWidth={2.2} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { position: 'absolute', height: HEIGHT, overflow: 'hidden' },
  fromRight: { alignItems: 'flex-end' },
  whole: { height: HEIGHT, justifyContent: 'center' },
  fill: { position: 'absolute', inset: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: Radius.Tiny,
    overflow: 'hidden',
  },
  separator: { borderRadius: Radius.Full },
})
