/*
 * Offers the chart periods as segments and reports the chosen one; the parent holds the selection.
 * Labels and selected index both follow the order of CHART_PERIODS, which is how a pressed
 * segment's index is turned back into a period.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import type { Translate } from '#/localization/translate'
import { SegmentedControl } from '#/ui/components/rows/SegmentedControl'
import { CHART_PERIODS, type ChartPeriod, MONTHS } from './periods'

interface Props {
  period: ChartPeriod
  onChange: (period: ChartPeriod) => void
}

export function PeriodPicker({ period, onChange }: Props) {
  const { t } = useLocalize()
  return (
    <SegmentedControl
      values={CHART_PERIODS.map((shown) => labelOf(shown, t))}
      selectedIndex={CHART_PERIODS.indexOf(period)}
      onChange={({ nativeEvent }) => onChange(CHART_PERIODS[nativeEvent.selectedSegmentIndex]!)}
    />
  )
}

function labelOf(period: ChartPeriod, t: Translate) {
  if (period === 'All') return t('charts.period.all')
  const count = MONTHS[period]
  // Counts from 12 months up are told in years: 24 would read as 2.
  return count < 12
    ? t('charts.period.months', { count })
    : t('charts.period.years', { count: count / 12 })
}
