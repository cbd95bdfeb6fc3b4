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
  period: ZelvoOverviewPeriod
  today: number
  /** What is summed, for the sentence. */
  subject: string
  unitOf: (value: number) => string
}

/** The last complete period against the one before it. */
export function PeriodCard({ data, period, today, subject, unitOf, ...card }: Props) {
  const bounds = periodBounds(period, today)
  const sums = periodSums(data, bounds)
  const message = describeChange(subject, period, sums)
  const comparison = { ...sums, ...periodTitles(period, bounds), unitOf }
  return <ComparisonCard {...card} message={message} comparison={comparison} />
}
