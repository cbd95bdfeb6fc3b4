/*
 * Draws weight, goal and body fat over a chosen period. The stored history is cut to the period
 * and turned into three lines, which feed both the chart and its legend. The period is local state
 * and starts at one month, so a new choice rebuilds the lines but leaves the store alone.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { WeightMeasurementDto } from '#/api'
import type { Line } from '#/features/charts/kit/types'
import { Legend } from '#/features/charts/Legend'
import { LineChart } from '#/features/charts/LineChart'
import { PeriodPicker } from '#/features/charts/PeriodPicker'
import { type ChartPeriod, periodStart } from '#/features/charts/periods'
import { useLocalize } from '#/localization/LocalizationContext'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { Spacing, useTheme } from '#/ui'
import { useUnits } from '#/workout/arithmetic/useUnits'

export function WeightChart() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { getCurrentUnit } = useUnits()
  // The last entry is taken for the oldest when the date format is chosen, so the order must stay
  // newest first. An empty history counts as Infinity, which is before no date, and keeps the
  // short format.
  const history = useMeasurementStore((store) => store.weightHistory)
  const [period, setPeriod] = useState<ChartPeriod>('1m')

  // Over several years the axis marks the beginning of each, and all would read the same without the year.
  const hasYears = period === 'All' && (history.at(-1)?.createdAt ?? Infinity) < periodStart('1y')

  const lines = useMemo((): Line[] => {
    const start = periodStart(period)
    // The comparison is strict, so an entry made exactly at the start of the period is left out.
    const entries = history.filter(({ createdAt }) => createdAt > start)
    // 0 stands for a figure that was not given; on the axis it would flatten the others.
    const pointsOf = (figure: (entry: WeightMeasurementDto) => number) =>
      entries.map((entry) => ({ x: entry.createdAt, y: figure(entry) })).filter(({ y }) => y !== 0)
    // Weight and goal are converted to the user's unit and share a scale. Body fat is no weight,
    // so it goes in unconverted and on a scale of its own. A missing goal or body fat becomes 0
    // here, which pointsOf then drops.
    return [
      {
        title: t('bodyweight.weight'),
        data: pointsOf(({ weight }) => getCurrentUnit(weight)),
        color: colors.Primary,
        width: 2,
      },
      {
        title: t('common.goal'),
        data: pointsOf(({ goal }) => getCurrentUnit(goal ?? 0)),
        color: colors.Secondary,
        width: 1,
        curve: 'curveStepAfter',
      },
      {
        title: t('bodyweight.body_fat_level'),
        data: pointsOf(({ bodyfat }) => bodyfat ?? 0),
        color: colors.Tertiary,
        width: 1,
        ownScale: true,
      },
    ]
  }, [history, period, getCurrentUnit, colors, t])

  return (
    <View style={styles.chart}>
      <PeriodPicker period={period} onChange={setPeriod} />
      <LineChart lines={lines} height={230} dateFormat={hasYears ? 'DD.MM.YY' : 'DD.MM'} />
      <Legend lines={lines.filter(({ data }) => data.length > 0)} />
    </View>
  )
}

const styles = StyleSheet.create({ chart: { gap: Spacing.Base } })
