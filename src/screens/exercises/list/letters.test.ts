/*
 * Feeds lettersFor single-character titles from Latin, Polish and mostly Cyrillic lists and checks
 * the column's order.
 */
import { expect, it } from 'vitest'
import { lettersFor } from './letters'

it.each([
  ['BS3', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'],
  ['SŚŻ', 'ABCDEFGHIJKLMNOPQRSŚTUVWXYZŻ'],
  ['ЖПТT', 'ЖПТT'],
])('offers for the sections %s the letters %s', (titles, letters) => {
  expect(lettersFor([...titles]).join('')).toBe(letters)
})
