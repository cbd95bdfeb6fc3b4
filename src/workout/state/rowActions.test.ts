/*
 * Tests what becomes of rows and their sets when exercises are added, exchanged for others or
 * moved within a superset. Workouts use the short row notation, in which "[", "+" and "]" mark the
 * first, middle and last members of a superset. Aims and previous results are not part of that
 * notation, so the tests read them from the sets. Past logs reach an added exercise through the
 * action and an exchanged one through the context. Several tests change an exercise and go back,
 * as a round trip must restore what the first step hid.
 */
import { expect, it } from 'vitest'
import type { ExerciseDto, WorkoutDto } from '#/api'
import { testExercise } from '../exercises/testExercise'
import { testSet, testWorkout } from '../history/testWorkout'
import { printState, run, testState } from './testState'
import type { WorkoutState } from './types'

/** A workout with one exercise, done with these weights. */
function logged(exerciseId: string, weights: number[], fields: Partial<WorkoutDto> = {}) {
  const workout = testWorkout({ id: 'log', records: [exerciseId], ...fields })
  const sets = weights.map((weight, index) =>
    testSet({ sequence: index + 1, weight, timer: 60_000 }),
  )
  const [row] = workout.workoutExercises
  // The metric and the notes differ from those of an exercise that was never done, so a test can
  // see that they were copied from the log.
  return {
    ...workout,
    workoutExercises: [{ ...row!, metric: 'REPS_DIFF' as const, notes: 'Slow', sets }],
  }
}

/**
 * The newest log comes first. Curl occurs twice, so that adding it twice can use both logs, and
 * dip has more sets than curl, so that a superset has to even them out.
 */
const history = [
  logged('curl', [20, 22, 24], { startedAt: 900 }),
  logged('dip', [5, 5, 5, 5, 5], { startedAt: 800 }),
  logged('curl', [18], { startedAt: 700 }),
]

/**
 * Gives one weight per set, with "-" where the goal or its weight is missing: aims of 20 and none
 * read "20 -".
 */
const goals = (sets: { goal: { weight?: string | null } | null }[]) =>
  sets.map(({ goal }) => goal?.weight ?? '-').join(' ')

// "goals" and "dates" have one entry per added row. The second curl takes the older log, hence 18
// and 700. Without filling in, the row has one set with no aim, but it still refers to the log of
// 900.
it.each([
  { name: 'with the sets of its last log', picked: 'curl', goals: ['20 22 24'], dates: [900] },
  {
    name: 'twice, with its last two logs',
    picked: 'curl curl',
    goals: ['20 22 24', '18'],
    dates: [900, 700],
  },
  {
    name: 'with one empty set when sets are not filled in',
    picked: 'curl',
    isEmpty: true,
    goals: ['-'],
    dates: [900],
  },
  { name: 'that was never done', picked: 'row', goals: ['-'], dates: [null] },
])('adds an exercise $name', ({ picked, isEmpty, ...expected }) => {
  const exercises = picked.split(' ').map((id) => testExercise({ id }))
  const type = '@workout/ADD_EXERCISES'
  // The index 1 puts the new rows between squat and bench, so the test also sees the rows below
  // move down.
  const payload = { exercises, history, isSuperset: false, exerciseIndex: 1 }
  const before = testState('squat -', 'bench -')
  const { state } = run(before, { type, ...payload, autofillSetsEnabled: !isEmpty })

  const rows = state.workout.exercises
  expect(rows.map(({ exerciseId }) => exerciseId)).toEqual(['squat', ...picked.split(' '), 'bench'])
  // Sequences count from 1 without gaps, also for the rows behind the inserted ones.
  expect(rows.map(({ sequence }) => sequence)).toEqual(rows.map((_, index) => index + 1))
  const added = rows.slice(1, -1)
  expect(added.map(({ sets }) => goals(sets))).toEqual(expected.goals)
  expect(added.map(({ goalDateTime }) => goalDateTime)).toEqual(expected.dates)
  const isKnown = picked !== 'row'
  expect(added[0]?.metric).toBe(isKnown ? 'REPS_DIFF' : 'ONE_REP_MAX')
  expect(added[0]?.notes).toBe(isKnown ? 'Slow' : undefined)
  // The previous result is there even when sets are not filled in. For an exercise that was never
  // done the result still exists, with a weight of null.
  expect(added[0]?.sets[0]?.prevResult?.weight).toBe(isKnown ? '20' : null)
})

