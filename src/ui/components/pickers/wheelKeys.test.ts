/*
 * Checks what typed text finds on a wheel that offers October to December, while all six months
 * can be typed.
 */
import { expect, it } from 'vitest'
import { findTyped } from './wheelKeys'

const months = ['January', 'February', 'March', 'October', 'November', 'December']
const numbers = [1, 2, 3, 10, 11, 12]
const all = months.map((label, index) => ({
  value: label,
  label,
  digits: String(numbers[index]),
}))

// "02" loses its zero and so meets February's "2".
it.each([
  ['1', 'January'],
  ['11', 'November'],
  ['02', 'February'],
  ['nov', 'November'],
  ['d', 'December'],
  ['0', undefined],
  ['13', undefined],
])('takes "%s" for %s', (typed, value) => {
  expect(findTyped(typed, all.slice(3), all)?.value).toBe(value)
})
