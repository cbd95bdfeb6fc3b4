/*
 * Covers the lifetime figures for an empty history, for sets without repetitions, for exercises
 * that carry body weight, and for averages in both units.
 */
import { expect, it } from 'vitest'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { calcRepMax } from '#/workout/arithmetic/repMax'
import { units } from '#/workout/arithmetic/units'
import { testExercise } from '#/workout/exercises/testExercise'
import { testWorkout } from '#/workout/history/testWorkout'
import { trainingFigures, weightFigures } from './lifetime'

const exercises = {
  squat: testExercise({}),
  plank: testExercise({ units: ['TIME'] }),
  dip: testExercise({ weightInvolvementPercent: 100 }),
}
/**
 * The body weighs 80 kg in all of these tests.
 */
const figuresOf = trainingFigures({ ...createCalculator(exercises, 80), exercises, bodyWeight: 80 })

it('is 0 throughout without workouts and weights', () => {
  // The set merges equal values, so a single NaN or -Infinity among the figures would show up
  // beside the 0.
  expect(new Set(Object.values({ ...figuresOf([]), ...weightFigures([]) }))).toEqual(new Set([0]))
})

it('counts a timed set as a set without repetitions or volume', () => {
  // Two rows with one set each make 1 set per exercise. The plank adds a set but no repetitions,
  // hence 5 / 2 = 2.5.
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
  // The dip lifts the full 80 kg of the body on top of 100 kg: 180 × 5 = 900, ahead of the 500 of
  // a squat.
  expect(figuresOf(history)).toMatchObject({ bestRepMax: calcRepMax(180, 5), bestVolume: 900 })
})

it.each([
  { unit: 'KG', weights: [73.5, 73.9], shown: ['73.5 kg', '73.7 kg', '73.9 kg'] },
  { unit: 'LB', weights: [162, 163].map(units.lbToKg), shown: ['162 lb', '162.5 lb', '163 lb'] },
] as const)('averages weights as exactly as they were entered in $unit', (entered) => {
  const { unit, weights, shown } = entered
  const { min, average, max } = weightFigures(weights.map((weight) => ({ weight })))
  expect([min, average, max].map((kg) => units.printUnits(unit, kg))).toEqual(shown)
})
