/*
 * Shows the total training volume of a chosen range, its bars and, below, the monthly overview per
 * body part. The chosen segment selects one of the ranges, volumeBars adds up the history for it
 * in kilograms, and the results are converted only for display. The Overview takes no props and is
 * memoized, so picking another range does not by itself render it again.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BarChart } from '#/features/charts/BarChart'
import { useCalculatorOf } from '#/features/charts/useCalculatorOf'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder, ScreenScrollView, Spacing, Text } from '#/ui'
import { SegmentedControl } from '#/ui/components/rows/SegmentedControl'
import { DATE_IN_MILIS } from '#/utils/dates'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useAwaitsHistory } from '#/workout/history/useAwaitsHistory'
import { Overview } from './Overview'
import { volumeBars } from './volumes'

const WEEK = { name: 'calendar.week', count: 7, interval: DATE_IN_MILIS.ONE_DAY } as const
const MONTH = { name: 'calendar.month', count: 30, interval: DATE_IN_MILIS.ONE_DAY } as const
const YEAR = { name: 'calendar.year', count: 12, interval: DATE_IN_MILIS.ONE_MONTH } as const
/**
 * The order is that of the segments, and the control's index is used directly to look up the
 * range.
 */
const RANGES = [WEEK, MONTH, YEAR]

export default function TrainingVolumeScreen() {
  const { t, locale } = useLocalize()
  const { printUnits, getCurrentUnit } = useUnits()
  const history = useWorkoutLogStore((store) => store.history)
  const calculator = useCalculatorOf()
  const [chosen, setChosen] = useState(RANGES.indexOf(MONTH))
  // The range ends at the moment of rendering, so a later render moves all intervals along. MONTH
  // steps in should the index match no range.
  const range = { ...(RANGES[chosen] ?? MONTH), now: Date.now() }
  const { total, bars } = volumeBars(history, range, calculator)

  // Waits only after all other hooks have run. Until then the total and bars are computed but not
  // shown.
  if (useAwaitsHistory()) return <EmptyListPlaceholder loading />
  return (
    <ScreenScrollView>
      <View style={styles.top}>
        <SegmentedControl
          values={RANGES.map(({ name }) => t(name))}
          selectedIndex={chosen}
          onChange={({ nativeEvent }) => setChosen(nativeEvent.selectedSegmentIndex)}
        />
        <Text variant="footnote" weight="600" color="inactive" style={styles.caption}>
          {t('analytics.sum').toUpperCase()}
        </Text>
        <Text testID="total-volume" size={30} weight="600" tabular>
          {printUnits(total, true, 0, locale)}
        </Text>
        <BarChart data={bars.map(({ x, y }) => ({ x, y: getCurrentUnit(y, 0) }))} />
      </View>
      <Overview />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  top: { marginHorizontal: Spacing.Horizontal, marginTop: Spacing.Base },
  caption: { marginTop: Spacing.Large },
})
