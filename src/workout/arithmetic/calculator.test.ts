/*
 * Checks the calculator's sums, comparisons and ranking with small made-up exercises. Most cases
 * use a barbell press without a body weight, so a set's volume is simply weight times repetitions.
 */
import { expect, it } from 'vitest'
import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { testSet } from '../history/testWorkout'
import { bestSet } from './bestSet'
import { createCalculator } from './calculator'
import { units } from './units'

const press = { id: 'press', units: ['WEIGHT', 'REPS'], weightType: 'BARBELL' } as ExerciseDto
const calculator = createCalculator({ press }, undefined)

/**
 * With 10 repetitions throughout, a weight of 115 stands for a volume of 1150.
 */
const workout = (weight: number, exerciseId = 'press') =>
  ({ workoutExercises: [{ exerciseId, sets: [{ weight, reps: 10 }] }] }) as WorkoutDto

// Percentages are rounded down: 310 against 300 is 103.3, so 3. A previous volume of 0 gives 100
// by rule, even where the current one is 0 too.
it.each([
  { name: 'more', previous: workout(100), current: workout(115), percentDiff: 15 },
  { name: 'less', previous: workout(100), current: workout(95), percentDiff: -5 },
  { name: 'a part', previous: workout(30), current: workout(31), percentDiff: 3 },
  { name: 'none before', previous: workout(9, 'gone'), current: workout(0), percentDiff: 100 },
])('compares workouts with $name volume', ({ previous, current, percentDiff }) => {
  expect(calculator.calculateWorkoutDiff(previous, current).percentDiff).toBe(percentDiff)
})

it('adds up typed sets in whole kilograms, and nothing for an unknown exercise', () => {
  // The first set gives 500 and the second 12.5 × 9 = 112.5, which is rounded to 113 before
  // adding, hence 613. The set without repetitions adds nothing.
  const sets = [{ weight: '100', reps: '5' }, { weight: '12,5', reps: '9' }, { reps: null }]
  expect(calculator.calculateVolume(sets, 'press')).toBe(613)
  expect(calculator.calculateReps(sets, 'press')).toBe(14)
  expect(calculator.calculateVolume(sets, 'gone')).toBe(0)
  expect(calculator.calculateReps(sets, 'gone')).toBe(0)
})

it.each([80, undefined])('ranks less assistance higher at a body weight of %s', (bodyWeight) => {
  const dip = { ...press, weightType: 'ASSISTED_WEIGHT', weightInvolvementPercent: 100 } as const
  const assisted = createCalculator({ dip }, bodyWeight)
  const [little, much] = [testSet({ weight: 30, reps: 8 }), testSet({ weight: 60, reps: 8 })]
  // The weaker set stands on both sides of the better one, so neither the first nor the last
  // position can win by chance.
  const row = { exerciseId: 'dip', sets: [much, little, much] } as WorkoutExerciseDto
  expect(bestSet(row, assisted)).toBe(little)
  // Equal results are allowed here, because `bestSet` settles ties by the assistance.
  for (const measure of [assisted.calculateVolume, assisted.calculateRepMax]) {
    expect(measure(little, 'dip')).toBeGreaterThanOrEqual(measure(much, 'dip'))
  }
})

it('keeps volumes whole in pounds, and their sums equal in any order', () => {
  const { calculateVolume } = createCalculator({ press }, undefined, 'LB')
  // Stored weights are kilograms, so 40 lb goes in as a fraction; the volumes must still print as
  // whole pounds.
  const sets = [12, 11, 10].map((reps) => ({ weight: units.lbToKg(40), reps }))
  const volumes = sets.map((set) => units.printUnits('LB', calculateVolume(set, 'press')))
  expect(volumes).toEqual(['480 lb', '440 lb', '400 lb'])
  expect(calculateVolume(sets, 'press')).toBe(calculateVolume(sets.toReversed(), 'press'))
})
