/*
 * Sums dated items over two periods and shows them as a comparison card with a sentence about the
 * change. Sums and titles are both derived from the same `bounds`, so the numbers and their labels
 * describe the same periods.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { type CardProps, ComparisonCard } from './ComparisonCard'
import {
  type DatedItem,
  periodBounds,
  periodSums,
  periodTitles,
  type ZelvoOverviewPeriod,
} from './periodSums'

interface Props extends CardProps {
  data: readonly DatedItem[]
  period: ZelvoOverviewPeriod
  today: number
  /** What is summed, for the sentence. */
  subject: string
  unitOf: (value: number) => string
}

/** The last complete period against the one before it. */
export function PeriodCard({ data, period, today, subject, unitOf, ...card }: Props) {
  const { t } = useLocalize()
  const bounds = periodBounds(period, today)
  const sums = periodSums(data, bounds)
  const direction = sums.current > sums.prev ? 'incerased' : 'decreased'
  const message = t('analytics.sum_unit_period_dif', {
    unit: subject.toLowerCase(),
    period: t(`overview.sections.${period}`),
    diff: t(`overview.sections.${sums.current === sums.prev ? 'the_same' : direction}`),
  })
  const comparison = { ...sums, ...periodTitles(period, bounds), unitOf }
  // The message and comparison come after the spread, so they win over properties of the same name
  // in `card`.
  return <ComparisonCard {...card} message={message} comparison={comparison} />
}
