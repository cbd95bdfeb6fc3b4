/*
 * Pins down how typed text becomes an entry and how an entry changes its unit, including the
 * rounding on the way there and back.
 */
import { expect, it } from 'vitest'
import { entryOf, inUnit, typedEntry } from './weightEntry'

it.each([
  { typed: '72,', unit: 'KG', text: '72.', kilograms: 72 },
  { typed: '7.2.5', unit: 'KG', text: '7.25', kilograms: 7.25 },
  { typed: '7,2.5 kg', unit: 'KG', text: '7.25', kilograms: 7.25 },
  { typed: '75.125', unit: 'KG', text: '75.125', kilograms: 75.125 },
  { typed: '80', unit: 'LB', text: '80', kilograms: 36.2874 },
  { typed: 'x', unit: 'KG', text: '', kilograms: undefined },
  { typed: ',', unit: 'LB', text: '.', kilograms: undefined },
] as const)('reads "$typed" in $unit', ({ typed, ...entry }) => {
  // toEqual skips undefined properties, so the rows with undefined kilograms match an entry that
  // lacks the key.
  expect(typedEntry(typed, entry.unit)).toEqual(entry)
})

it.each([
  { name: 'the wheels', decimals: 1, pounds: '165.3' },
  { name: 'the field', decimals: 2, pounds: '165.35' },
])('takes 75 kg to pounds and back on $name', ({ decimals, pounds }) => {
  const start = entryOf(75, 'KG', decimals)
  const switched = inUnit(start, 'LB', decimals)
  expect(switched).toEqual({ text: pounds, unit: 'LB', kilograms: 75 })
  // 165.3 lb is about 74.98 kg, which is 75 again at one decimal.
  expect(inUnit(switched, 'KG', decimals)).toEqual(start)
})

it('converts typed pounds as exactly as it shows them', () => {
  // The entry holds 36.2874 kg at first; inUnit converts the text anew at two decimals, so the
  // weight equals what is shown.
  expect(inUnit(typedEntry('80', 'LB'), 'KG', 2)).toMatchObject({ text: '36.29', kilograms: 36.29 })
})

it.each(['', '.'])('leaves "%s" without a weight in the other unit', (typed) => {
  expect(inUnit(typedEntry(typed, 'KG'), 'LB', 2)).toEqual({ text: '', unit: 'LB' })
})
