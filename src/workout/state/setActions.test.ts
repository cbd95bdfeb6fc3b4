import { expect, it } from 'vitest'
import { testExercise } from '../exercises/testExercise'
import { printState, run, testState } from './testState'
import type { WorkoutSetGoal, WorkoutSetState } from './types'
import type { WorkoutAction } from './workoutReducer'

const at = { exerciseIndex: 0, setIndex: 0 }

/** The first set after an action on a row with one set. */
function changeSet(action: WorkoutAction, set: Partial<WorkoutSetState>, isBand = false) {
  const state = testState('bench -')
  const [row] = state.workout.exercises
  // The given fields are laid over an empty set, so a case names only what matters to it. Units
  // belong to the row and not to the set, hence the separate flag for bands.
  Object.assign(row!.sets[0]!, set)
  if (isBand) row!.units = ['BAND', 'REPS']
  return run(state, action, { suggestsResults: true }).state.workout.exercises[0]!.sets[0]!
}

const goal = (fields: Partial<WorkoutSetGoal>) => ({ reps: null, weight: null, ...fields })

// An exact number wins over the range, and within the range the upper end wins. A 0 counts as no
// aim, so the third case passes over it and takes 12.
it.each([
  { goal: goal({ maxReps: '12', minReps: '8' }), reps: '12' },
  { goal: goal({ reps: '10', maxReps: '12' }), reps: '10' },
  // The set before it failed, and its cell shows the range.
  { goal: goal({ reps: '0', maxReps: '12', minReps: '8' }), reps: '12' },
  { goal: null, reps: null },
])('approves missing repetitions with $reps', ({ goal, reps }) => {
  expect(changeSet({ type: '@workout/APPROVE_REPS', ...at }, { goal }).reps).toBe(reps)
})

// A typed 50 stays although the goal says 60. Bands of 5 and 10 arrive both as a list and as their
// sum, whereas a goal of 22 without a list must leave the bands empty. Cases that name no bands
// expect an empty list through the default below.
it.each([
  { name: 'the goal', set: { goal: goal({ weight: '60' }) }, weight: '60' },
  { name: 'nothing without a goal', set: { reps: '8' }, weight: null },
  { name: 'what was typed', set: { weight: '50', goal: goal({ weight: '60' }) }, weight: '50' },
  {
    name: "the goal's bands",
    set: { goal: goal({ bandWeights: [5, 10] }) },
    isBand: true,
    weight: '15',
    bandWeights: [5, 10],
  },
  {
    name: 'the weight that a routine has for its bands',
    set: { goal: goal({ weight: '22', bandWeights: [] }) },
    isBand: true,
    weight: '22',
  },
  { name: 'no band without a goal', set: { reps: '8' }, isBand: true, weight: null },
])('approves a weight: $name', ({ set, isBand, weight, bandWeights = [] }) => {
  const approved = changeSet({ type: '@workout/APPROVE_WEIGHT', ...at }, set, isBand)
  expect(approved).toMatchObject({ weight, bandWeights })
})

// The set has 15 repetitions, no weight and no aim. Outside a routine that becomes 0 if the body
// is the load or no band can be chosen; in a routine it has to stay null, which is the default
// that the last case relies on.
it.each([
  { name: 'nothing added to the body', weightType: 'BODYWEIGHT', weight: '0' },
  { name: 'no band where there is none', weightType: 'BAND', hasBands: false, weight: '0' },
  { name: 'a weight that a routine leaves open', weightType: 'BODYWEIGHT', isRoutineMode: true },
] as const)('takes along with typed repetitions: $name', ({ weightType, ...given }) => {
  const { hasBands = true, isRoutineMode = false, weight = null } = given
  const state = testState('exercise x15')
  state.config = { isEditMode: isRoutineMode, isRoutineMode }
  // The action recognises bands by the units of the row but body weight by the exercise, so a band
  // case has to set both.
  if (weightType === 'BAND') state.workout.exercises[0]!.units = ['BAND', 'REPS']
  const context = { exercise: () => testExercise({ weightType }), hasBands: () => hasBands }
  const after = run(state, { type: '@workout/APPROVE_WEIGHT', ...at }, context).state
  expect(after.workout.exercises[0]!.sets[0]).toMatchObject({ reps: '15', weight })
})

// The goal of 10 matters here: were null stored on a body weight exercise, a later approval would
// fill in the 10 that was just erased. On a barbell an empty weight simply stays empty.
it.each([
  { weightType: 'BODYWEIGHT', weight: '0' },
  { weightType: 'BARBELL', weight: null },
] as const)('an erased aim of $weightType leaves $weight', ({ weightType, weight }) => {
  const state = testState('exercise 10x')
  state.workout.exercises[0]!.sets[0]!.goal = goal({ weight: '10' })
  const context = { exercise: () => testExercise({ weightType }) }
  const after = run(state, { type: '@workout/SET_WEIGHT', ...at, weight: null }, context).state
  expect(after.workout.exercises[0]!.sets[0]!.weight).toBe(weight)
})

// These two numbers add up to 6.3999999999999995 in floating point, so the test fails if the sum
// is stored without rounding.
it('adds up the chosen bands', () => {
  const type = '@workout/SET_EXERCISE_SET_BAND'
  expect(changeSet({ type, ...at, selectedBands: [2.3, 4.1] }, {}, true)).toMatchObject({
    weight: '6.4',
    bandWeights: [2.3, 4.1],
  })
})

