/*
 * Checks the value curvePoints gives for a single workout, by curve, unit and kind of exercise.
 */
import { expect, it } from 'vitest'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { testExercise } from '#/workout/exercises/testExercise'
import { testSet } from '#/workout/history/testWorkout'
import { curvePoints } from './curves'

/**
 * The 80 is the body weight in kg. The dip takes 70 percent of it, so 10 kg added for 10 reps
 * makes (56 + 10) * 10 = 660.
 */
const calculator = createCalculator(
  {
    bench: testExercise({}),
    dip: testExercise({ weightInvolvementPercent: 70 }),
    assisted: testExercise({ weightType: 'ASSISTED_WEIGHT' }),
  },
  80,
)
/**
 * Heavier than the working sets below, so it shows where warm-ups count: it wins the rep max with
 * 120, yet leaves the best weight at 102.25.
 */
const warmUp = testSet({ type: 'WARM_UP', weight: 120, reps: 1 })
const single = (weight: number) => testSet({ weight, reps: 1 })

// Assisted weights count as negative, so the best of 60 and 30 is -30. An exercise the calculator
// doesn't know has no volume, but its reps still add up.
it.each([
  ['best_weight', 'KG', 'bench', [warmUp, single(102.25)], 102.3],
  ['best_weight', 'LB', 'bench', [warmUp, single(102.25)], 225],
  ['best_weight', 'KG', 'dip', [single(10)], 10],
  ['best_weight', 'KG', 'assisted', [single(60), single(30)], -30],
  ['highest_time', 'KG', 'bench', [warmUp], 0],
  ['one_reps_max', 'KG', 'bench', [warmUp, single(100)], 120],
  ['one_reps_max', 'KG', 'bench', [], 0],
  ['total_volume', 'KG', 'dip', [testSet({ weight: 10, reps: 10 })], 660],
  // Set by set: the sum of 4 kg would be 9 lb.
  ['total_volume', 'LB', 'bench', [single(2), single(2)], 8],
  ['total_volume', 'KG', 'unknown', [single(100)], 0],
  ['total_reps', 'KG', 'unknown', [warmUp, single(100)], 2],
] as const)('%s in %s of %s, case %#', (curve, unit, exerciseId, sets, y) => {
  const entries = [{ startedAt: 7, exercises: [{ exerciseId, sets }] }]
  expect(curvePoints(curve, entries, { calculator, unit })).toEqual([{ x: 7, y }])
})