it('adds a superset whose members all have the sets of the longest log', () => {
  const exercises = ['curl', 'dip'].map((id) => testExercise({ id }))
  const type = '@workout/ADD_EXERCISES'
  const payload = { exercises, history, isSuperset: true, autofillSetsEnabled: true }
  const { state } = run(testState(), { type, ...payload })
  // Dip's log has five sets and curl's three, so curl gets two more. These carry no rest, while
  // those from the log have 60 seconds.
  expect(printState(state)).toEqual(['[curl -@60 -@60 -@60 - -', 'dip -@60 -@60 -@60 -@60 -@60]'])
  const [curl, dip] = state.workout.exercises
  // The two extra sets repeat the last logged weight, 24.
  expect(goals(curl!.sets)).toBe('20 22 24 24 24')
  expect([curl, dip].map((row) => row?.sets[0]?.goal?.timer)).toEqual([null, 60_000])
})

it('adds members to a superset, which ends with the last of them', () => {
  const before = testState('[curl - - -', 'dip - - - -]', 'bench -')
  const type = '@workout/ADD_EXERCISES_TO_SUPERSET'
  const payload = { exercises: [testExercise({ id: 'row' })], history, autofillSetsEnabled: false }
  const { state } = run(before, { type, exerciseIndex: 1, ...payload })
  // Dip turns from the last member into a middle one. The new row gets four sets, as many as dip
  // has, although filling in is off.
  const after = ['[curl - - -', '+dip - - - -', 'row - - - -]', 'bench -']
  expect(printState(state)).toEqual(after)
})

it('knows how an exercise was done under the name that it had before a merge', () => {
  const exercises = [testExercise({ id: 'barbell curl' })]
  // Maps the old id to the new one, so the logs kept under "curl" count for "barbell curl".
  const successors = { curl: 'barbell curl' }
  const added = { exercises, history, isSuperset: false, autofillSetsEnabled: true }
  const { state } = run(testState(), { type: '@workout/ADD_EXERCISES', ...added }, { successors })
  expect(state.workout.exercises.map(({ sets }) => goals(sets))).toEqual(['20 22 24'])
})

const pullUp = testExercise({ id: 'pullUp' })
/**
 * Measured in time only, so it cannot hold sets of weight and repetitions.
 */
const plank = testExercise({ id: 'plank', units: ['TIME'] })

// With leavesFinished the finished sets stay in a row of the old exercise and the new one gets the
// open ones. In the second case x7 stays although it has no tick, while 55x lacks repetitions and
// moves over emptied. A superset parts by rounds: lat has finished one, so row's second set moves
// on with its tick. Sets that the new exercise cannot read stay behind even without
// leavesFinished, except in a routine, where they are emptied.
it.each<{
  name: string
  rows: string[]
  at?: number
  to?: ExerciseDto
  leavesFinished?: boolean
  config?: WorkoutState['config']
  after: string[]
}>([
  { name: 'takes what was done with it', rows: ['lat 55x10! -'], after: ['pullUp 55x10! -'] },
  {
    name: 'takes only the open sets, in any order, if the others were not done with it',
    rows: ['row -', 'lat 55x10! - 50x8! x7 55x', 'dip -'],
    at: 1,
    leavesFinished: true,
    after: ['row -', 'lat 55x10! 50x8! x7', 'pullUp - -', 'dip -'],
  },
  {
    name: 'never takes sets that it can not read',
    rows: ['lat 55x10! -@60 -@60'],
    to: plank,
    after: ['lat 55x10!', 'plank -@60 -@60'],
  },
  {
    name: 'gets a set of its own where none is open',
    rows: ['lat 55x10! 55x9!', 'dip -'],
    leavesFinished: true,
    after: ['lat 55x10! 55x9!', 'pullUp -', 'dip -'],
  },
  {
    name: 'goes on in its superset, whose other member is a set ahead',
    rows: ['[row 40x8! 40x7! -', 'lat 55x10! - -]', 'dip -'],
    at: 1,
    leavesFinished: true,
    after: ['[row 40x8!', 'lat 55x10!]', '[row 40x7! -', 'pullUp - -]', 'dip -'],
  },
  {
    name: 'follows a superset that is done',
    rows: ['[lat 55x10!', 'row 40x8!]'],
    leavesFinished: true,
    after: ['[lat 55x10!', 'row 40x8!]', 'pullUp -'],
  },
  {
    name: 'takes the place of one that was not begun',
    rows: ['lat 55x -'],
    leavesFinished: true,
    after: ['pullUp - -'],
  },
  {
    name: 'takes the place of the other in a routine, which holds only aims',
    rows: ['lat 55x10 55x10'],
    to: plank,
    config: { isEditMode: true, isRoutineMode: true },
    after: ['plank - -'],
  },
])('another exercise $name', ({ rows, at = 0, to = pullUp, leavesFinished, config, after }) => {
  const before = testState(...rows)
  const action = { type: '@workout/CHANGE_EXERCISE', newExercise: to, leavesFinished } as const
  // The config is spread in only if the case has one; an undefined value would overwrite that of
  // the test state.
  const { state } = run({ ...before, ...(config && { config }) }, { ...action, exerciseIndex: at })
  expect(printState(state)).toEqual(after)
  // Searched by exercise, because finished sets that stay behind push the new row further down.
  const row = state.workout.exercises.find(({ exerciseId }) => exerciseId === to.id)
  expect(row?.units).toEqual(to.units)
})

