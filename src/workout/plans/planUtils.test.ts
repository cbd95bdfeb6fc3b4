import { expect, it } from 'vitest'
import type { WorkoutProgramExerciseDto } from '#/api'
import { units } from '../arithmetic/units'
import { testExercise } from '../exercises/testExercise'
import { testSet } from '../history/testWorkout'
import {
  calculateProposedGoalWeight,
  getExercisesForRequiredProgresses,
  getRPE,
  modifyProgramDay,
} from './planUtils'
import { testPlanRow } from './testPlan'

const progress = { weight: 100, reps: 5 }

it.each([
  {
    loadIndicator: 'ONE_RM',
    value: 72.5,
    progress: { weight: 101, reps: 1 },
    weight: 73.25,
    rpe: null,
  },
  { loadIndicator: 'ONE_RM', value: 0, progress, weight: null, rpe: null },
  { loadIndicator: 'RPE', value: 8, progress, weight: 85.5, rpe: 8 },
  { loadIndicator: 'RIR', value: 2, progress, weight: 85.5, rpe: 8 },
  { loadIndicator: 'RIR', value: 5, progress, weight: null, rpe: null },
  { loadIndicator: 'RPE', value: 8, progress: undefined, weight: 0, rpe: 8 },
  { loadIndicator: undefined, value: 8, progress, weight: null, rpe: null },
] as const)(
  '$loadIndicator $value asks for $weight kg',
  ({ value, progress, weight, rpe, ...plan }) => {
    const target = { intensityValue: value, reps: 8 }
    expect(calculateProposedGoalWeight(plan, progress, target)).toBe(weight)
    expect(getRPE(plan, value)).toBe(rpe)
  },
)

it.each([
  { loadIndicator: 'ONE_RM', intensityValue: 70, pounds: 157.5 },
  { loadIndicator: 'RIR', intensityValue: 2, pounds: 193 },
] as const)('$loadIndicator $intensityValue asks for $pounds lb', (plan) => {
  const record = { weight: units.lbToKg(225), reps: 5 }
  const { intensityValue } = plan
  const weight = calculateProposedGoalWeight(plan, record, { intensityValue, reps: 8 }, 'LB')
  expect(units.kgToLb(weight!)).toBe(plan.pounds)
})

it('asks once for the baseline of each exercise whose weights depend on one', () => {
  const exercises = [
    testPlanRow('plank', 1),
    testPlanRow('bench', 1, { goalPercent: 70 }),
    testPlanRow('squat', 1, { goalPercent: 70 }),
  ]
  const workout = { sequence: 1, exercises }
  expect(getExercisesForRequiredProgresses({ workout }, [{ exerciseId: 'bench' }])).toEqual([
    'squat',
  ])
})

const exercises = {
  bench: testExercise({ id: 'bench', exerciseMuscles: { CHEST_UPPER: 80, TRICEPS_LONG_HEAD: 20 } }),
  fly: testExercise({ id: 'fly', exerciseMuscles: { CHEST_LOWER: 100 } }),
  squat: testExercise({ id: 'squat', exerciseMuscles: { GLUTEUS_MAXIMUS: 100 } }),
  curl: testExercise({ id: 'curl', exerciseMuscles: { BICEPS_LONG_HEAD: 100 } }),
}

/** "bench 8 8" is an exercise with two sets of 8 repetitions; "W" is a warm-up. */
function row(text: string): WorkoutProgramExerciseDto {
  const [exerciseId = '', ...sets] = text.split(' ')
  return {
    exerciseId,
    sequence: 0,
    isSuperset: false,
    metric: 'NOT_SET',
    units: ['WEIGHT', 'REPS'],
    sets: sets.map((set, index) => ({
      sequence: index + 1,
      type: set === 'W' ? 'WARM_UP' : 'NORMAL',
      maxReps: Number(set) || undefined,
    })),
  }
}

const print = ({ exerciseId, sets }: WorkoutProgramExerciseDto) =>
  [
    exerciseId,
    ...sets.map(({ type, maxReps }) => (type === 'WARM_UP' ? 'W' : (maxReps ?? '-'))),
  ].join(' ')

it.each([
  {
    name: 'more sets before the planned ones',
    log: ['bench W - - -'],
    after: ['bench W - 8 6', 'squat 5'],
  },
  { name: 'the first planned sets only', log: ['bench -'], after: ['bench 8', 'squat 5'] },
  { name: 'a similar exercise', log: ['fly - -'], after: ['fly 8 6', 'squat 5'] },
  {
    name: 'a similar exercise in its own place only',
    planned: ['bench 8', 'fly 6'],
    log: ['fly -'],
    after: ['bench 8', 'fly 6'],
  },
  {
    name: 'one more exercise',
    log: ['bench - -', 'curl - -'],
    after: ['bench 8 6', 'curl - -', 'squat 5'],
  },
  { name: 'no exercise that is unknown', log: ['gone -'], after: ['bench 8 6', 'squat 5'] },
  {
    name: 'for each time of an exercise the sets of that time',
    planned: ['squat 3', 'squat 8 8 8'],
    log: ['squat -', 'squat - -', 'squat -'],
    after: ['squat 3', 'squat 8 8', 'squat -'],
  },
])('a day done as last time has $name', ({ planned = ['bench 8 6', 'squat 5'], log, after }) => {
  const day = { sequence: 1, exercises: planned.map(row) }
  const rows = log.map(row).map((done) => ({ ...done, id: '', sets: done.sets.map(testSet) }))
  const { exercises: adapted } = modifyProgramDay(day, rows, exercises)
  expect(adapted.map(print)).toEqual(after)
  expect(adapted.map(({ sequence }) => sequence)).toEqual(after.map((_, index) => index + 1))
})
