/*
 * Pins down the rounding and clamping of a flung wheel, and the row given to a number that has
 * none.
 */
import { expect, it } from 'vitest'
import { nearestRow, restingRow } from './geometry'

// One row takes 400 points per second: 199 rounds to none, 1000 makes 2.5 and rounds to 3, and
// 9000 stops at the end.
it.each([
  { velocity: 199, row: 10 },
  { velocity: 900, row: 8 },
  { velocity: 1000, row: 7 },
  { velocity: -1000, row: 13 },
  { velocity: 9000, row: 0 },
  { velocity: -9000, row: 19 },
])('released on row 10 at $velocity, a wheel rests on $row', ({ velocity, row }) => {
  expect(restingRow(10, velocity, 20)).toBe(row)
})

it('starts a value that is not on the wheel at the nearest row', () => {
  expect([20, 25, 900].map((value) => nearestRow([0, 15, 30], value))).toEqual([1, 2, 2])
})
