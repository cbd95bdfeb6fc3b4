/*
 * Checks that sets are described with repetitions before weight; the first case gives no
 * repetitions, so its 5 comes from testSet.
 */
import { expect, it } from 'vitest'
import { testSet } from '#/workout/history/testWorkout'
import { describeSets } from './unitTexts'

it.each([
  { units: ['WEIGHT', 'REPS'], sets: [{ weight: 80 }, { weight: 82.5 }], text: '5x80, 5x82.5' },
  { units: ['TIME'], sets: [{ reps: 60_000 }, { reps: 45_000 }], text: '01:00, 00:45' },
] as const)('describes sets of $units as $text', ({ units, sets, text }) => {
  expect(describeSets({ units: [...units], sets: sets.map(testSet) })).toBe(text)
})
