/*
 * Checks how readWeightTexts turns typed texts into kilograms and percent, and which texts it
 * refuses. Each case replaces some fields of a form that is valid by itself.
 */
import { expect, it } from 'vitest'
import { readWeightTexts } from './validation'

const nothing = { weight: '80', goal: '', bodyFat: '' }

it.each([
  ['a comma as a point', { weight: '9,5' }, 'KG', { weight: 9.5, goal: 0 }],
  ['a body fat of 0', { goal: '75', bodyFat: '0' }, 'KG', { weight: 80, goal: 75, bodyFat: 0 }],
  [
    'pounds as kilograms, and percent as it is',
    { weight: '180', goal: '165,3', bodyFat: '15,5' },
    'LB',
    { weight: 81.6466, goal: 74.9788, bodyFat: 15.5 },
  ],
] as const)('reads %s', (_, texts, unit, values) => {
  expect(readWeightTexts({ ...nothing, ...texts }, unit)).toEqual(values)
})

it('keeps a goal that was only shown in pounds', () => {
  const texts = { ...nothing, goal: '165.3' }
  // Converting 165.3 lb would give 74.9788, so exactly 75 shows that the opened value came back.
  expect(readWeightTexts(texts, 'LB', { goal: 75 })?.goal).toBe(75)
})

it.each([
  { weight: '9' },
  { weight: '9,' },
  { weight: '00' },
  { weight: '-80' },
  { weight: '8,0,1' },
  { weight: '1e999' },
  { goal: ',' },
  { goal: '-75' },
  { bodyFat: 'lean' },
])('refuses %o', (texts) => {
  // A weight of 9 fails for having a single digit, while 00 has two but is not above 0.
  expect(readWeightTexts({ ...nothing, ...texts }, 'KG')).toBeUndefined()
})
