/*
 * Feeds key strokes one by one through `asChoice` and checks which effort or bands end up chosen.
 */
import { expect, it } from 'vitest'
import type { PlainKey, WorkoutKeyboardParams } from '../types'
import { asChoice } from './choices'

/**
 * `<` stands for Backspace. Each result is merged into `params`, so the next key sees the choice
 * so far; a key that chooses nothing leaves it alone.
 */
function typed(start: WorkoutKeyboardParams, keys: string) {
  return [...keys].reduce((params, key) => {
    const press = { key: (key === '<' ? 'Backspace' : key) as PlainKey }
    return Object.assign(params, asChoice(press, params, [60, 50, 40, 30, 20, 10]))
  }, start)
}

it.each([
  { type: 'rpe', keys: '8.5', rpe: 8.5 },
  { type: 'rpe', keys: '10', rpe: 10 },
  { type: 'rpe', keys: '3.', rpe: undefined },
  { type: 'rir', keys: '1', rpe: 9 },
  { type: 'rir', keys: '0.5', rpe: 9.5 },
  { type: 'rir', keys: '2<', rpe: null },
] as const)('typing $keys on the scale $type chooses RPE $rpe', ({ type, keys, rpe }) => {
  expect(typed({ keyboardType: 'rpe', type }, keys).rpe).toBe(rpe)
})

// In 3190, 3 picks 40 and 1 picks 60, while 9 and 0 point outside the six weights.
it.each([
  { keys: '3190', bands: [40, 60] },
  { keys: '121', bands: [50] },
  { keys: '12<', bands: [60] },
  { keys: '123456', bands: [60, 50, 40, 30, 20] },
])('typing $keys chooses the bands $bands', ({ keys, bands }) => {
  expect(typed({ keyboardType: 'band' }, keys).bands).toEqual(bands)
})
