/*
 * Feeds a generated workout through `readPastedWorkout` and expects it back unchanged, then tries
 * texts that are no workout or have one field spoiled, which must give undefined.
 */
import { expect, test } from 'vitest'
import { testState } from '#/workout/state/testState'
import { readPastedWorkout } from './pastedWorkout'

const { workout } = testState('bench -')
const [row] = workout.exercises
/**
 * `JSON.stringify` leaves out a field that is undefined, so a row with `sets: undefined` is pasted
 * without that field.
 */
const withRow = (changed: object) => JSON.stringify({ ...workout, exercises: [changed] })

test('a copied workout comes back as it was', () => {
  expect(readPastedWorkout(JSON.stringify(workout))).toEqual(workout)
})

test.each([
  ['no JSON', '{"name": '],
  ['nothing', 'null'],
  ['a list', '[]'],
  ['some other record', '{"name": "Legs"}'],
  ['a name that cannot be drawn', JSON.stringify({ ...workout, name: {} })],
  ['a row without sets', withRow({ ...row, sets: undefined })],
  ['an unknown unit', withRow({ ...row, units: ['STONES'] })],
  ['a weight that is not a text', withRow({ ...row, sets: [{ ...row?.sets[0], weight: 60 }] })],
])('refuses %s', (_, pasted) => expect(readPastedWorkout(pasted)).toBeUndefined())
