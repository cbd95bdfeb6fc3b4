/*
 * Checks the rules that hang on an exercise's units: its default metric, its awards, and whether
 * planned or previous values can be read in today's units. The counting of supersets is tested
 * beside them. Each test builds its own rows.
 */
import { expect, it } from 'vitest'
import type { ExerciseDto, ExerciseMetric, SetUnit, WeightType } from '#/api'
import { countExercises, getAwards } from './counts'
import { hasPrevGoalValidUnits, maybeItsWrongUnits } from './exerciseUnits'
import { getDefaultMetricForExercise } from './metrics'

// A share of 0 counts as none, so bare repetitions get REPS_DIFF, while a share of 70 gives them
// TOTAL_VOLUME. Without REPS there is no volume, even with a barbell.
it.each<[SetUnit[], WeightType, number | null, ExerciseMetric]>([
  [['WEIGHT', 'REPS'], 'BARBELL', null, 'ONE_REP_MAX'],
  [['WEIGHT', 'REPS'], 'DUMBBELL', null, 'TOTAL_VOLUME'],
  [['REPS'], 'UNWEIGHTED', 70, 'TOTAL_VOLUME'],
  [['REPS'], 'UNWEIGHTED', 0, 'REPS_DIFF'],
  [['WEIGHT', 'TIME'], 'BARBELL', null, 'TIME_DIFF'],
  [['WEIGHT'], 'BARBELL', null, 'NOT_SET'],
])('compares %j of %s with %j %% of the body by %s', (units, weightType, percent, metric) => {
  const exercise = { units, weightType, weightInvolvementPercent: percent }
  expect(getDefaultMetricForExercise(exercise)).toBe(metric)
})

it('awards each row once for each kind of record', () => {
  const none = { isVolumeBest: false, isRepMaxBest: false, isWeightBest: false, isRepsBest: false }
  const all = { isVolumeBest: true, isRepMaxBest: true, isWeightBest: true, isRepsBest: true }
  const rows: Parameters<typeof getAwards>[0] = [
    { units: ['TIME'], sets: [all] },
    { units: ['WEIGHT', 'REPS'], sets: [none, all, all] },
    { units: ['WEIGHT', 'REPS'], sets: [{ ...none, isRepMaxBest: true }] },
  ]
  // Two sets of the second row hold all records, yet add one of each kind; the third row brings
  // 1rm to 2. The timed row gives just a time award, whatever its flags.
  expect(getAwards(rows)).toEqual([
    { type: 'time', count: 1 },
    { type: 'vol', count: 1 },
    { type: '1rm', count: 2 },
    { type: 'weight', count: 1 },
    { type: 'reps', count: 1 },
  ])
})

it('counts a superset as one exercise, also right after another', () => {
  const plain = { isSuperset: false, supersetStarts: null }
  const [first, middle, last] = [true, null, false].map((supersetStarts) => ({
    isSuperset: true,
    supersetStarts,
  }))
  // A superset runs from true to false with null between: plain, three rows, two rows, plain make
  // 4.
  expect(countExercises([plain, first!, middle!, last!, first!, last!, plain])).toBe(4)
})

// A minimum of 0 gives way to the maximum, so 1200 is judged and exceeds 999. With two units the
// answer is false, even for 120.
it.each<[SetUnit[], number | null, number | null, boolean]>([
  [['REPS'], 0, 1200, true],
  [['REPS'], 100, 120, false],
  [['TIME'], 30_000, null, false],
  [['TIME'], 120, null, true],
  [['WEIGHT', 'REPS'], 120, null, false],
])('for %j finds %j to %j wrong: %j', (units, minReps, maxReps, isWrong) => {
  expect(maybeItsWrongUnits(units, { minReps, maxReps })).toBe(isWrong)
})

it('takes previous results only in the units that the exercise has today', () => {
  const row = (units: SetUnit[], above: object[] = []) =>
    ({ exerciseId: 'a', sets: [...above, { prevResult: { units } }] }) as Parameters<
      typeof hasPrevGoalValidUnits
    >[0]
  const find = (id: string) => (id === 'a' ? ({ units: ['REPS'] } as ExerciseDto) : undefined)
  expect(hasPrevGoalValidUnits(row(['REPS']), find)).toBe(true)
  // The warm-up has no previous result, so the set below it decides.
  expect(hasPrevGoalValidUnits(row(['REPS'], [{ type: 'WARM_UP' }]), find)).toBe(true)
  expect(hasPrevGoalValidUnits(row(['REPS', 'TIME']), find)).toBe(false)
  expect(() => hasPrevGoalValidUnits(row(['REPS']), () => undefined)).toThrow(
    'Exercise with id does not found: a',
  )
})
