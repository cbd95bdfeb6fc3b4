/*
 * Draws values as bars on a common base line, with grid lines at the ticks of the axis. Bars and
 * lines get their heights from the same scale, so they agree. To a screen reader the chart is a
 * single image with one description.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { createStyleSheet, Radius, useStyles } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { valueAxis } from './kit/axes'
import { describeBars } from './kit/describe'
import type { ChartPoint } from './kit/types'

const HEIGHT = 140
const INSET = 30
/**
 * Left out under reduced motion, so that bars jump to a new height instead of growing.
 */
const GROW = { transitionProperty: 'height', transitionDuration: 500 } as const

export function BarChart({ data }: { data: readonly ChartPoint[] }) {
  const styles = useStyles(themed)
  const isStill = useReducedMotion()
  // The 0 puts the base line among the values and keeps the list from being empty when there is no
  // data.
  const { range, ticks } = valueAxis([0, ...data.map(({ y }) => y)])
  // The top of the range gets the full height: if it is 200, a value of 50 becomes 50 * 140 / 200
  // = 35. Negative values get no height.
  const heightOf = (value: number) => (Math.max(0, value) * HEIGHT) / range[1]
  return (
    <LeftToRight accessible role="img" aria-label={describeBars(data)} style={styles.chart}>
      {ticks.map((value) => (
        <View key={value} style={[styles.gridLine, { bottom: heightOf(value) }]} />
      ))}
      {data.map(({ y }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar keeps its place and grows to its new value
        <View key={place} style={styles.band}>
          <Animated.View style={[styles.bar, !isStill && GROW, { height: heightOf(y) }]} />
        </View>
      ))}
    </LeftToRight>
  )
}

/**
 * Grid lines are positioned absolutely, so they take no width from the bands, which share the row
 * equally.
 */
const themed = createStyleSheet((colors) => ({
  chart: {
    ...KEEPS_COLOR,
    height: HEIGHT,
    marginVertical: INSET,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  gridLine: {
    position: 'absolute',
    width: '100%',
    height: StyleSheet.hairlineWidth,
    backgroundColor: colors.Gray(4),
  },
  band: { flex: 1, alignItems: 'center' },
  bar: {
    width: '50%',
    borderTopLeftRadius: Radius.Tiny,
    borderTopRightRadius: Radius.Tiny,
    backgroundColor: colors.Primary,
  },
}))
