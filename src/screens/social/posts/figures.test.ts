/*
 * Checks that countRecords adds up flags across sets and exercises: one set with all four flags,
 * and one more from elsewhere.
 */
import { expect, it } from 'vitest'
import { testSet, testWorkout } from '#/workout/history/testWorkout'
import { countRecords } from './figures'

it('counts every record of every set', () => {
  const workout = testWorkout({ id: 'legs', records: ['squat', 'lunge'] })
  const all = { isRepMaxBest: true, isVolumeBest: true, isWeightBest: true, isRepsBest: true }
  workout.workoutExercises[0]!.sets = [testSet(all), testSet({})]
  expect(countRecords(workout)).toBe(5)
})
