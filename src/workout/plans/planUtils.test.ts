/*
 * Checks how planned weights follow from a user's results, and how a planned day is adapted to the
 * way it was last done. The first tables run a baseline and a target through
 * calculateProposedGoalWeight, with and without body weight and in both units. The last one writes
 * plan rows and log rows as short strings: row parses them, modifyProgramDay merges them, and
 * print turns the outcome back into strings to compare.
 */
import { expect, it } from 'vitest'
import type { ExerciseDto, SetType, WorkoutProgramExerciseDto } from '#/api'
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

// The first row is 101 × 72.5 % = 73.225, rounded to 73.25. A share of 0 % counts as no aim and
// gives null. Two repetitions in reserve are the same effort as RPE 8, hence the same 85.5 kg.
// Without a baseline the weight is 0 and not null, although the effort is still known, because the
// function returns before it looks at the plan.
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
    // The rest pattern leaves only loadIndicator in plan, which is all that both functions read of
    // it.
    const target = { intensityValue: value, reps: 8 }
    expect(calculateProposedGoalWeight(plan, progress, target)).toBe(weight)
    expect(getRPE(plan, value)).toBe(rpe)
  },
)

/**
 * The whole body weight is part of the load here, so the expected weights are what remains to be
 * typed beside it.
 */
const pullUp = { weightInvolvementPercent: 100, weightType: 'WEIGHTED' } as const
const assisted = { ...pullUp, weightType: 'ASSISTED_WEIGHT' } as const
const carry: Partial<ExerciseDto> = { units: ['WEIGHT', 'TIME'] }
const pushUp: Partial<ExerciseDto> = { ...pullUp, units: ['REPS'] }

// With 80 kg of body weight, 80 % of 116 is 92.8, which leaves 12.8 to add, rounded to 12.75; 50 %
// is 58, less than the body alone, so the result stops at 0. Help works the other way: 80 - 20 =
// 60 lifted, 80 % of that is 48, so 32 of help. A skipped test has to give 0 before body weight
// comes in. The minute counts as one repetition, so half of 40 is 20. Push-ups have no weight to
// type.
it.each([
  { name: 'seven with 87.5 kg', done: [7, 87.5], percent: 70, asked: 75 },
  { name: 'a skipped test', done: [0, 0], of: assisted, percent: 70, asked: 0 },
  { name: 'a minute with 40 kg', done: [60_000, 40], of: carry, percent: 50, asked: 20 },
  // With the 80 kg of the body they are five with 100, which let expect one with 116.
  { name: 'five with 20 kg on', done: [5, 20], of: pullUp, percent: 80, asked: 12.75 },
  { name: 'five with 20 kg on', done: [5, 20], of: pullUp, percent: 50, asked: 0 },
  { name: 'one with 20 kg of help', done: [1, 20], of: assisted, percent: 80, asked: 32 },
  { name: '30 push-ups', done: [30, 0], of: pushUp, percent: 90, asked: 0 },
])('after $name, $percent % are $asked kg', ({ done: [reps, weight], of, percent, asked }) => {
  const goal = calculateProposedGoalWeight(
    { loadIndicator: 'ONE_RM' },
    { reps: reps!, weight: weight! },
    { intensityValue: percent, reps: 5 },
    'KG',
    { exercise: testExercise({ ...of }), bodyWeight: 80 },
  )
  expect(goal).toBe(asked)
})

it.each([
  { name: '20 kg on', of: pullUp, asked: 14 },
  { name: '20 kg of help', of: assisted, asked: 23.5 },
])('after five with $name, five that leave two in reserve ask for $asked kg', ({ of, asked }) => {
  // Two in reserve ask for a lighter load than the result did. With weight added that is 94
  // instead of 100, so 14 beside the body; with help it is 56.5 instead of 60, so the help grows
  // from 20 to 23.5.
  const target = { intensityValue: 2, reps: 5 }
  const lift = { exercise: testExercise(of), bodyWeight: 80 }
  const result = { reps: 5, weight: 20 }
  expect(calculateProposedGoalWeight({ loadIndicator: 'RIR' }, result, target, 'KG', lift)).toBe(
    asked,
  )
})

it.each([
  { loadIndicator: 'ONE_RM', intensityValue: 70, pounds: 182 },
  { loadIndicator: 'RIR', intensityValue: 2, pounds: 193 },
] as const)('$loadIndicator $intensityValue asks for $pounds lb', (plan) => {
  const record = { weight: units.lbToKg(225), reps: 5 }
  const { intensityValue } = plan
  const weight = calculateProposedGoalWeight(plan, record, { intensityValue, reps: 8 }, 'LB')
  // The result is in kilograms even for a user of pounds. It is compared exactly, so the rounding
  // has to happen in steps of pounds: steps of kilograms would leave a fraction here.
  expect(units.kgToLb(weight!)).toBe(plan.pounds)
})

