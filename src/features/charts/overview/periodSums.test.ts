/*
 * Checks period bounds, titles and sums in a time zone with daylight saving, where weeks can
 * differ in length.
 */
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { periodBounds, periodSums, periodTitles } from './periodSums'

// Set before the cases run, as the local times in them are read in this zone.
beforeAll(() => vi.stubEnv('TZ', 'America/Los_Angeles'))
afterAll(() => vi.unstubAllEnvs())

/**
 * A date and time without an offset is read as local time.
 */
const at = (local: string) => new Date(local).getTime()

it.each([
  ['Weekly', '2025-03-05T12:00', '24 feb - 2 mar', '17 - 23 february'],
  ['Weekly', '2025-03-09T23:00', '24 feb - 2 mar', '17 - 23 february'],
  // The week before was an hour short.
  ['Weekly', '2025-03-10T00:30', '3 - 9 march', '24 feb - 2 mar'],
  ['Monthly', '2025-03-31T23:00', 'February', 'January'],
  ['Yearly', '2025-01-01T00:00', '2024', '2023'],
] as const)('%s on %s compares %s with %s', (period, now, currTitle, prevTitle) => {
  expect(periodTitles(period, periodBounds(period, at(now)))).toEqual({ currTitle, prevTitle })
})

it('counts an item without a value once, one of 0 not at all, and none on a bound', () => {
  // This is the middle bound: the item a millisecond earlier falls into the previous week and
  // counts 1, the one of 100 is dropped, and 5 + 0 remain for the current week.
  const monday = at('2025-02-24T00:00')
  const items = [
    { startedAt: monday - 1 },
    { startedAt: monday, value: 100 },
    { startedAt: monday + 1, value: 5 },
    { startedAt: monday + 2, value: 0 },
  ]
  const bounds = periodBounds('Weekly', at('2025-03-05T12:00'))
  expect(periodSums(items, bounds)).toEqual({ current: 5, prev: 1 })
})
