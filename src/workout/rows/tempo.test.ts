/*
 * Checks which typed tempos are completed to four characters and which are stored as null.
 */
import { expect, it } from 'vitest'
import { normalizeTempo } from './tempo'

it.each([
  ['31X1', '31X1'],
  ['310', '3100'],
  ['31', '31X0'],
  ['3', null],
  ['31X10', null],
  ['', null],
  [null, null],
])('stores the tempo %j as %j', (typed, stored) => {
  expect(normalizeTempo(typed)).toBe(stored)
})
