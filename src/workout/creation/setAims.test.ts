/*
 * Checks what an untouched set asks for, given the plan, the last log and what was typed into
 * other sets. The first table calls withAims directly; most later tests run actions through the
 * reducer and compare the goals of the first exercise as one line of text. Plans and logs are
 * written in the same short form, which setsOf turns into sets. The goals are compared, not the
 * typed values, so a set that was filled in still shows its own goal.
 */
import { expect, it } from 'vitest'
import type { SetType } from '#/api'
import { testExercise } from '../exercises/testExercise'
import { testSet, testWorkout } from '../history/testWorkout'
import { aimsOf, emptyGoal } from '../state/building'
import { run, testState } from '../state/testState'
import type { WorkoutState } from '../state/types'
import type { WorkoutAction } from '../state/workoutReducer'
import { lastResult, ofSameKind, withAims } from './setAims'

/** "40x10" for each set of the first exercise: what its cells show in grey. */
const aims = ({ workout }: WorkoutState) =>
  workout.exercises[0]!.sets.map(({ goal }) => `${goal?.weight ?? 0}x${goal?.reps ?? 0}`).join(' ')

/**
 * Any other first character, such as a digit, "-" or "N", finds nothing here and falls back to
 * NORMAL.
 */
const letters: Record<string, SetType> = { W: 'WARM_UP', D: 'DROPSET' }

/** "W20x10" is a warm-up, "D20x10" a drop set. */
const setsOf = (text: string) =>
  text.split(' ').map((set) => {
    // An empty part becomes 0: "x12" is a weight of 0 with 12 repetitions. A "-" gives NaN, which
    // does no harm where only the type is read.
    const [weight, reps] = set.replace(/[WD]/, '').split('x').map(Number)
    return testSet({ type: letters[set[0]!] ?? 'NORMAL', weight, reps })
  })

// The log has two sets for three of today, so the third goes on from the second: 50x8 twice.
// Planned numbers replace only their own half, so a planned 60 keeps the repetitions 10, 8 and 8.
// A planned range leaves the repetitions empty.
it.each([
  { name: 'the weight of the last time', planned: { reps: '12' }, aims: '45x12 50x12 50x12' },
  { name: 'the planned weight', planned: { weight: '60' }, aims: '60x10 60x8 60x8' },
  { name: 'a planned range', planned: { minReps: '8', maxReps: '12' }, aims: '45x- 50x- 50x-' },
  { name: 'nothing in other units', units: ['TIME' as const], aims: '-x- -x- -x-' },
  { name: 'no warm-up', last: 'W20x10 45x10 50x8', aims: '45x10 50x8 50x8' },
  {
    name: 'a warm-up as one itself',
    last: 'W20x10 45x10',
    asked: 'W W -',
    aims: '20x10 20x10 45x10',
  },
  { name: 'nothing as the first warm-up', asked: 'W - -', aims: '-x- 45x10 50x8' },
])('a set aims at $name', ({ planned, aims, last = '45x10 50x8', asked = '- - -', ...given }) => {
  const [row] = testState(`bench${' -'.repeat(3)}`).workout.exercises
  // This brings in the units of the case that has them, while the log keeps those of testExercise.
  Object.assign(row!, given)
  const types = setsOf(asked)
  const log = { units: testExercise({}).units, sets: setsOf(last) }
  row!.sets.forEach((set, index) => {
    // withAims is given nothing but the row, so the last results must be on it beforehand.
    const prevResult = lastResult(log, types, index)
    const goal = { ...emptyGoal(), ...planned }
    Object.assign(set, { type: types[index]!.type, prevResult, goal })
  })
  // Here a missing goal shows as "-", where the helper aims would print 0.
  const goals = withAims(row!).sets.map(({ goal }) => `${goal?.weight ?? '-'}x${goal?.reps ?? '-'}`)
  expect(goals.join(' ')).toBe(aims)
})

/**
 * Two actions, the weight first; slice(0, 1) below takes the weight alone.
 */
const typed = (setIndex: number, weight: string, reps: string): WorkoutAction[] => [
  { type: '@workout/SET_WEIGHT', exerciseIndex: 0, setIndex, weight },
  { type: '@workout/SET_REPS', exerciseIndex: 0, setIndex, reps },
]
const more = { type: '@workout/ADD_SET', exerciseIndex: 0 } as const

