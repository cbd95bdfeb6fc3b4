/*
 * Checks the figures of the result cells as tables of input and expected text. Sets are written in
 * a shorthand that one helper takes apart, and real calculators do the arithmetic, so a change in
 * rounding or units shows up here as well.
 */
import { expect, it } from 'vitest'
import type { ExerciseMetric, WeightUnit } from '#/api'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { weightIn } from '#/workout/arithmetic/typedWeight'
import { testExercise } from '#/workout/exercises/testExercise'
import { type MetricValue, metricOf, repsPlaceholder } from './results'

/**
 * "100x5@8" gives weight "100", reps "5" and RPE 8; a bare "x" gives null for all three. Weight
 * and reps stay text, as in the store.
 */
const values = (text: string) => {
  const [weight, reps, rpe] = text.split(/[x@]/)
  return { weight: weight || null, reps: reps || null, rpe: rpe ? Number(rpe) : null }
}

// Stored weights are kilograms even in the rows for pounds, and times are milliseconds in the
// place of reps. 50x8 after 50x10 is 400 less 500: the figure reads 100 and the tone holds the
// sign.
it.each<[ExerciseMetric, WeightUnit, set: string, before: string, shown: string]>([
  ['WEIGHT_DIFF', 'KG', '52.5x5', '50x5', '2.5 positive'],
  ['WEIGHT_DIFF', 'KG', '50.3x5', '50.6x5', '0.3 negative'],
  ['WEIGHT_DIFF', 'KG', 'x5', '50x5', '0 inactive'],
  // 225 and 220 pounds.
  ['WEIGHT_DIFF', 'LB', '102.0583x5', '99.7903x5', '5 positive'],
  ['VOLUME_INCREASE', 'KG', '50x8', '50x10', '100 negative'],
  ['VOLUME_INCREASE', 'KG', '50x8', 'x10', '0 inactive'],
  ['REPS_DIFF', 'KG', 'x12', '50x10', '2 positive'],
  ['TIME_DIFF', 'KG', 'x45000', 'x60000', '00:15 negative'],
  ['TIME_DIFF', 'KG', 'x45000', 'x', '00:00 inactive'],
  ['TOTAL_VOLUME', 'LB', '100x10', 'x', '2205'],
  ['ONE_REP_MAX', 'KG', 'x', 'x', '0 inactive'],
  ['INTENSITY_ONE_REP_MAX', 'KG', '100x5@8', 'x', '123'],
  ['INTENSITY_ONE_REP_MAX', 'KG', '100x5', 'x', '0 inactive'],
  // 135 pounds, once and with all effort.
  ['INTENSITY_ONE_REP_MAX', 'LB', '61.235x1@10', 'x', '135'],
])('%s in %s: %s after %s shows %s', (metric, unit, set, before, shown) => {
  // A known absolute figure has no tone. The default and the trim let such a row expect the number
  // alone.
  const { text, tone = '' } = metricOf(metric, {
    set: values(set),
    reference: values(before),
    unit,
    exercise: testExercise({}),
    calculator: createCalculator({}, undefined),
  })!
  expect(`${text} ${tone}`.trim()).toBe(shown)
})

it.each<[ExerciseMetric, shown: MetricValue]>([
  ['WEIGHT_DIFF', { text: '10', tone: 'negative' }],
  ['INTENSITY_ONE_REP_MAX', { text: '0', tone: 'inactive' }],
])('%s does not praise 10 kg more of assistance', (metric, shown) => {
  // Assistance takes load away: going from 30 to 40 kg of it means lifting 10 less, hence the
  // negative tone.
  const inputs = {
    set: values('40x5@8'),
    reference: values('30x5@8'),
    unit: 'KG',
    exercise: testExercise({ weightType: 'ASSISTED_WEIGHT' }),
    calculator: createCalculator({}, undefined),
  } as const
  expect(metricOf(metric, inputs)).toEqual(shown)
})

// The point of a half-typed "62." has to survive, or nobody could type 62.5.
it.each<[WeightUnit, stored: string, shown: string]>([
  ['KG', '62.', '62.'],
  ['KG', '102.0583', '102.06'],
  ['LB', '102.0583', '225'],
])('in %s the stored %s kilograms read %s', (unit, stored, shown) => {
  expect(weightIn(unit, stored)).toBe(shown)
})

// Zero reps count as no exact goal, so the range is suggested. The "0" for a missing goal is also
// what hasGoal tests for.
it.each([
  [{ reps: '5', minReps: '8', maxReps: '12' }, '5'],
  [{ reps: '0', minReps: '8', maxReps: '12' }, '8-12'],
  [{ minReps: '8' }, '8 - ∞'],
  [{ maxReps: '12' }, '12'],
  [null, '0'],
])('the goal %j suggests %s', (goal, shown) => {
  expect(repsPlaceholder(goal)).toBe(shown)
})
