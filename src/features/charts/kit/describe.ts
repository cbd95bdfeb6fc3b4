/*
 * Puts chart data into words for screen readers. Points become a date and a value, lines become
 * their notable points in order of time, and where nothing is left to tell the "no data" text
 * stands in.
 */
import dayjs from 'dayjs'
import { i18n } from '#/localization/i18n'
import { distinct, max, min, orderBy } from '#/utils/lists'
import { groupDigits, roundTo } from '#/workout/arithmetic/numbers'
import type { ChartPoint, Line } from './types'

/**
 * The locale is read at each call, so digits are grouped in the language of the moment.
 */
export const formatNumber = (value: number) => groupDigits(roundTo(value, 2), i18n.locale)

/**
 * The default also applies to an undefined format, so lines without a formatLabel can pass theirs
 * on as it is.
 */
export function describePoint({ x, y }: ChartPoint, format = formatNumber): string {
  return `${dayjs(x).format('LL')}: ${format(y)}`
}

/** What a screen reader says of bars: those that are there. */
export const describeBars = (bars: readonly ChartPoint[]): string =>
  bars
    .filter(({ y }) => y > 0)
    .map((bar) => describePoint(bar))
    .join('; ') || i18n.t('common.no_data')

/** What a screen reader says: each line's first, lowest, highest and last point. */
export function describeLines(lines: readonly Line[]): string {
  const texts = lines.map(({ title, data, formatLabel }) => {
    // Both extremes by time and by value; an empty line yields undefined ones, which are filtered
    // out.
    const notable = [min, max]
      .flatMap((extreme) => [extreme(data, ({ x }) => x), extreme(data, ({ y }) => y)])
      .filter((point) => point !== undefined)
    // A point that is, say, both first and lowest is named once.
    const course = orderBy(distinct(notable), ({ x }) => x)
      .map((point) => describePoint(point, formatLabel))
      .join('; ')
    return [title, course || i18n.t('common.no_data')].filter(Boolean).join('. ')
  })
  return texts.join('. ') || i18n.t('common.no_data')
}
