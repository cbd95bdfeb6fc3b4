/*
 * Pins down when a reminder first comes and how it repeats, with the present passed in so that no
 * result hangs on the day of the run.
 */
import { expect, it } from 'vitest'
import { reminderTrigger } from './reminderTimes'

const local = (text: string) => new Date(text).getTime()

it.each([
  ['DAILY', '2026-04-06T07:00', '2026-04-07T08:30', 'daily'],
  ['WEEKLY', '2026-04-06T22:00', '2026-04-13T08:30', 'weekly'],
  ['MONTHLY', '2026-04-06T22:00', '2026-05-06T08:30', 'monthly'],
  ['MONTHLY', '2026-07-31T22:00', '2026-08-28T08:30', 'monthly'],
] as const)('a %s reminder set on %s first comes on %s', (period, now, first, repeat) => {
  // Only 08:30 counts of this date. Its zero milliseconds would mean 100 quarters of an hour west
  // of UTC, which no zone is, so it is read as local time.
  const setting = { enabled: true, period, date: local('2025-01-31T08:30') }
  expect(reminderTrigger(setting, local(now))).toEqual({ at: local(first), repeat })
})
