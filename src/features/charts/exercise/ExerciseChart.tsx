/*
 * Turns one or more series into the lines, time range and date axis that LineChart draws, under a
 * header with either the title or a legend. The period and the curve's shape come from contexts,
 * so a provider further up can set them for several charts at once.
 */
import { useContext, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/ui'
import { extentOf } from '../kit/axes'
import type { Line, Range } from '../kit/types'
import { Legend } from '../Legend'
import { LineChart } from '../LineChart'
import { periodAxis, periodStart } from '../periods'
import { CurveContext, PeriodContext } from './contexts'

export interface ChartSeries extends Pick<Line, 'data' | 'color' | 'title' | 'formatLabel'> {
  shortTitle: string
}

/** One series under its title and beside its axis, or several, each on a scale of its own. */
export function ExerciseChart({ charts }: { charts: readonly ChartSeries[] }) {
  const period = useContext(PeriodContext)
  const curve = useContext(CurveContext)
  const [main] = charts
  // A single point counts as empty too: it is still drawn, with "No data" over it. The first
  // series decides for all.
  const isEmpty = !main || main.data.length <= 1

  // The clock is read inside the memo. Read on each render, it would give a new time range each
  // time, and LineChart would lay out its plot again.
  const drawing = useMemo(() => {
    const now = Date.now()
    // For "All" the range spans the first series' own dates. Without points it is undefined, no
    // date axis is spread in below, and LineChart falls back on its defaults.
    const timeRange: Range | undefined =
      period === 'All'
        ? extentOf(charts[0]?.data.map(({ x }) => x) ?? [])
        : [periodStart(period, now), now]
    // The first series sets the value axis; later ones are scaled on their own, which is why the
    // values are hidden when there are several.
    const lines = charts.map((series, index) => ({
      ...series,
      curve,
      dotColor: series.color,
      ownScale: index > 0,
    }))
    return { lines, timeRange, ...(timeRange && periodAxis(timeRange)) }
  }, [charts, period, curve])

  return (
    <View>
      <View style={styles.header}>
        {charts.length > 1 ? (
          <Legend lines={charts.map(({ shortTitle, color }) => ({ title: shortTitle, color }))} />
        ) : (
          <Text variant="subhead" weight="500" color={isEmpty ? 'inactive' : undefined}>
            {main?.title}
          </Text>
        )}
      </View>
      <LineChart {...drawing} height={200} hideValues={charts.length !== 1} isEmpty={isEmpty} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { minHeight: 28, justifyContent: 'center' },
})
