/*
 * Changes the time zone of the process between choosing a reminder and reading it, to show that
 * the time of day survives each pairing of the listed zones.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { reminderTrigger } from './reminderTimes'
import { timeOfDay, withZone } from './timeOfDay'

afterEach(() => vi.unstubAllEnvs())

const clock = (date: Date | number) => new Date(date).toTimeString().slice(0, 5)

const everywhere = [
  'Pacific/Pago_Pago',
  'America/Los_Angeles',
  'UTC',
  'Europe/Warsaw',
  'Asia/Kathmandu',
  'Pacific/Kiritimati',
]

it.each(everywhere)('reminds everywhere at the time of day that was chosen in %s', (home) => {
  vi.stubEnv('TZ', home)
  const chosen = new Date(2026, 6, 1, 8, 5).getTime()
  // In Kathmandu, 345 minutes ahead of UTC, the milliseconds become 100 + 345 / 15 = 123.
  const date = withZone(chosen)
  // As earlier apps read it, and the backend keeps it.
  expect(clock(Date.parse(new Date(date).toISOString()))).toBe('08:05')
  for (const zone of everywhere) {
    vi.stubEnv('TZ', zone)
    expect(clock(timeOfDay(date))).toBe('08:05')
    const trigger = reminderTrigger({ enabled: true, period: 'DAILY', date })
    // The `in` check narrows the type, and a trigger without `at` fails here as `false`.
    expect('at' in trigger && clock(trigger.at)).toBe('08:05')
  }
})
