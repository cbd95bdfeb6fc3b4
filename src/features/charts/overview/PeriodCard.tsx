/*
 * Works out the bounds of two neighbouring periods and hands the sums, titles and sentence to a
 * comparison card. Everything is derived from the same bounds, so the numbers and the titles can't
 * speak of different days.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { type CardProps, ComparisonCard } from './ComparisonCard'
import {
  type DatedItem,
  describeChange,
  isBeforeFirst,
  periodBounds,
  periodSums,
  periodTitles,
  type ZelvoOverviewPeriod,
} from './periodSums'

interface Props extends CardProps {
  data: readonly DatedItem[]
  first: DatedItem | undefined
  period: ZelvoOverviewPeriod
  today: number
  /** What is summed, for the sentence. */
  subject: string
  unitOf: (value: number) => string
}

/** The last complete period against the one before it. */
export function PeriodCard({ data, first, period, today, subject, unitOf, ...card }: Props) {
  const { t } = useLocalize()
  const bounds = periodBounds(period, today)
  // Decided before summing, or a missing past would be compared as 0 and look like an increase.
  if (isBeforeFirst(bounds, first)) {
    return <ComparisonCard {...card} message={t(`overview.no_earlier.${period}`)} />
  }
  const sums = periodSums(data, bounds)
  const message = describeChange(subject, period, sums)
  // The sums and the titles have different keys, so neither spread overwrites the other.
  const comparison = { ...sums, ...periodTitles(period, bounds), unitOf }
  return <ComparisonCard {...card} message={message} comparison={comparison} />
}