it('asks once for the baseline of each exercise whose weights depend on one', () => {
  // The plank has no goalPercent and so needs no baseline, and the bench has one already, which
  // leaves the squat.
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

/**
 * The cases below rely on bench and fly counting as similar, and on squat and curl being similar
 * to neither. A log may also name an exercise that is absent here, such as "gone".
 */
const exercises = {
  bench: testExercise({ id: 'bench', exerciseMuscles: { CHEST_UPPER: 80, TRICEPS_LONG_HEAD: 20 } }),
  fly: testExercise({ id: 'fly', exerciseMuscles: { CHEST_LOWER: 100 } }),
  squat: testExercise({ id: 'squat', exerciseMuscles: { GLUTEUS_MAXIMUS: 100 } }),
  curl: testExercise({ id: 'curl', exerciseMuscles: { BICEPS_LONG_HEAD: 100 } }),
}

const letters: Record<string, SetType> = { W: 'WARM_UP', D: 'DROPSET' }

/** "bench 8 8" is an exercise with two sets of 8 repetitions; "W" is a warm-up, "D" a drop set. */
function row(text: string): WorkoutProgramExerciseDto {
  // Number turns "-", "W" and "D" into NaN, so these sets get no maxReps. In a log "-" is thus a
  // normal set, and in an expected day one without an aim.
  const [exerciseId = '', ...sets] = text.split(' ')
  return {
    exerciseId,
    sequence: 0,
    isSuperset: false,
    metric: 'NOT_SET',
    units: ['WEIGHT', 'REPS'],
    sets: sets.map((set, index) => ({
      sequence: index + 1,
      type: letters[set] ?? 'NORMAL',
      maxReps: Number(set) || undefined,
    })),
  }
}

const print = ({ exerciseId, sets }: WorkoutProgramExerciseDto) =>
  [
    exerciseId,
    ...sets.map(({ type, maxReps }) =>
      type === 'NORMAL' ? (maxReps ?? '-') : `${type[0]}${maxReps ?? ''}`,
    ),
  ].join(' ')

// In the first case the log has three working sets and the plan two, so one is added in front with
// the aim of the first: 8 8 6. With undone 1, one logged set of three planned ones keeps the first
// two, "W 8". An empty told means that nothing was left undone, so the missing squat was taken
// out; without told, or with a curl that the plan doesn't have, the squat stays.
it.each([
  {
    name: 'more sets before the planned ones',
    log: ['bench W - - -'],
    after: ['bench W 8 8 6', 'squat 5'],
  },
  {
    name: 'more sets behind the planned warm-up',
    planned: ['bench W 8 6', 'squat 5'],
    log: ['bench W - - -'],
    after: ['bench W 8 8 6', 'squat 5'],
  },
  {
    name: 'a drop set that it does not know, and the working sets as planned',
    log: ['bench - - D'],
    after: ['bench 8 6 D', 'squat 5'],
  },
  { name: 'the first planned sets only', log: ['bench -'], after: ['bench 8', 'squat 5'] },
  {
    name: 'what was left undone, and not what was taken out',
    planned: ['bench W 8 6', 'squat 8 6 5'],
    log: ['fly -', 'squat -'],
    undone: 1,
    after: ['fly W 8', 'squat 8 6'],
  },
  { name: 'no exercise that was taken out', log: ['bench - -'], told: [], after: ['bench 8 6'] },
  {
    name: 'an exercise that was left undone',
    log: ['bench - -'],
    told: ['squat'],
    after: ['bench 8 6', 'squat 5'],
  },
  {
    name: 'the exercise whose replacement was left undone',
    log: ['bench - -'],
    told: ['curl'],
    after: ['bench 8 6', 'squat 5'],
  },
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
  {
    name: 'one more exercise with the sets that were left undone',
    log: ['bench - -', 'curl -'],
    undone: 1,
    after: ['bench 8 6', 'curl - -', 'squat 5'],
  },
  { name: 'no exercise that is unknown', log: ['gone -'], after: ['bench 8 6', 'squat 5'] },
  {
    name: 'for each time of an exercise the sets of that time',
    planned: ['squat 3', 'squat 8 8 8'],
    log: ['squat -', 'squat - -', 'squat -'],
    after: ['squat 3', 'squat 8 8', 'squat -'],
  },
])('a day done as last time has $name', ({ log, undone, told, after, ...given }) => {
  const { planned = ['bench 8 6', 'squat 5'] } = given
  const day = { sequence: 1, exercises: planned.map(row) }
  // The same undone goes to each logged row, and it changes a planned row only where the log has
  // fewer sets than the plan.
  const rows = log
    .map(row)
    .map((done) => ({ ...done, id: '', undone, sets: done.sets.map(testSet) }))
  const { exercises: adapted } = modifyProgramDay(day, rows, exercises, told)
  expect(adapted.map(print)).toEqual(after)
  // The parsed rows all have sequence 0, so the numbers from 1 show that the day was renumbered
  // after rows were added or dropped.
  expect(adapted.map(({ sequence }) => sequence)).toEqual(after.map((_, index) => index + 1))
})
