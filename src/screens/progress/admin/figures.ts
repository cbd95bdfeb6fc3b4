import dayjs from 'dayjs'
import type { AnalyticsDay } from '#/state/admin/adminAnalytics'
import { orderBy, orderByDescending, sum, sumObj } from '#/utils/lists'

const REGIONAL_INDICATORS = 127397

/** The backend counts days in UTC. This is the same date where the reader is. */
export const dateOf = ({ dayDate }: AnalyticsDay) => dayjs(dayDate.slice(0, 10))

export function getFlagEmoji(countryCode: string): string {
  return countryCode
    .toUpperCase()
    .replace(/[A-Z]/g, (letter) => String.fromCodePoint(REGIONAL_INDICATORS + letter.charCodeAt(0)))
}

/** The largest first, and equal ones by their code. */
export function getInstallsByCountries(days: readonly AnalyticsDay[]) {
  const totals = Object.entries(sumObj(days.map(({ countries }) => countries ?? {})))
  return orderByDescending(
    orderBy(totals, ([code]) => code),
    ([, count]) => count,
  )
}

export function countryTable({ countriesOSType }: AnalyticsDay) {
  const lines = Object.entries(countriesOSType ?? {}).map(([code, counts]) => ({
    code,
    total: sum(Object.values(counts)),
    ios: counts.IOS ?? 0,
    android: counts.Android ?? 0,
  }))
  return orderByDescending(lines, ({ total }) => total)
}

/** Shares are percent, rounded down to one decimal. */
export function deviceShares(
  days: readonly Pick<AnalyticsDay, 'installsIOS' | 'installsAndroid'>[],
) {
  const ios = sum(days, ({ installsIOS }) => installsIOS)
  const android = sum(days, ({ installsAndroid }) => installsAndroid)
  const withShare = (total: number) => ({
    total,
    share: total === 0 ? 0 : Math.floor((total * 1000) / (ios + android)) / 10,
  })
  return { ios: withShare(ios), android: withShare(android) }
}

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** For figures by the day of the week. Other keys come first. @public */
export function orderByWeekDate<Figure>(figures: Record<string, Figure>): Record<string, Figure> {
  return Object.fromEntries(orderBy(Object.entries(figures), ([day]) => WEEKDAYS.indexOf(day)))
}