// "weights" lists the aim of each set. Where 90x8 was done and there is no log, the next set aims
// at that 90. On a plan day the repetitions come from the plan, 12, and the weight from the
// exercise's own log, 20.
it.each([
  { name: 'its own last log', log: [logged('pullUp', [20])], weights: '20 20' },
  { name: 'nothing, if it was never done', log: [], weights: '- -' },
  { name: 'what was done with it from the start', sets: '90x8! -', log: [], weights: '- 90' },
  {
    name: 'the repetitions of its plan day, but with its own weight',
    log: [logged('pullUp', [20])],
    planSession: { blockSequence: 1, weekSequence: 1, daySequence: 1 },
    weights: '20 20',
    reps: '12',
  },
  {
    name: 'its own repetitions, too, if the plan day names none',
    log: [logged('pullUp', [20])],
    planSession: { blockSequence: 1, weekSequence: 1, daySequence: 1 },
    planned: null,
    weights: '20 20',
    reps: '5',
  },
])('another exercise aims at $name', ({ sets = '- -', log, planSession, weights, ...given }) => {
  // The default replaces only undefined, so the case with null really has a plan without
  // repetitions.
  const { reps, planned = '12' } = given
  const before = { ...testState(`lat ${sets}`), planSession }
  for (const set of before.workout.exercises[0]!.sets) {
    // 95 belongs to the exercise that is left, and none of the cases expects to see it again.
    set.goal = { weight: '95', reps: planned }
  }
  const action = { type: '@workout/CHANGE_EXERCISE', exerciseIndex: 0 } as const
  const { state } = run(before, { ...action, newExercise: pullUp }, { history: () => log })
  const { sets: changed } = state.workout.exercises[0]!
  expect(goals(changed)).toBe(weights)
  if (reps) expect(changed.map(({ goal }) => goal?.reps)).toEqual([reps, reps])
  // The log has a single set, so only the first set has a previous result, although both aim at
  // its 20.
  expect(changed.map(({ prevResult }) => prevResult?.weight ?? '-').join(' ')).toBe(
    log.length > 0 ? '20 -' : '- -',
  )
})

// Without a second exercise of its own, a case changes to the same one twice, which must not lose
// the aims either.
it.each([
  { name: 'dumbbells', other: testExercise({ id: 'dumbbells' }) },
  { name: 'a plank', other: plank },
  { name: 'two others', other: testExercise({ id: 'dumbbells' }), second: plank },
])('whoever returns from $name finds the aims of the plan again', ({ other, second = other }) => {
  const planSession = { blockSequence: 1, weekSequence: 1, daySequence: 1 }
  const before = { ...testState('bench 60x8! - -'), planSession }
  const [row] = before.workout.exercises
  row!.goalDateTime = 500
  row!.sets.forEach((set, index) => {
    // The aims are 66.5, 67.5 and 68.5, so each set can be recognised. The first is done and stays
    // behind, which leaves 67.5 and 68.5 for the row that comes back.
    set.goal = { weight: `${66.5 + index}`, reps: '8' }
    set.rpe = 8
  })
  const bench = testExercise({ id: 'bench' })
  const type = '@workout/CHANGE_EXERCISE'
  // The first change happens at row 0. It leaves the finished bench set there, so the later ones
  // find the open sets at row 1.
  const to = (newExercise: ExerciseDto, exerciseIndex = 1) =>
    ({ type, newExercise, exerciseIndex, leavesFinished: true }) as const
  // The bench log has 72 throughout; if the aims were taken from it instead of the plan, 72 would
  // appear in the result.
  const log = [logged('bench', [72, 72, 72]), logged('dumbbells', [20])]
  const { state } = run(before, [to(other, 0), to(second), to(bench)], { history: () => log })
  // The returning bench stays a row of its own and is not joined to the finished one above.
  expect(printState(state)).toEqual(['bench 60x8!', 'bench - -'])
  expect(state.workout.exercises[1]).toMatchObject({
    goalDateTime: 500,
    sets: ['67.5', '68.5'].map((weight) => ({ goal: { weight, reps: '8' }, rpe: 8 })),
  })
})

const assisted = testExercise({ id: 'assisted', weightType: 'ASSISTED_WEIGHT' })
const free = testExercise({ id: 'free', weightType: 'BODYWEIGHT' })
const routine = { isEditMode: true, isRoutineMode: true }

