/*
 * Checks which muscle shares make a candidate count as similar to one source exercise.
 */
import { expect, it } from 'vitest'
import { testExercise } from '#/workout/exercises/testExercise'
import { findSimilarExercises } from './findSimilarExercises'

const source = testExercise({ exerciseMuscles: { CHEST_MIDDLE: 60, TRICEPS_LONG_HEAD: 40 } })

// Against 60 and 40, shares of 50 and 35 are off by 17% and 12.5%, but 30 for 40 by 25%. A share
// of 0 counts as missing, and the extra ABS_UPPER is ignored.
it.each([
  ['shares within a fifth', { CHEST_MIDDLE: 50, TRICEPS_LONG_HEAD: 35, ABS_UPPER: 90 }, true],
  ['a share off by a quarter', { CHEST_MIDDLE: 60, TRICEPS_LONG_HEAD: 30 }, false],
  ['one missing muscle', { CHEST_MIDDLE: 55 }, true],
  ['two missing muscles', { CHEST_MIDDLE: 0 }, false],
])('judges an exercise with %s', (_, exerciseMuscles, isSimilar) => {
  const found = findSimilarExercises([testExercise({ exerciseMuscles })], source)
  expect(found.length > 0).toBe(isSimilar)
})
