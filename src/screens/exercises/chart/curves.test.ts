/*
 * Checks which curves are shown for an exercise's units and a stored choice.
 */
import { expect, it } from 'vitest'
import type { SetUnit } from '#/api'
import { testExercise } from '#/workout/exercises/testExercise'
import { curvesOf } from './curves'

type Curves = Parameters<typeof curvesOf>[1]

// With only total_reps stored, a timed exercise shows nothing: a stored choice is filtered, and
// the defaults do not fill in for it.
it.each<[SetUnit[], Curves, Curves]>([
  [['WEIGHT', 'REPS'], undefined, ['one_reps_max', 'total_volume', 'total_reps']],
  [['WEIGHT', 'TIME'], undefined, ['best_weight', 'highest_time']],
  [['TIME'], ['total_reps'], []],
  [
    ['BAND', 'REPS'],
    ['best_weight', 'highest_time', 'total_reps'],
    ['best_weight', 'total_reps'],
  ],
])('%j with the stored choice %j shows %j', (units, stored, visible) => {
  expect(curvesOf(testExercise({ units }), stored).visible).toEqual(visible)
})
