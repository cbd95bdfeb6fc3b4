import dayjs from 'dayjs'

const ONE_SEC = 1000
const ONE_MIN = 60 * ONE_SEC
const ONE_HOUR = 60 * ONE_MIN
const ONE_DAY = 24 * ONE_HOUR

/** Periods of charts, in milliseconds: a month has 30 days and a year twelve such months. */
export const DATE_IN_MILIS = {
  ONE_YEAR: 360 * ONE_DAY,
  ONE_MONTH: 30 * ONE_DAY,
  ONE_WEEK: 7 * ONE_DAY,
  ONE_DAY,
  ONE_HOUR,
  ONE_MIN,
  ONE_SEC,
} as const

/** The same time of day, also across a change of the clocks. */
export function addDays(date: Date, count: number): Date {
  return dayjs(date).add(count, 'day').toDate()
}

/** The same day of the month, or the month's last day where that is missing. */
export function addMonths(date: Date, count: number): Date {
  return dayjs(date).add(count, 'month').toDate()
}

export function addMinutes(date: Date, count: number): Date {
  return new Date(date.getTime() + count * ONE_MIN)
}

/** @public */
export function addSeconds(date: Date, count: number): Date {
  return new Date(date.getTime() + count * ONE_SEC)
}

/** Midnight at the start of the month that lies `offset` months from the date's own. */
export function getFirstDayOfMonth(date: Date, offset = 0): Date {
  return dayjs(date).startOf('month').add(offset, 'month').toDate()
}

export function getDateWithoutTime(date: Date): Date {
  return dayjs(date).startOf('day').toDate()
}
