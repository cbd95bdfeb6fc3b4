/*
 * Draws one tick for each millimetre on a strip that scrolls sideways, and turns the scroll offset
 * into the reading under the pointer. Scroll events go through `read`, which calls `onChange` only
 * when the reading differs from the last; `end` hands the latest one to `onChangeEnd`. The end of
 * a scroll is told by the momentum event, and on the web by a timer that scroll events start.
 */
import { memo, useRef, useState } from 'react'
import { type NativeScrollEvent, ScrollView, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { isWeb } from '#/platform/flags'
import { createStyleSheet, Radius, Spacing, Text, useStyles, useTheme } from '#/ui'
import { useTimeout } from '#/ui/layout/useTimeout'
import { dragByMouse } from '#/ui/lists/dragByMouse'
import { clamp } from '#/utils/clamp'
import { range } from '#/utils/lists'
import { LeftToRight } from './LeftToRight'

interface Props {
  /** The first and the last tick, in millimetres. */
  min: number
  max: number
  /** Readings are centimetres. */
  onChange?: (reading: number) => void
  onChangeEnd?: (reading: number) => void
}

/**
 * The room one tick takes with its margins, and so the scroll distance of one millimetre. The
 * reading, the margins and the padding all depend on it.
 */
const TICK_SPACING = 10
/** react-native-web 0.21 doesn't tell the end of a fling: it is over when nothing has moved for so long. */
const QUIET = 150

/** A scale of centimetres that is scrolled under a fixed pointer. */
export function Ruler({ min, max, onChange, onChangeEnd }: Props) {
  const { colors } = useTheme()
  const styles = useStyles(themed)
  const [width, setWidth] = useState(0)
  // Taken from `min` at mounting, which is what stands under the pointer at offset 0. It is not
  // reported until the scale has moved.
  const [reading, setReading] = useState(min / 10)
  // The same reading as in the state, but current between renders: `read` compares with it, and
  // `end` can run from a timer.
  const latest = useRef(reading)
  const end = () => onChangeEnd?.(latest.current)
  const ending = useTimeout(end, QUIET)

  function read({ contentOffset }: NativeScrollEvent) {
    if (isWeb) ending.startTimer()
    // With a `min` of 500 an offset of 123 is 12.3 ticks, which gives tick 512 and the reading
    // 51.2.
    const tick = min + Math.round(contentOffset.x / TICK_SPACING)
    const next = clamp(tick, min, max) / 10
    if (next === latest.current) return
    latest.current = next
    setReading(next)
    onChange?.(next)
  }

  // The padding lets the first and the last tick reach the pointer: a width of 390 leaves 190 on
  // either side. Until the layout is known it is 0.
  return (
    <LeftToRight
      style={styles.ruler}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Text role="status" size={20} weight="800" tabular style={styles.reading}>
        {`${reading.toFixed(1)} cm`}
      </Text>
      <ScrollView
        horizontal
        tabIndex={0}
        testID="ruler-scale"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => read(nativeEvent)}
        onMomentumScrollEnd={end}
        onPointerDown={dragByMouse(TICK_SPACING)}
        contentContainerStyle={{ paddingHorizontal: Math.max(width - TICK_SPACING, 0) / 2 }}
      >
        <Ticks min={min} max={max} />
      </ScrollView>
      <Svg width={10} height={44} style={styles.pointer}>
        <Path d="M0 0h10L5 10z" fill={colors.Red} />
        <Path d="M5 10v34" stroke={colors.Red} strokeDasharray="3 2" />
      </Svg>
    </LeftToRight>
  )
}

/**
 * Memoized because a new reading renders the ruler again, while the ticks depend only on the two
 * ends: 500 to 800 makes 301 of them.
 */
const Ticks = memo(function Ticks({ min, max }: Pick<Props, 'min' | 'max'>) {
  const styles = useStyles(themed)
  const ticks = range(max - min + 1).map((index) => min + index)
  // Tick 503 is short, 505 half and 510 long with the label 51 cm. The two ends are labelled even
  // when they fall between full centimetres.
  return ticks.map((tick) => (
    <View
      key={tick}
      aria-hidden
      style={[styles.tick, tick % 5 ? styles.short : tick % 10 ? styles.half : styles.long]}
    >
      {(tick % 10 === 0 || tick === min || tick === max) && (
        <Text size={13} weight="500" numberOfLines={1} style={styles.label}>
          {`${tick / 10} cm`}
        </Text>
      )}
    </View>
  ))
})

/**
 * Margins make up for the width, so ticks stay evenly spaced: one that is 3 wide gets 3.5 on
 * either side.
 */
const tickOf = (width: number, height: number) => ({
  width,
  height,
  marginHorizontal: (TICK_SPACING - width) / 2,
})

const themed = createStyleSheet((colors) => ({
  ruler: { height: 200, backgroundColor: colors.BackgroundSecondary },
  reading: { marginVertical: 3 * Spacing.Base, textAlign: 'center' },
  tick: { alignItems: 'center', borderRadius: Radius.Full, backgroundColor: colors.Font },
  short: tickOf(1, 15),
  half: tickOf(2, 30),
  long: tickOf(3, 40),
  label: { position: 'absolute', bottom: -25, width: 64, maxWidth: 64, textAlign: 'center' },
  pointer: { position: 'absolute', top: 70, alignSelf: 'center', pointerEvents: 'none' },
}))
