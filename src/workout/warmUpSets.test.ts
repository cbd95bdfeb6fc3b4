/*
 * Checks the goals and the numbering of generated warm-up sets, each goal printed as one line of
 * text.
 */
import { expect, it } from 'vitest'
import { generateWarmUpSets } from './warmUpSets'

// Two sets for 62.5 take 40 and 60 percent, so 25 and 37.5. A negative count gives no sets, and a
// working weight of 0 leaves the goal without a weight.
it.each([
  { count: -1, weight: 100, reps: 10, goals: [] },
  { count: 1, weight: 100, reps: 10, goals: ['8-15 x 40'] },
  { count: 2, weight: 62.5, reps: 11, goals: ['15-20 x 25', '15-20 x 37.5'] },
  {
    count: 4,
    weight: 100,
    reps: undefined,
    goals: ['8-15 x 40', '8-15 x 47', '8-15 x 53', '8-15 x 60'],
  },
  { count: 1, weight: 0, reps: 5, goals: ['8-15 x undefined'] },
])('leads up to $reps x $weight in $count sets', ({ count, weight, reps, goals }) => {
  const sets = generateWarmUpSets(count, weight, reps)
  expect(sets.map(({ goal }) => `${goal?.minReps}-${goal?.maxReps} x ${goal?.weight}`)).toEqual(
    goals,
  )
  expect(sets.map(({ sequence }) => sequence)).toEqual(goals.map((_, index) => index + 1))
})
