/*
 * Checks which values a wheel offers between two bounds, which date a turn gives, and how parts
 * that were chosen too early are held until they fit.
 */
import { expect, it } from 'vitest'
import {
  type DateParts,
  type DateUnit,
  hold,
  turnDate,
  unitsInOrder,
  valuesOf,
} from './dateColumns'

/**
 * A text with a time but no zone is read as local time, as are the parts that the wheels turn.
 */
const at = (text: string) => new Date(text)
const bounds = { minimumDate: at('2023-11-20T18:30'), maximumDate: at('2025-03-10T08:15') }

// Months count from 0, so 10 and 11 are November and December.
it.each<[DateUnit, string, number, number]>([
  ['year', '2024-06-01T12:00', 2023, 2025],
  ['month', '2023-12-01T12:00', 10, 11],
  ['month', '2025-01-31T12:00', 0, 2],
  ['date', '2024-02-01T12:00', 1, 29],
  ['date', '2023-11-25T06:00', 20, 30],
  ['date', '2025-03-01T23:00', 1, 10],
  ['hour', '2025-03-10T07:45', 0, 8],
  ['minute', '2023-11-20T18:45', 30, 59],
])('the %s wheel at %s offers %i to %i', (unit, date, first, last) => {
  const values = valuesOf(unit, at(date), bounds)
  expect([values[0], values.at(-1)]).toEqual([first, last])
})

it.each<[string, string, DateUnit, number, string]>([
  ['a shorter month', '2024-01-31T12:00', 'month', 1, '2024-02-29T12:00'],
  ['a year without the leap day', '2024-02-29T12:00', 'year', 2025, '2025-02-28T12:00'],
  ['beyond the latest date', '2024-06-01T12:00', 'year', 2025, '2025-03-10T08:15'],
  ['before the earliest date', '2024-06-01T12:00', 'year', 2023, '2023-11-20T18:30'],
])('turning to %s gives the nearest date', (_, date, unit, value, expected) => {
  // A date beyond a bound takes the time of that bound too: 08:15 instead of noon.
  expect(turnDate(at(date), unit, value, bounds)).toEqual(at(expected))
})

it.each<[string, string, DateParts, string]>([
  ['a day for a longer month', '2024-02-10', { date: 30, month: 10 }, '2024-11-30'],
  ['a day after the latest', '2025-03-10', { date: 30, month: 0 }, '2025-01-30'],
  ['a month for its year', '2025-03-10', { date: 30, month: 10, year: 2024 }, '2024-11-30'],
  ['a leap day', '2025-01-10', { date: 29, month: 1, year: 2024 }, '2024-02-29'],
])('holds %s', (_, start, turns, expected) => {
  let date = at(`${start}T07:00`)
  let held: DateParts = {}
  // The entries keep the order in which a row writes them, so here the day is turned before the
  // month and the year.
  for (const [unit, value] of Object.entries(turns) as [DateUnit, number][]) {
    date = turnDate(date, unit, value, bounds, held)
    // In the first row 10 February becomes the 29th while 30 is held; turning to month 10 then
    // gives 30 November.
    held = hold(held, unit, value, date)
  }
  expect(date).toEqual(at(`${expected}T07:00`))
})

it('orders the wheels as the language writes dates', () => {
  expect(unitsInOrder('YYYY/MM/DD')).toEqual(['year', 'month', 'date'])
})
