import { expect, it } from 'vitest'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { calcRepMax } from '#/workout/arithmetic/repMax'
import { testExercise } from '#/workout/exercises/testExercise'
import { testWorkout } from '#/workout/history/testWorkout'
import { trainingFigures, weightFigures } from './lifetime'

const exercises = {
  squat: testExercise({}),
  plank: testExercise({ units: ['TIME'] }),
  dip: testExercise({ weightInvolvementPercent: 100 }),
}
const figuresOf = trainingFigures({ ...createCalculator(exercises, 80), exercises, bodyWeight: 80 })

it('is 0 throughout without workouts and weights', () => {
  expect(new Set(Object.values({ ...figuresOf([]), ...weightFigures([]) }))).toEqual(new Set([0]))
})

it('counts a timed set as a set without repetitions or volume', () => {
  expect(figuresOf([testWorkout({ id: 'a', records: ['squat', 'plank'] })])).toMatchObject({
    volume: 500,
    bestVolume: 500,
    reps: 5,
    setsPerExercise: 1,
    repsPerSet: 2.5,
  })
})

it('finds the best one-rep max where the body adds to the weight', () => {
  const history = [testWorkout({ id: 'a', records: ['squat', 'dip', 'squat'] })]
  expect(figuresOf(history)).toMatchObject({ bestRepMax: calcRepMax(180, 5), bestVolume: 900 })
})

it('rounds the average weight down', () => {
  const figures = weightFigures([{ weight: 73.5 }, { weight: 73.9 }])
  expect(figures).toEqual({ average: 73, max: 73.9, min: 73.5 })
})
