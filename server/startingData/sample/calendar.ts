export const minute = 60_000

/** Half a year. */
export const weekCount = 26

interface Slot {
  week: number
  /** From 0 to 6. */
  day: number
  hour: number
}

/** Weeks count from 0, and the last day of the last one was yesterday. */
export function timeOf(now: number, { week, day, hour }: Slot): number {
  const time = new Date(now)
  time.setDate(time.getDate() - (weekCount - week) * 7 + day)
  return time.setHours(hour, 0, 0, 0)
}