// An untouched set follows the one above as long as both were planned with the same weight. With
// 40x12 40x10 40x8 planned, a typed 45x9 turns the others into 45x10 and 45x8: the weight moves
// on, the planned repetitions stay. With 40, 40 and 45 planned, typing 45 and then 40 leaves the
// third at 45, because the plan already had a change of weight there.
it.each([
  { name: 'what was typed above', actions: typed(0, '40', '10'), after: '0x0 40x10 40x10' },
  {
    name: 'each correction of it',
    actions: [...typed(0, '4', '1'), ...typed(0, '40', '10'), ...typed(1, '45', '8')],
    after: '0x0 40x10 45x8',
  },
  {
    name: 'a 0 once it was lifted',
    planned: '40x8 40x8 40x8',
    actions: [...typed(0, '0', '').slice(0, 1), ...typed(1, '0', '8')],
    after: '40x8 40x8 0x8',
  },
  { name: 'it while it is typed', actions: typed(0, '24.', '1'), after: '0x0 24x1 24x1' },
  {
    name: 'it as an added set',
    actions: [more, ...typed(2, '40', '10')],
    after: '0x0 0x0 0x0 40x10',
  },
  {
    name: 'only its weight, if repetitions are planned',
    planned: 'x12 x12 x12',
    actions: [...typed(0, '40', '12'), ...typed(1, '45', '8')],
    after: '0x12 40x12 45x12',
  },
  {
    name: 'a weight that was to be the same',
    planned: '40x12 40x10 40x8',
    actions: typed(0, '45', '9'),
    after: '40x12 45x10 45x8',
  },
  {
    name: 'it from where it was to be the same',
    planned: '50x5 40x8 40x8',
    actions: [...typed(0, '40', '5'), ...typed(1, '45', '8'), ...typed(1, '42.5', '8')],
    after: '50x5 40x8 42.5x8',
  },
  {
    name: 'no other weight that happens to be planned for it',
    planned: '40x12 40x12 45x12',
    actions: [...typed(0, '45', '12'), ...typed(1, '40', '12')],
    after: '40x12 45x12 45x12',
  },
  {
    name: 'no warm-up',
    planned: 'W40x12 40x12 40x12',
    actions: typed(0, '20', '12'),
    after: '40x12 40x12 40x12',
  },
])('an empty set follows $name', ({ actions, planned = 'x x x', after }) => {
  const state = testState('bench - - -')
  // In the default "x x x" weight and repetitions are 0, which stands for nothing planned.
  setsOf(planned).forEach((set, index) => {
    const { type } = set
    Object.assign(state.workout.exercises[0]!.sets[index]!, { type, goal: aimsOf(set) })
  })
  expect(aims(run(state, actions).state)).toBe(after)
})

/** The bench press with its first set, after its last log. */
function afterLog(last: string, autofillSetsEnabled = false) {
  const log = testWorkout({ id: 'log', records: ['bench'], startedAt: 900 })
  log.workoutExercises[0]!.sets = setsOf(last)
  const picked = { exercises: [testExercise({ id: 'bench' })], history: [log], isSuperset: false }
  const add = { type: '@workout/ADD_EXERCISES', ...picked, autofillSetsEnabled } as const
  // The default state is made anew for each call, so several runs can share one log without
  // affecting each other.
  return (actions: WorkoutAction[], state = testState()) =>
    run(state, [add, ...actions], { history: () => [log] }).state
}

// If the weight rose the last time, the higher one is asked for only while today's is below it:
// after 60 70 70, 65 leads to 70, but 75 stays 75. If it fell, the lower one is asked for only
// while today's is above it: after 35 35 32.5, 40 ends at 32.5, but 25 stays 25. Where the weight
// stayed the same, today's is repeated.
it.each([
  { last: '60 70 70', today: '75', asked: '75 75' },
  { last: '60 70 70', today: '65', asked: '70 70' },
  { last: '35 35 32.5', today: '25', asked: '25 25' },
  { last: '35 35 32.5', today: '40', asked: '40 32.5' },
  { last: '60 70 80', today: '65', asked: '70 80' },
  { last: '100 80 80', today: '105', asked: '80 80' },
  { last: '20 25', today: '22.5', asked: '25 25' },
])('$today after $last leaves $asked: the order of the last time', ({ last, today, asked }) => {
  // Puts x8 before each space and at the end: "20 25" becomes "20x8 25x8".
  const log = last.replace(/ |$/g, 'x8$&')
  // The first set is cut off, as its own goal is not in question.
  const weights = (state: WorkoutState) => aims(state).replaceAll('x8', '').split(' ').slice(1)
  const next = typed(0, today, '8')
  const isThree = last.split(' ').length === 3
  // The outcome must not depend on whether the sets are added after typing or before it.
  expect(weights(afterLog(log)([...next, more, more])).join(' ')).toBe(asked)
  expect(weights(afterLog(log)([more, more, ...next])).join(' ')).toBe(asked)
  // Autofill makes as many sets as the log has, so a log of two would leave one weight too few to
  // compare.
  if (isThree) expect(weights(afterLog(log, true)(next)).join(' ')).toBe(asked)
})

