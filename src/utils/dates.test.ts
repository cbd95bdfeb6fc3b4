/*
 * Checks the calendar arithmetic where months and years end.
 */
import { expect, it } from 'vitest'
import { addDays, addMonths, getDateWithoutTime, getFirstDayOfMonth } from './dates'

// Months count from 0, so `new Date(2026, 0, 31)` is 31 January. Both sides are built in local
// time, which keeps the table independent of the zone it runs in.
it.each([
  {
    name: 'a month after the last of January is the last of February',
    got: addMonths(new Date(2026, 0, 31, 18, 5), 1),
    want: new Date(2026, 1, 28, 18, 5),
  },
  {
    name: 'days back cross the year',
    got: addDays(new Date(2026, 0, 1, 9), -1),
    want: new Date(2025, 11, 31, 9),
  },
  {
    name: 'the month before January is December',
    got: getFirstDayOfMonth(new Date(2026, 0, 31, 18), -1),
    want: new Date(2025, 11, 1),
  },
  {
    name: 'a day begins at its own midnight',
    got: getDateWithoutTime(new Date(2026, 4, 9, 23, 59, 59, 999)),
    want: new Date(2026, 4, 9),
  },
])('$name', ({ got, want }) => {
  expect(got).toEqual(want)
})
