import { clamp } from './clamp'
import { DATE_IN_MILIS } from './dates'

const { ONE_DAY, ONE_HOUR, ONE_MIN } = DATE_IN_MILIS

// A birthday travels as the midnight with which it began where it was entered. The first midnight of
// a day is that of New Zealand's summer, 13 hours before UTC's, and the last is Hawaii's.
const FIRST = -13 * ONE_HOUR
const LAST = 10 * ONE_HOUR

/** In the few zones beyond these two, the nearest midnight that can't be taken for another day's. */
export function writeBirthday(day: Date): Date {
  const date = [day.getFullYear(), day.getMonth(), day.getDate()] as const
  const utc = Date.UTC(...date)
  return new Date(clamp(new Date(...date).getTime(), utc + FIRST, utc + LAST))
}

/** The midnight with which the birthday begins here. */
export function readBirthday(written: Date | string): Date {
  const date = new Date(written)
  // Coaches' apps used to add the time at which they wrote: the day is that of the coach's zone.
  if (date.getTime() % (15 * ONE_MIN) !== 0) return date
  const day = new Date(startOfDay(date))
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate())
}

/** In UTC, whatever zone the day was entered in. */
const startOfDay = (written: Date) => Math.floor((written.getTime() - FIRST) / ONE_DAY) * ONE_DAY

const proposed = [2000, 0, 1] as const

/** What the wheels show until they are turned. */
export const proposedBirthday = () => new Date(...proposed)

/** Whoever passes the question without touching it has "answered" this. */
export const isProposedBirthday = (written: string) =>
  startOfDay(new Date(written)) === Date.UTC(...proposed)
