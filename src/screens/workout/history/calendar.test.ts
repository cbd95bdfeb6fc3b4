/*
 * Checks the date arithmetic behind the calendar: how far back it reaches, how many months that
 * makes, and which days fill the weeks of a month in different languages.
 */
import dayjs from 'dayjs'
import { expect, it } from 'vitest'
import { loadDateLocale } from '#/localization/dateLocales'
import { testWorkout } from '#/workout/history/testWorkout'
import { dayKey, earliestDay, monthsBetween, weeksOf } from './calendar'

const now = dayjs('2026-03-15T12:00')

// The oldest workout, of 20 November, lies before 15 February, so the calendar begins a month
// earlier, on 20 October, and October to March makes 6 months. A workout of 1 March is too recent
// to move the start.
it.each([
  { name: 'no workout', days: [], earliest: '2026-02-15', months: 2 },
  { name: 'recent ones', days: ['2026-03-01'], earliest: '2026-02-15', months: 2 },
  {
    name: 'older ones',
    days: ['2026-03-01', '2026-01-10', '2025-11-20'],
    earliest: '2025-10-20',
    months: 6,
  },
])('begins on $earliest with $name', ({ days, earliest, months }) => {
  const history = days.map((id) => testWorkout({ id, startedAt: dayjs(id).valueOf() }))
  const first = earliestDay(history, now)
  expect(dayKey(first)).toBe(earliest)
  expect(monthsBetween(first, now)).toHaveLength(months)
})

// 1 March 2026 is a Sunday. With weeks from Monday, 6 days come before it, and 6 + 31 = 37 is
// rounded up to 42 days; with weeks from Saturday, 1 + 31 = 32 becomes 35. February 2027 begins on
// a Monday and fills exactly 4 weeks.
it.each([
  { language: 'en', month: '2026-03-01', from: '2026-02-23', to: '2026-04-05' },
  { language: 'ar', month: '2026-03-01', from: '2026-02-28', to: '2026-04-03' },
  { language: 'de', month: '2027-02-01', from: '2027-02-01', to: '2027-02-28' },
] as const)('fills the weeks of $month in $language', async ({ language, month, from, to }) => {
  const days = weeksOf(dayjs(month).locale(await loadDateLocale(language))).flat()
  expect([days[0]!, days.at(-1)!].map(dayKey)).toEqual([from, to])
})
