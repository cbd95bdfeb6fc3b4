/*
 * Checks the estimate with its rounding, and that empty, unreadable or overflowing input gives 0
 * instead of NaN or Infinity.
 */
import { expect, it } from 'vitest'
import { percentagesOf } from './percentages'

it.each([
  ['100', '5', 'average', [116, 110.2, 11.6]],
  ['100', '10', 'average', [131, 124.5, 13.1]],
  ['80,5', '1', 'eplonerm', [83.2, 79, 8.3]],
  ['', '', 'average', [0, 0, 0]],
  ['.', '5', 'eplonerm', [0, 0, 0]],
  ['100', '38', 'lanonerm', [0, 0, 0]],
  ['1e999', '5', 'eplonerm', [0, 0, 0]],
] as const)('"%s" × "%s" by %s gives %j at 100, 95 and 10 percent', (weight, reps, key, shares) => {
  // The last row is the 10 percent one, because the percentages run downwards.
  const rows = percentagesOf({ weight, reps }, key)
  expect([rows[0], rows[1], rows.at(-1)].map((row) => row?.weight)).toEqual(shares)
})
