import { useLocalize } from '#/localization/LocalizationContext'
import { type CardProps, ComparisonCard } from './ComparisonCard'
import {
  type DatedItem,
  describeChange,
  periodBounds,
  periodSums,
  periodTitles,
  type ZelvoOverviewPeriod,
} from './periodSums'

interface Props extends CardProps {
  data: readonly DatedItem[]
  /** When the first of all such items was logged. */
  since: number | undefined
  period: ZelvoOverviewPeriod
  today: number
  /** What is summed, for the sentence. */
  subject: string
  unitOf: (value: number) => string
}

/** The last complete period against the one before it. */
export function PeriodCard({ data, since, period, today, subject, unitOf, ...card }: Props) {
  const { t } = useLocalize()
  const bounds = periodBounds(period, today)
  if ((since ?? today) > bounds.middlePeriod) {
    return <ComparisonCard {...card} message={t(`overview.no_earlier.${period}`)} />
  }
  const sums = periodSums(data, bounds)
  const message = describeChange(subject, period, sums)
  const comparison = { ...sums, ...periodTitles(period, bounds), unitOf }
  return <ComparisonCard {...card} message={message} comparison={comparison} />
}
