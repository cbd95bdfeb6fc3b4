/*
 * Checks that a birthday stays the same calendar day wherever it is entered and read. The tests
 * move the process between time zones by setting `TZ`.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { readBirthday, writeBirthday } from './birthdays'

// Otherwise the last zone of one test would still hold in the next.
afterEach(() => vi.unstubAllEnvs())

/**
 * Pago Pago's midnight comes 11 hours after UTC's, past the limit in `writeBirthday`, so it is
 * written as 10 hours.
 */
const everywhere = [
  'Pacific/Pago_Pago',
  'Pacific/Honolulu',
  'America/Los_Angeles',
  'UTC',
  'Europe/Warsaw',
  'Pacific/Auckland',
  'Pacific/Kiritimati',
]

const dayOf = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-')

it.each(everywhere)('is the same day everywhere when it was entered in %s', (home) => {
  for (const [month, day] of [
    [0, 1],
    [6, 31],
  ] as const) {
    // Node takes up a changed `TZ` at once, so the local dates made from here on are in `home`.
    vi.stubEnv('TZ', home)
    const entered = new Date(1994, month, day, 15, 20, 11)
    const written = writeBirthday(entered).toISOString()
    const read = everywhere.map((zone) => {
      vi.stubEnv('TZ', zone)
      return dayOf(readBirthday(written))
    })
    // The set shrinks to a single day only if all zones agree.
    expect(new Set(read)).toEqual(new Set([`1994-${month + 1}-${day}`]))
  }
})

it('reads what earlier apps have stored: midnights anywhere, and times of the coach', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles')
  // A midnight one hour east of UTC, UTC's own midnight, and a time with odd minutes, which is
  // read as it stands: 22:20 on 1 January in Los Angeles.
  const days = ['1999-12-31T23:00:00.000Z', '2000-01-01T00:00:00.000Z', '2000-01-02T06:20:11.123Z']
  expect(days.map((day) => dayOf(readBirthday(day)))).toEqual(['2000-1-1', '2000-1-1', '2000-1-1'])
})
