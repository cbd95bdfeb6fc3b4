/*
 * Checks conversions between the three intensity scales, which all pass through RPE, and the
 * weights that the RPE chart derives from one known set. Both rest on the same percentage series.
 */
import { expect, it } from 'vitest'
import { convertIntensity } from './intensityScales'
import { calculateWeightRPE, computeRPEChart } from './rpeChart'

// Without repetitions a percentage is that of a single. 97.8 is exactly the value of RPE 9.5, so
// 97.9 already reaches 10; 85 belongs to the place after RPE 6 and gives null. Equal scales return
// the value unchecked, as with 7.
it.each([
  ['RPE', 7.5, 'RIR', 2.5],
  ['RIR', 0, 'RPE', 10],
  ['RIR', 0, 'ONE_RM', 100],
  ['RPE', 6, 'ONE_RM', 86.3],
  ['RPE', 5.5, 'ONE_RM', null],
  ['ONE_RM', 100, 'RIR', 0],
  ['ONE_RM', 97.8, 'RPE', 9.5],
  ['ONE_RM', 97.9, 'RPE', 10],
  ['ONE_RM', 85.1, 'RPE', 6],
  ['ONE_RM', 85, 'RPE', null],
  ['ONE_RM', 100.1, 'RPE', null],
  ['RIR', 7, 'RIR', 7],
  ['RIR', null, 'RPE', null],
  ['RPE', 8, undefined, null],
] as const)('converts %s %j to %s %j', (from, value, to, converted) => {
  expect(convertIntensity({ from, to, value })).toBe(converted)
})

// Twelve repetitions start at place 22, so 57.4 at place 30 is RPE 6, the last one.
it.each([
  ['ONE_RM', 57.4, 12, 'RPE', 6],
  ['ONE_RM', 56, 12, 'RPE', null],
  ['ONE_RM', 95.5, 10, 'RIR', null],
  ['RIR', 1, 13, 'ONE_RM', null],
] as const)('converts %s %j for %j repetitions to %s %j', (from, value, reps, to, converted) => {
  expect(convertIntensity({ from, to, value, reps })).toBe(converted)
})

const known = { weight: '100', reps: 5, rpe: 8 }

it('charts the weights for a number of repetitions', () => {
  const chart = computeRPEChart({ ...known, targetReps: 3, minIncrement: 2.5 })
  expect(chart.map(({ value }) => value)).toEqual([
    112.5, 112.5, 110, 107.5, 107.5, 105, 102.5, 102.5, 100,
  ])
  // Five repetitions at RPE 8 are 81.1 percent, so 100 / 81.1 * 89.2 is about 109.99, which rounds
  // to 110.
  expect(chart[2]).toEqual({ rpe: 9, percent1rm: 89.2, value: 110 })
})

it.each([
  { name: 'too many repetitions', change: { reps: 13 } },
  { name: 'an RPE off the scale', change: { rpe: 8.2 } },
  { name: 'no weight', change: { weight: '' } },
  { name: 'a target beyond the table', change: { targetReps: 13 } },
])('knows no weight for $name', ({ change }) => {
  const set = { ...known, targetReps: 8, minIncrement: 1, ...change }
  expect(computeRPEChart(set)).toEqual([])
  expect(calculateWeightRPE({ ...set, targetRPE: 9 })).toBeNull()
})

it('suggests the weight for one target', () => {
  expect(calculateWeightRPE({ ...known, targetReps: '8', targetRPE: 9, minIncrement: 0.5 })).toBe(
    94,
  )
})