// A weight means help for one exercise and load for the other, so it is not carried across. A done
// set keeps its repetitions with a weight of 0, an open one is emptied, and in a routine 60x8
// becomes x8 without any weight.
it.each([
  { name: 'help, which is no extra weight', rows: 'assisted 15x8! 15x', to: free, after: '0x8! -' },
  { name: 'extra weight, which is no help', rows: 'free 5x8! -', to: assisted, after: '0x8! -' },
  {
    name: 'what a routine holds',
    rows: 'bench 60x8 60x6',
    to: free,
    config: routine,
    after: 'x8 x6',
  },
])('another exercise takes over no $name', ({ rows, to, config, after }) => {
  const library = [assisted, free, testExercise({ id: 'bench' })]
  // Lets the reducer look up the exercise that is being left, whose weight type the row alone does
  // not give here.
  const context = { exercise: (id: string) => library.find((one) => one.id === id) }
  const before = testState(rows)
  if (config) before.config = config
  const change = (newExercise: ExerciseDto) =>
    ({ type: '@workout/CHANGE_EXERCISE', newExercise, exerciseIndex: 0 }) as const
  expect(printState(run(before, change(to), context).state)).toEqual([`${to.id} ${after}`])
  const back = library.find(({ id }) => rows.startsWith(id))!
  // Starts again from the same state, so run must leave it unchanged. The way back restores the
  // weights exactly, even the 15 of the half-filled set.
  expect(printState(run(before, [change(to), change(back)], context).state)).toEqual([rows])
  // The weights must also survive a third exercise in between, which has a weight type different
  // from the two others.
  const detour = [change(testExercise({ id: 'bench' })), change(to), change(back)]
  expect(printState(run(before, detour, context).state)).toEqual([rows])
})

it('nothing that followed the sets above stays behind for another exercise', () => {
  const planSession = { blockSequence: 1, weekSequence: 1, daySequence: 1 }
  const before = { ...testState('bench - - -'), planSession }
  for (const set of before.workout.exercises[0]!.sets) set.goal = { weight: '35', reps: '8' }
  const typed = { type: '@workout/SET_WEIGHT', exerciseIndex: 0, setIndex: 0 } as const
  // A typed weight changes the aims of the sets below it. It is erased again before the change,
  // and neither the 40 nor the 35 of the bench may remain as an aim.
  const { state } = run(before, [
    { ...typed, weight: '40' },
    { ...typed, weight: null },
    { type: '@workout/CHANGE_EXERCISE', newExercise: free, exerciseIndex: 0 },
  ])
  expect(goals(state.workout.exercises[0]!.sets)).toBe('- - -')
})

it('a record stays with its set when a superset parts', () => {
  const before = testState('[row 40x8! 60x8! -', 'lat 55x10! - -]')
  // The record has to be set before the superset parts. It belongs to the set with 60, which lies
  // in row's second round and therefore moves to the new row.
  const { state } = run(before, [
    { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 },
    {
      type: '@workout/CHANGE_EXERCISE',
      exerciseIndex: 1,
      newExercise: pullUp,
      leavesFinished: true,
    },
  ])
  const [record] = state.progresses
  const row = state.workout.exercises.find(({ key }) => key === record?.workoutExerciseId)
  // In the new row that set comes first. Had the record kept the key of the old row, the first set
  // there would be the one with 40, and the keys would differ.
  expect(row?.sets[0]?.key).toBe(record?.set.id)
})

it('the other member of a superset that parts goes on asking for what was done', () => {
  const before = testState('[row x8! -', 'lat 55x10! -]')
  for (const set of before.workout.exercises[0]!.sets) set.goal = { weight: '35', reps: '8' }
  const { state } = run(before, [
    { type: '@workout/SET_WEIGHT', exerciseIndex: 0, setIndex: 0, weight: '40' },
    {
      type: '@workout/CHANGE_EXERCISE',
      exerciseIndex: 1,
      newExercise: pullUp,
      leavesFinished: true,
    },
  ])
  expect(printState(state)).toEqual(['[row 40x8!', 'lat 55x10!]', '[row -', 'pullUp -]'])
  // The typed 40 had replaced the planned 35 as the aim of row's second set. It must still be
  // there after that set has moved to the third row of the list.
  expect(goals(state.workout.exercises[2]!.sets)).toBe('40')
})

it('moves a member within its superset', () => {
  const before = testState('bench -', '[curl -', '+dip -', 'row -]')
  // These positions count within the superset: 0 is curl, although a bench stands above it in the
  // list.
  const payload = { fromIndexes: [0], toIndexes: [2] } as const
  const type = '@workout/MOVE_SUPERSET_EXERCISE'
  const { state } = run(before, { type, supersetIndex: 2, payload })
  // The markers follow the new order, so dip now opens the superset and curl closes it.
  expect(printState(state)).toEqual(['bench -', '[dip -', '+row -', 'curl -]'])
})
