import { expect, it } from 'vitest'
import { testSet, testWorkout } from '#/workout/history/testWorkout'
import { countRecords, describeSets } from './figures'

it('counts every record of every set', () => {
  const workout = testWorkout({ id: 'legs', records: ['squat', 'lunge'] })
  const all = { isRepMaxBest: true, isVolumeBest: true, isWeightBest: true, isRepsBest: true }
  workout.workoutExercises[0]!.sets = [testSet(all), testSet({})]
  expect(countRecords(workout)).toBe(5)
})

it('puts the repetitions first in every set', () => {
  const sets = [80, 82.5, 85].map((weight) => testSet({ weight }))
  expect(describeSets({ units: ['WEIGHT', 'REPS'], sets })).toBe('5x80, 5x82.5, 5x85')
})
