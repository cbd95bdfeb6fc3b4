// A reminder's time travels as an instant, which is another time of day in another zone. So its
// milliseconds after the full minute, which no clock shows, tell the zone in which it was chosen.
// Times that earlier apps have set lack it.
import { DATE_IN_MILIS } from '#/utils/dates'

const { ONE_HOUR, ONE_MIN } = DATE_IN_MILIS
const QUARTER = 15 * ONE_MIN

/** One millisecond more stands for a quarter of an hour to the east. */
const UTC = 100

/** How far clocks were ahead of UTC's, in milliseconds. */
function zoneOf(date: number) {
  const ahead = ((date % ONE_MIN) - UTC) * QUARTER
  return ahead >= -12 * ONE_HOUR && ahead <= 14 * ONE_HOUR ? ahead : undefined
}

export const hasZone = (date: number) => zoneOf(date) !== undefined

/** For a time of day that is meant as clocks show it here. */
export function withZone(date: number | Date): number {
  const time = new Date(date)
  return time.setSeconds(0, UTC - (time.getTimezoneOffset() * ONE_MIN) / QUARTER)
}

/** The moment of today when clocks here show the time that was chosen there. */
export function timeOfDay(date: number): Date {
  const zone = zoneOf(date)
  if (zone === undefined) return new Date(date)
  const there = new Date(date + zone)
  return new Date(new Date().setHours(there.getUTCHours(), there.getUTCMinutes(), 0, 0))
}