const prevResult = { weight: '100', reps: '5', rpe: 8, bandWeights: [], units: [] }

// The last effort was 100 for 5 at 8, and the new target is 8 repetitions at 9, which gives 94.
// The expected values tell null from undefined: 30 repetitions leave a goal whose weight is null,
// while a case without `weight` expects no goal weight at all.
it.each([
  { name: 'the weight for the new target', set: { prevResult }, weight: '94' },
  {
    name: 'nothing for repetitions beyond the table',
    set: { prevResult },
    reps: '30',
    weight: null,
  },
  { name: 'nothing beside a typed weight', set: { prevResult, weight: '90' }, weight: undefined },
  { name: 'nothing without a last effort', set: { prevResult: { ...prevResult, rpe: null } } },
  {
    name: 'nothing without an effort to aim at, and keeps the goal',
    set: { prevResult, rpe: null, goal: goal({ weight: '60' }) },
    weight: '60',
  },
  {
    name: 'nothing between two bands',
    set: { prevResult: { ...prevResult, units: ['BAND' as const] } },
  },
])('suggests $name', ({ set, reps = '8', weight }) => {
  // The case is spread after the effort of 9, so a case with `rpe: null` takes that effort away
  // again.
  const changed = changeSet({ type: '@workout/SET_REPS', ...at, reps }, { rpe: 9, ...set })
  expect(changed.goal?.weight).toBe(weight)
})

// The usual suggestion falls as repetitions rise, as from 100 to 94 above. With assistance a
// smaller number means less help and a harder set, so no weight may be suggested.
it('suggests no less assistance for more repetitions', () => {
  const state = testState('dip -')
  Object.assign(state.workout.exercises[0]!.sets[0]!, { prevResult, rpe: 8 })
  const context = {
    suggestsResults: true,
    exercise: () => testExercise({ weightType: 'ASSISTED_WEIGHT' }),
  }
  const after = run(state, { type: '@workout/SET_REPS', ...at, reps: '10' }, context).state
  expect(after.workout.exercises[0]!.sets[0]!.goal?.weight).toBeUndefined()
})

// The second set aims at the finished 100 for 8. It is still open when the third is added, so the
// third can only take over the second one's aim, and both goals must be equal.
it('the next set aims at what was done before it, or was to be done', () => {
  const add: WorkoutAction = { type: '@workout/ADD_SET', exerciseIndex: 0 }
  const before = testState('bench 100x8!@90')
  before.workout.exercises[0]!.sets[0]!.bandWeights = [60, 40]
  const { state } = run(before, [add, add])
  expect(printState(state)).toEqual(['bench 100x8!@90 -@90 -@90'])
  const [, second, third] = state.workout.exercises[0]!.sets
  expect(second).toMatchObject({
    sequence: 2,
    type: 'NORMAL',
    goal: { weight: '100', reps: '8', bandWeights: [60, 40] },
  })
  expect(third?.goal).toEqual(second?.goal)
})

// The goal asked for 15 from bands of 10 and 5, but 20 was lifted. Those bands do not make up 20,
// so only the weight goes on to the next set.
it('the next set does not take the bands of a target that was not followed', () => {
  const before = testState('bench 20x8!')
  before.workout.exercises[0]!.sets[0]!.goal = goal({ weight: '15', bandWeights: [10, 5] })
  const { state } = run(before, { type: '@workout/ADD_SET', exerciseIndex: 0 })
  expect(state.workout.exercises[0]!.sets[1]!.goal).toMatchObject({ weight: '20', bandWeights: [] })
})

/**
 * Three members and one exercise outside the superset, which has to come through both actions
 * unchanged.
 */
const superset = ['[curl 20x8', '+row 50x8', 'dip 0x8]', 'bench -']

it.each([
  {
    name: 'a set in every member of a superset',
    action: { type: '@workout/ADD_SET', exerciseIndex: 1 },
    after: ['[curl 20x8 -', '+row 50x8 -', 'dip 0x8 -]', 'bench -'],
  },
  {
    name: 'a set above another one',
    action: { type: '@workout/ADD_SET_ABOVE', exerciseIndex: 1, setIndex: 0 },
    after: ['[curl 20x8', '+row - 50x8', 'dip 0x8]', 'bench -'],
  },
] as const)('adds $name', ({ action, after }) => {
  const { state } = run(testState(...superset), action)
  expect(printState(state)).toEqual(after)
  // The printed text does not show the numbering. An inserted set first shares its number with the
  // one it pushes down, so this catches a missing `renumber`.
  const sequences = state.workout.exercises[1]!.sets.map(({ sequence }) => sequence)
  expect(sequences).toEqual([1, 2])
})

it('copies the set above, and nothing into the first one', () => {
  const copy = { type: '@workout/SET_PREV_SET_RESULT', exerciseIndex: 0 } as const
  const before = testState('bench 100x8 -')
  // `toBe` asks for the very same object: with no set above, the action must not even produce a
  // new state.
  expect(run(before, { ...copy, setIndex: 0 }).state).toBe(before)
  expect(printState(run(before, { ...copy, setIndex: 1 }).state)).toEqual(['bench 100x8 100x8'])
})
