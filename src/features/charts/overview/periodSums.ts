import dayjs, { type Dayjs } from 'dayjs'
import { toHeading } from '#/localization/heading'
import { i18n } from '#/localization/i18n'
import { sum } from '#/utils/lists'

export type ZelvoOverviewPeriod = 'Daily' | 'Weekly' | 'Monthly' | 'Yearly'

export interface DatedItem {
  startedAt: number
  /** Without one the item counts 1. */
  value?: number
}

const UNITS = { Daily: 'day', Weekly: 'week', Monthly: 'month', Yearly: 'year' } as const

/** Weeks begin on Monday in every language. */
function startOf(period: ZelvoOverviewPeriod, day: Dayjs): Dayjs {
  if (period !== 'Weekly') return day.startOf(UNITS[period])
  return day.subtract((day.day() + 6) % 7, 'day').startOf('day')
}

/** The last complete period runs from the middle to the end, the one before it up to the middle. */
export function periodBounds(period: ZelvoOverviewPeriod, now: number) {
  const back = (count: number) =>
    startOf(period, dayjs(now).subtract(count, UNITS[period])).valueOf()
  return { startPeriod: back(2), middlePeriod: back(1), endPeriod: back(0) - 1 }
}

export type PeriodBounds = ReturnType<typeof periodBounds>

/** Whether the period before the last complete one is older than the `first` workout, and tells nothing. */
export const isBeforeFirst = ({ middlePeriod }: PeriodBounds, first?: DatedItem) =>
  !first || first.startedAt > middlePeriod

/** What lies exactly on a bound belongs to neither side. */
export function splitByPeriod<Item extends DatedItem>(
  items: readonly Item[],
  bounds: PeriodBounds,
) {
  const between = (from: number, to: number) =>
    items.filter(({ startedAt }) => from < startedAt && startedAt < to)
  return {
    current: between(bounds.middlePeriod, bounds.endPeriod),
    prev: between(bounds.startPeriod, bounds.middlePeriod),
  }
}

export function periodSums(items: readonly DatedItem[], bounds: PeriodBounds) {
  const { current, prev } = splitByPeriod(items, bounds)
  // Rounded, or the order of adding could turn two equal sums into an increase.
  const total = (part: DatedItem[]) => Math.round(sum(part, ({ value }) => value ?? 1) * 100) / 100
  return { current: total(current), prev: total(prev) }
}

export function periodTitles(period: ZelvoOverviewPeriod, bounds: PeriodBounds) {
  function nameOf(from: number, to: number) {
    if (period === 'Weekly') {
      // Two whole names have no room in a bar.
      const days = dayjs(from).isSame(to, 'month')
        ? dayjs(from).format('D - ') + dayjs(to).format('D MMMM')
        : `${dayjs(from).format('D MMM')} - ${dayjs(to).format('D MMM')}`
      return i18n.locale === 'en' ? days.toLowerCase() : days
    }
    const format = { Daily: 'D MMMM', Monthly: 'MMMM', Yearly: 'YYYY' }[period]
    return toHeading(dayjs(from).format(format))
  }
  return {
    currTitle: nameOf(bounds.middlePeriod, bounds.endPeriod),
    prevTitle: nameOf(bounds.startPeriod, bounds.middlePeriod - 1),
  }
}

export function describeChange(
  subject: string,
  period: ZelvoOverviewPeriod,
  { current, prev }: { current: number; prev: number },
) {
  const direction = current > prev ? 'incerased' : 'decreased'
  return i18n.t('analytics.sum_unit_period_dif', {
    // A German noun keeps its capital.
    unit: i18n.locale === 'de' ? subject : subject.toLowerCase(),
    period: i18n.t(`overview.sections.${period}`),
    diff: i18n.t(`overview.sections.${current === prev ? 'the_same' : direction}`),
  })
}