const lastResults = ({ workout }: WorkoutState) =>
  workout.exercises[0]!.sets.map(({ prevResult }) => prevResult?.weight ?? '-').join(' ')

const setType = (setType: SetType, setIndex = 0) =>
  ({ type: '@workout/SET_WORKOUT_SET_TYPE', exerciseIndex: 0, setIndex, setType }) as const

it('an added set has its own last result', () => {
  const after = afterLog('W20x10 45x10 50x8')
  // The log has two working sets for three of today, so the last one has no result. Once the first
  // is a warm-up it takes the 20, and the others move to 45 and 50.
  expect(lastResults(after([more, more]))).toBe('45 50 -')
  expect(lastResults(after([more, more, setType('WARM_UP')]))).toBe('20 45 50')
})

// In the first case the log rose from 30 to 50, so its 50x10 is asked for. In the others there is
// no such step, and today's 32.5x12 is repeated.
it.each([
  { last: '30x12 50x10 50x8', added: '50x10', next: '55x9' },
  { last: '30x12 30x10', added: '32.5x12', next: '55x9' },
  { last: '30x12', added: '32.5x12', next: '55x9' },
])('after $last, a set that is added to 32.5x12 asks for $added', ({ last, added, next }) => {
  const after = afterLog(last)
  const one = [...typed(0, '32.5', '12'), more]
  // Without autofill the first set has no goal of its own, hence 0x0.
  expect(aims(after(one))).toBe(`0x0 ${added}`)
  expect(aims(after([...one, ...typed(1, '55', '9'), more]))).toBe(`0x0 ${added} ${next}`)
})

it('sets are compared with those of their kind', () => {
  const [today, last] = [setsOf('60x9 60x8 D40x12'), setsOf('60x8 D40x10')]
  const beside = today.map((_, index) => ofSameKind(today, index, last))
  // The place counts within the kind. The second working set has no counterpart in a log with one,
  // and the drop set is the first of its kind, so it meets D40x10.
  expect(beside.map(({ place, same }) => same[place]?.reps)).toEqual([8, undefined, 10])
})

it('a drop set tells only another drop set what to weigh', () => {
  const after = afterLog('60x8 D40x12')
  const added = [...typed(0, '60', '9'), more]
  // The logged drop set is passed over, and the working set above is repeated.
  expect(aims(after(added))).toBe('0x0 60x9')
  const dropped = [...added, setType('DROPSET', 1)]
  expect(aims(after(dropped))).toBe('0x0 40x12')
  // The added working set goes on from 60x9, not from the 45 of the drop set between them.
  expect(aims(after([...dropped, ...typed(1, '45', '12'), more]))).toBe('0x0 40x12 60x9')
  // One more working set comes before it.
  expect(aims(after([...added, more, setType('DROPSET', 2)]))).toBe('0x0 60x9 40x12')
})

// No working set stands above the added one in either case, so the drop set's numbers are used.
it.each([
  { last: 'D40x12 D40x12', asked: '40x12 40x12 40x12' },
  { last: 'W20x10 D40x12', asked: '20x10 40x12 40x12' },
])('a set that is added after $last goes on from the drop set', ({ last, asked }) => {
  expect(aims(afterLog(last, true)([more]))).toBe(asked)
})

it('a set that is added to an untouched one asks for its last result, until that one is done', () => {
  const after = afterLog('55x9 55x8')
  expect(aims(after([more]))).toBe('0x0 55x8')
  // The log had 55 twice, so the 60x9 just done is repeated, repetitions included.
  expect(aims(after([more, ...typed(0, '60', '9')]))).toBe('0x0 60x9')
})

it('a set that becomes a warm-up asks for one, and for its own aims once it is none again', () => {
  const after = afterLog('W30x12 50x10 60x8', true)
  const working = [setType('NORMAL')]
  expect(aims(after([]))).toBe('30x12 50x10 60x8')
  // Three working sets now face two logged ones: the first two take 50x10 and 60x8, and the third
  // goes on from the second.
  expect(aims(after(working))).toBe('50x10 60x8 60x8')
  expect(aims(after([...working, setType('WARM_UP')]))).toBe('30x12 50x10 60x8')
  // The remaining warm-up is now the first of its kind and takes 30x12. The third set has no
  // logged counterpart left and follows the first.
  expect(aims(afterLog('W30x12 W40x10 50x8', true)(working))).toBe('50x8 30x12 50x8')
  // It never was one: only its weight goes.
  const withoutWarmUp = afterLog('50x10 50x8', true)
  // The log has no warm-up to offer a weight, so only the 10 repetitions stay, and the second set
  // becomes the first working set with 50x10.
  expect(aims(withoutWarmUp([setType('WARM_UP')]))).toBe('0x10 50x10')
  expect(aims(withoutWarmUp([setType('WARM_UP'), setType('NORMAL')]))).toBe('50x10 50x8')
})

