import dayjs from 'dayjs'
import { DATE_IN_MILIS } from '#/utils/dates'
import { range } from '#/utils/lists'
import type { Range } from './kit/types'

export const CHART_PERIODS = ['1m', '3m', '6m', '1y', 'All'] as const
export type ChartPeriod = (typeof CHART_PERIODS)[number]

export const MONTHS = { '1m': 1, '3m': 3, '6m': 6, '1y': 12 }
const MOST_LABELS = 6

/** What is later than this lies in the period. */
export function periodStart(period: ChartPeriod, now = Date.now()): number {
  return period === 'All' ? -Infinity : now - MONTHS[period] * DATE_IN_MILIS.ONE_MONTH
}

/** Up to six dates, whole days apart, from the start of the range to its end. */
export function periodAxis([from, to]: Range) {
  const days = Math.floor((to - from) / DATE_IN_MILIS.ONE_DAY)
  const step = Math.max(1, Math.ceil(days / (MOST_LABELS - 1)))
  const before = range(Math.floor(days / step)).map((index) =>
    dayjs(from)
      .add(index * step, 'day')
      .valueOf(),
  )
  return { dateTicks: [...before, to], dateFormat: days > 365 ? 'MMM YYYY' : 'D MMM' }
}
