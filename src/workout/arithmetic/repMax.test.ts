/*
 * Checks the estimated one-rep max and the volume of a set, first from plain numbers, then for
 * exercises that load the body in different ways. The last table runs both calculations on the
 * same set, so their differences show.
 */
import { expect, it } from 'vitest'
import { calculateVolume } from './calculations'
import { calcRepMax, calculateRepMax, calcWeightForNewReps, type LoadedExercise } from './repMax'

it.each([
  { name: 'few repetitions', weight: 200, reps: 2, repMax: 213 },
  { name: 'ten repetitions', weight: 100, reps: 10, repMax: 131 },
  { name: 'a single one', weight: 102.34, reps: 1, repMax: 102.3 },
  { name: 'none', weight: 100, reps: 0, repMax: 0 },
])('estimates the one-rep max from $name', ({ weight, reps, repMax }) => {
  expect(calcRepMax(weight, reps)).toBe(repMax)
})

it('finds the weight for other repetitions', () => {
  const set = { currentWeight: 100, currentReps: 5, targetReps: 10 }
  expect(calcWeightForNewReps(set)).toBe(87)
})

const dumbbell: LoadedExercise = {
  units: ['WEIGHT', 'REPS'],
  weightType: 'DUMBBELL',
  doubledVolume: false,
}
const pushUp: LoadedExercise = {
  units: ['REPS'],
  weightType: 'UNWEIGHTED',
  doubledVolume: false,
  weightInvolvementPercent: 70,
}
const assistedDip: LoadedExercise = {
  ...dumbbell,
  weightType: 'ASSISTED_WEIGHT',
  weightInvolvementPercent: 90,
}

// The body weighs 80. Push-ups move 70 percent of it, 56, which makes 560 at ten repetitions; the
// dip moves 72, less 22 of assistance, which makes 500. Assistance of 75 exceeds those 72 and
// gives 0, not a negative volume. Two weights double the volume to 400, but the one-rep max stays
// that of a single 20.
it.each([
  { name: 'a weight', exercise: dumbbell, weight: '12,5', volume: 125, repMax: 16 },
  {
    name: 'two weights at once',
    exercise: { ...dumbbell, doubledVolume: true },
    weight: 20,
    volume: 400,
    repMax: 26,
  },
  { name: 'part of the body', exercise: pushUp, weight: null, volume: 560, repMax: 73 },
  { name: 'the body with assistance', exercise: assistedDip, weight: 22, volume: 500, repMax: 66 },
  { name: 'assistance not typed yet', exercise: assistedDip, weight: null, volume: 0, repMax: 0 },
  { name: 'more assistance than body', exercise: assistedDip, weight: 75, volume: 0, repMax: 0 },
  {
    name: 'a weight for a time',
    exercise: { ...dumbbell, units: ['WEIGHT', 'TIME'] as const },
    weight: 20,
    volume: 0,
    repMax: 0,
  },
  { name: 'an unknown exercise', exercise: undefined, weight: 20, volume: 0, repMax: 0 },
])('counts $name at ten repetitions', ({ exercise, weight, volume, repMax }) => {
  const set = { weight, reps: '10' }
  // The cast lets the undefined exercise through, for which both must give 0.
  expect(calculateVolume(set, 80, exercise as LoadedExercise)).toBe(volume)
  expect(calculateRepMax(set, 80, exercise as LoadedExercise)).toBe(repMax)
})