// "2N" makes a working set of the third one.
it.each([
  { planned: '90x8 90x8 D65x12', changes: '2N', after: '90x8 92x8 92x12' },
  { planned: '90x8 90x8 D65x12', changes: '2W 2N', after: '90x8 92x8 92x12' },
  { planned: '90x8 90x8 D65x12', changes: '2N 2D', after: '90x8 92x8 65x12' },
  { planned: '60x8 50x10 40x12', changes: '1D', after: '60x8 50x10 40x12' },
  { planned: '60x8 50x10 40x12', changes: '1D 1N', after: '60x8 50x10 40x12' },
  { planned: '60x8 50x10 40x12', changes: '1W 1D 1N', after: '60x8 50x10 40x12' },
  // There is no working set above that could tell what to weigh.
  { planned: 'W20x10 D40x12', changes: '1N', after: '20x10 40x12' },
  { planned: '90x8 D65x12', changes: '0W 1N', after: '0x8 65x12' },
  // A planned set knows its own weight.
  { planned: '60x8 60x8', changes: '0D', after: '60x8 60x8' },
  { planned: '90x8 D65x12', changes: '0W 1N 0N', after: '90x8 92x12' },
])('$planned with its first set done with 92 asks for $after after $changes', (given) => {
  const state = testState('bench - - -')
  const [row] = state.workout.exercises
  row!.sets = setsOf(given.planned).map((set, index) => ({
    ...row!.sets[index]!,
    type: set.type,
    goal: aimsOf(set),
  }))
  // Each change is read character by character, so the index of the set must be a single digit.
  const changes = given.changes
    .split(' ')
    .map(([setIndex, letter]) => setType(letters[letter!] ?? 'NORMAL', Number(setIndex)))
  // Take 90x8 90x8 D65x12 with 2N: the second set was planned like the first and follows it to 92.
  // The third gives up the weight of a drop set for 92 but keeps its 12 repetitions; 2D brings the
  // 65 back.
  expect(aims(run(state, [...typed(0, '92', '8'), ...changes]).state)).toBe(given.after)
})

it('a weight that turns out to be that of a warm-up leaves the working sets again', () => {
  // The order matters: 20 is typed while the set still counts as a working set, and only then does
  // it become a warm-up.
  const late = [...typed(0, '20', '8'), setType('WARM_UP')]
  // The working sets start again from the first logged results, without a trace of the 20.
  expect(aims(afterLog('60x10 60x8 60x6', true)(late))).toBe('0x10 60x10 60x8')
  expect(aims(afterLog('60x10 60x8')([more, ...late, more]))).toBe('0x0 60x10 60x8')

  const planned = testState('bench - - -')
  for (const set of planned.workout.exercises[0]!.sets)
    set.goal = aimsOf(testSet({ weight: 40, reps: 8 }))
  // As a working set, the 20 is passed down to the sets that were planned with the same 40.
  expect(aims(run(planned, typed(0, '20', '8')).state)).toBe('40x8 20x8 20x8')
  const next = run(planned, late).state
  // The planned 40 returns below, and the new warm-up loses its weight but not its repetitions.
  expect(aims(next)).toBe('0x8 40x8 40x8')
  // Following still works afterwards: 42.5 in the second set reaches the third.
  expect(aims(run(next, typed(1, '42.5', '8')).state)).toBe('0x8 40x8 42.5x8')
})

it('another exercise has aims of its own, which follow in their turn', () => {
  const before = testState('bench - - -')
  before.planSession = { blockSequence: 1, weekSequence: 1, daySequence: 1 }
  for (const set of before.workout.exercises[0]!.sets) {
    set.goal = aimsOf(testSet({ weight: 60, reps: 8 }))
  }
  const log = testWorkout({ id: 'log', records: ['fly'], startedAt: 900 })
  log.workoutExercises[0]!.sets = setsOf('20x8 20x8 20x8')
  const newExercise = testExercise({ id: 'fly' })
  const change = { type: '@workout/CHANGE_EXERCISE', exerciseIndex: 0, newExercise } as const
  // The 65 is typed and cleared before the exchange, so it must not show up in the new exercise.
  const exchanged = [...typed(0, '65', '8'), ...typed(0, '', ''), change]
  const history = { history: () => [log] }
  // The planned 60 of the bench press is gone, and the results logged for the new exercise are the
  // aims.
  expect(aims(run(before, [...exchanged, ...typed(0, '20', '8')], history).state)).toBe(
    '20x8 20x8 20x8',
  )
  // The first set keeps its own aim of 20, while those below follow the 22.5.
  expect(aims(run(before, [...exchanged, ...typed(0, '22.5', '8')], history).state)).toBe(
    '20x8 22.5x8 22.5x8',
  )
})
