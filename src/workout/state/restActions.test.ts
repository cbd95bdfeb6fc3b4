import { expect, it } from 'vitest'
import { testExercise } from '../exercises/testExercise'
import { NOW, printState, run, testState } from './testState'
import type { WorkoutState } from './types'
import type { WorkoutAction } from './workoutReducer'

const first = { exerciseIndex: 0, setIndex: 0 }
/**
 * The start of 10 tells a countdown that goes on from one that was started anew at NOW.
 */
const resting = (restTime: number, started = true): Partial<WorkoutState> => ({
  timer: { started, restTime: restTime * 1000, clockDateStart: 10 },
})

it.each([
  {
    name: 'ticks a set and starts the rest before the next one',
    rows: ['bench 100x8 -@90'],
    at: [0, 0],
    after: ['bench 100x8! -@90'],
    rest: 90,
    effects: ['restStarted'],
  },
  {
    name: 'writes the rest that was really taken to the set',
    rows: ['bench 100x8!', 'squat 100x8! 100x8@90 -@60'],
    at: [1, 1],
    state: resting(105),
    after: ['bench 100x8!', 'squat 100x8! 100x8!@105 -@60'],
    rest: 60,
    effects: ['restStarted'],
  },
  {
    name: 'keeps the rest before the first set of a row',
    rows: ['bench 100x8!', 'squat 100x8@60 -@30'],
    at: [1, 0],
    state: resting(105),
    after: ['bench 100x8!', 'squat 100x8!@60 -@30'],
    rest: 30,
    effects: ['restStarted'],
  },
  {
    name: 'keeps the rests of the first row as they were planned',
    rows: ['bench 100x8! 100x8@60 -@30'],
    at: [0, 1],
    state: resting(105),
    after: ['bench 100x8! 100x8!@60 -@30'],
    rest: 30,
    effects: ['restStarted'],
  },
  {
    name: 'goes on with the length it had when rests do not start by themselves',
    rows: ['bench 100x8 -@90'],
    at: [0, 0],
    startsRests: false,
    state: resting(30),
    after: ['bench 100x8! -@90'],
    rest: 30,
  },
  {
    name: 'takes the next set from the other member of a superset',
    rows: ['[curl 20x8 -@90', 'dip 10x8@15 -]'],
    at: [0, 0],
    after: ['[curl 20x8! -@90', 'dip 10x8@15 -]'],
    rest: 15,
    effects: ['restStarted'],
  },
  {
    name: 'still starts a rest after the very last set',
    rows: ['bench 100x8@90'],
    at: [0, 0],
    after: ['bench 100x8!@90'],
    rest: 90,
    effects: ['activityOver'],
  },
  {
    name: 'starts the rest between two rounds after the last one, too',
    rows: ['[curl 20x8!@60', 'dip 10x8]'],
    at: [1, 0],
    after: ['[curl 20x8!@60', 'dip 10x8!]'],
    rest: 60,
    effects: ['activityOver'],
  },
  {
    name: 'leaves an incomplete set alone',
    rows: ['bench 100x -@90'],
    at: [0, 0],
    after: ['bench 100x -@90'],
  },
  {
    name: 'leaves the sets of an edited log alone',
    rows: ['bench 100x8 -@90'],
    at: [0, 0],
    state: { config: { isEditMode: true, isRoutineMode: false } },
    after: ['bench 100x8 -@90'],
  },
  {
    name: 'reports a set that is not there',
    rows: ['bench 100x8'],
    at: [0, 5],
    after: ['bench 100x8'],
    effects: ['failed'],
  },
])('completing a set $name', ({ rows, at, after, rest, effects = [], ...given }) => {
  const [exerciseIndex = 0, setIndex = 0] = at
  // The case's state replaces the whole timer or config, as the spread is shallow.
  const before = { ...testState(...rows), ...given.state }
  const { startsRests = true } = given
  const type = '@workout/SCHEDULE_TIMER'
  const { state, ...done } = run(before, { type, exerciseIndex, setIndex }, { startsRests })
  expect(printState(state)).toEqual(after)
  // Compares identity, not content: an action that changes nothing must return the very object it
  // was given, even when it reports a failure.
  if (rest === undefined) expect(state).toBe(before)
  else expect(state.timer).toMatchObject({ restTime: rest * 1000, clockDateStart: NOW })
  // Compares the whole list, so an effect too many fails as well.
  expect(done.effects.map((effect) => effect.type)).toEqual(effects)
})

it('tells the lock screen which set comes next, and when', () => {
  const state = testState('bench 100x8', 'squat -@90')
  const type = '@workout/SCHEDULE_TIMER'
  // The bench has no rest, so the 90 seconds can only come from the squat set that follows. Its
  // index 0 is shown as set 1.
  const { effects } = run(state, { type, ...first })
  expect(effects).toMatchObject([
    { activity: { exercise: { id: 'squat' }, setSequence: 1, timerEndTime: NOW + 90_000 } },
  ])
})

// Unlike SCHEDULE_TIMER, which ignores a done set, the check box takes the tick away. It leaves
// the clock alone then, so the start stays at 10; only a newly completed set moves it to NOW.
it.each([
  { name: 'unticks a done set, whose rest goes on', set: '100x8!', after: '100x8', start: 10 },
  { name: 'ticks a complete set and starts its rest', set: '100x8', after: '100x8!', start: NOW },
  { name: 'does not tick half a set', set: '100x', after: '100x', start: 10 },
])('the check box $name', ({ set, after, start }) => {
  const type = '@workout/APPROVE_SET'
  const before = { ...testState(`bench ${set} -@90`), ...resting(60) }
  const { state } = run(before, { type, ...first })
  expect(printState(state)).toEqual([`bench ${after} -@90`])
  expect(state.timer.clockDateStart).toBe(start)
})

/**
 * Work goes round by round: after curl's first set comes dip's first, then curl's second.
 */
const superset = ['[curl 20x8! -', 'dip - -]']

// "timer" is the expected start and length in seconds. Only the set that the countdown leads to
// changes it: dip's first set turns 60 into 45, while curl's second gets its own 45 and leaves 60
// running. A running countdown keeps its start of 10, and one that was not started begins at NOW.
it.each([
  { name: 'the next set of a superset', rows: superset, at: [1, 0], timer: [10, 45] },
  { name: 'the one after that', rows: superset, at: [0, 1], timer: [10, 60] },
  { name: 'a later set of the row', rows: ['bench - -'], at: [0, 1], timer: [10, 60] },
  {
    name: 'the first set before any rest',
    rows: ['bench -'],
    at: [0, 0],
    timer: [NOW, 45],
    isNew: true,
  },
])('a changed rest before $name', ({ rows, at: [row = 0, set = 0], timer, isNew }) => {
  const before = { ...testState(...rows), ...resting(60, !isNew) }
  const type = '@workout/SET_GOAL_TIMER'
  const { state } = run(before, { type, exerciseIndex: row, setIndex: set, restTimeMs: 45_000 })
  // The set takes the new rest in each case, whether or not the countdown follows.
  expect(state.workout.exercises[row]?.sets[set]?.timer).toBe(45_000)
  expect([state.timer.clockDateStart, state.timer.restTime / 1000]).toEqual(timer)
  expect(state.timer.started).toBe(true)
})

/**
 * Sets the running rest and is also remembered as the chosen one, which later fills sets that have
 * no rest.
 */
const chooseRest = { type: '@workout/SET_REST_TIME', restTimeMs: 90_000 } as const
const complete = { type: '@workout/SCHEDULE_TIMER', ...first } as const
const addSet = { type: '@workout/ADD_SET', exerciseIndex: 0 } as const
/**
 * The empty history gives the squat no rest of its own, so a rest in the result must come from the
 * one in force.
 */
const addSquat: WorkoutAction = {
  type: '@workout/ADD_EXERCISES',
  exercises: [testExercise({ id: 'squat' })],
  history: [],
  isSuperset: false,
  autofillSetsEnabled: false,
}

// A rest in force fills gaps but never replaces a rest that a set brings along, so an added squat
// set stays at 180 although 90 was chosen. Within a superset only the first member is filled. In
// the last case completing the bench leaves a rest of 0, since the squat has none; the added bench
// set then comes up next and lends the clock its 60.
it.each<{ name: string; rows: string[]; actions: WorkoutAction[]; after: string[]; rest?: number }>(
  [
    {
      name: 'a set that is added, whatever the last one had',
      rows: ['bench 80x5!@60'],
      actions: [chooseRest, addSet],
      after: ['bench 80x5!@60 -@90'],
    },
    {
      name: 'no later set that is added to an exercise with another rest',
      rows: ['bench 80x5! -@90', 'squat -@180'],
      actions: [chooseRest, { ...addSet, exerciseIndex: 1 }],
      after: ['bench 80x5! -@90', 'squat -@180 -@180'],
    },
    {
      name: 'a round that is added to a superset, which has no rest within',
      rows: ['[curl 20x8!', 'dip 0x8!]'],
      actions: [chooseRest, addSet],
      after: ['[curl 20x8! -@90', 'dip 0x8! -]'],
    },
    {
      name: 'an exercise that is added',
      rows: ['bench 80x5! -@90'],
      actions: [chooseRest, addSquat],
      after: ['bench 80x5! -@90', 'squat -@90'],
    },
    {
      name: 'the next exercise, if it was chosen before the first set',
      rows: ['bench 80x5', 'squat - -'],
      actions: [chooseRest, complete],
      after: ['bench 80x5!@90', 'squat -@90 -'],
    },
    {
      name: 'the next round of a superset',
      rows: ['[curl 20x8 -', 'dip 0x8 -]'],
      actions: [chooseRest, complete, { ...complete, exerciseIndex: 1 }],
      after: ['[curl 20x8!@90 -@90', 'dip 0x8! -]'],
    },
    {
      name: 'no set that has another one',
      rows: ['bench 80x5', 'squat -@180'],
      actions: [chooseRest, complete],
      after: ['bench 80x5!@90', 'squat -@180'],
      rest: 180,
    },
    {
      name: 'nothing that was planned without one, if none was chosen',
      rows: ['bench 80x5@60', 'squat -'],
      actions: [complete],
      after: ['bench 80x5!@60', 'squat -'],
      rest: 0,
    },
    {
      name: 'the clock, where a set with a rest is put before one without',
      rows: ['bench 80x5@60', 'squat -'],
      actions: [complete, addSet],
      after: ['bench 80x5!@60 -@60', 'squat -'],
      rest: 60,
    },
  ],
)('the rest in force holds for $name', ({ rows, actions, after, rest = 90 }) => {
  // The actions run one after another on the same state, and their order matters: a rest chosen
  // before the first set is written to that set and then passed on when it is completed.
  const { state } = run(testState(...rows), actions)
  expect(printState(state)).toEqual(after)
  expect(state.timer.restTime).toBe(rest * 1000)
})

/**
 * Its 105 seconds occur in none of the planned rows, so wherever they appear they come from this
 * action.
 */
const longer = { type: '@workout/SET_REST_TIME', restTimeMs: 105_000 } as const
const completeSquat = { ...complete, exerciseIndex: 1 }

// The set after the rest is sought onwards from the one just done, not from the top of the list.
// After the last set there is none, so 105 goes to the timer and to no row. In the last case 105
// is written to the bench; the squat set done instead keeps its 90, and the next squat set brings
// the countdown back to 90.
it.each<{ name: string; rows: string[]; actions: WorkoutAction[]; after: string[]; rest?: number }>(
  [
    {
      name: 'the set after the one just done, whatever was left open above',
      rows: ['bench -@60 -@60', 'squat 80x5@90 -@90 -@90'],
      actions: [completeSquat, longer],
      after: ['bench -@60 -@60', 'squat 80x5!@90 -@105 -@90'],
    },
    {
      name: 'the next open one, where that was done before',
      rows: ['bench 60x8@60', 'squat 80x5!@90', 'row -@30'],
      actions: [complete, longer],
      after: ['bench 60x8!@60', 'squat 80x5!@90', 'row -@105'],
    },
    {
      name: 'none after the last of the list',
      rows: ['bench -@60', 'squat 80x5@90'],
      actions: [completeSquat, longer],
      after: ['bench -@60', 'squat 80x5!@90'],
    },
    {
      name: 'none that is done elsewhere instead',
      rows: ['bench 60x8@60 -@60', 'squat 80x5!@90 80x5@90 -@90'],
      actions: [complete, longer, { ...completeSquat, setIndex: 1 }],
      after: ['bench 60x8!@60 -@105', 'squat 80x5!@90 80x5!@90 -@90'],
      rest: 90,
    },
  ],
)('the running rest is that of $name', ({ rows, actions, after, rest = 105 }) => {
  const { state } = run(testState(...rows), actions)
  expect(printState(state)).toEqual(after)
  expect(state.timer.restTime).toBe(rest * 1000)
})

const second = { exerciseIndex: 1, setIndex: 1 }
/**
 * The set has a rest of 90 when it turns into a drop set, so each test also requires that this old
 * rest goes away.
 */
const becomesDropSet = {
  type: '@workout/SET_WORKOUT_SET_TYPE',
  ...second,
  setType: 'DROPSET',
} as const

it.each<{ name: string; actions: WorkoutAction[] }>([
  { name: 'follows at once', actions: [{ ...complete, ...second }] },
  { name: 'waits while the rest is changed', actions: [longer] },
  { name: 'gets another one above it', actions: [{ type: '@workout/ADD_SET_ABOVE', ...second }] },
])('a drop set has no rest, though it $name', ({ actions }) => {
  const before = testState('bench 60x8!', 'squat 80x5@90 60x5@90 -@90')
  const { state } = run(before, [completeSquat, becomesDropSet, ...actions])
  // Looks drop sets up by type, since a set added above moves them away from their old index.
  const dropSets = state.workout.exercises[1]!.sets.filter(({ type }) => type === 'DROPSET')
  // A missing rest and a rest of 0 count as the same.
  expect(dropSets.map(({ timer }) => timer || 0)).toEqual(dropSets.map(() => 0))
})

it('the rest that is chosen for all sets of an exercise is for none of its drop sets', () => {
  const before = testState('bench 60x8!', 'squat 80x5@90 60x5@90 -@90')
  const all = { type: '@workout/SET_EXERCISE_GOAL_TIMERS', exerciseIndex: 1 } as const
  const { state } = run(before, [completeSquat, becomesDropSet, { ...all, restTimeMs: 60_000 }])
  // The squat set that is already done takes the 60 as well; only the drop set is passed over.
  expect(printState(state)).toEqual(['bench 60x8!', 'squat 80x5!@60 60x5 -@60'])
})

// Outside the editor the added squat would take the chosen 90. In edit mode, added sets are not
// filled from the rest in force.
it('in a routine each exercise has a rest of its own', () => {
  const routine = { ...testState('bench -'), config: { isEditMode: true, isRoutineMode: true } }
  const { state } = run(routine, [
    { ...chooseRest, type: '@workout/SET_GOAL_TIMER', ...first },
    addSquat,
  ])
  expect(printState(state)).toEqual(['bench -@90', 'squat -'])
})

it('whoever starts a hold has ended the rest before it, which stays in force', () => {
  const before = { ...testState('plank x60! -@90'), ...resting(90) }
  // Changing the timer in place is harmless to other tests, because resting builds a new one on
  // each call.
  before.timer.clockDateStart = NOW - 20_000
  // The first action moves the start back to NOW - 90,000, so that the rest ends exactly now. The
  // second finds it over and returns early, which is why a single effect is expected.
  const ends = run(before, [{ type: '@workout/END_REST' }, { type: '@workout/END_REST' }])
  expect(ends.state.timer).toMatchObject({ clockDateStart: NOW - 90_000, restTime: 90_000 })
  expect(ends.effects).toEqual([{ type: 'activityOver' }])
})

it('the lock screen follows the rest that is chosen', () => {
  const before = { ...testState('bench 80x5! -'), ...resting(60) }
  before.timer.clockDateStart = NOW - 20_000
  // The countdown keeps its start 20 seconds ago, so 90 seconds end at NOW + 70,000. With 10
  // seconds the end is already past, and the activity is closed instead of shown.
  const { effects } = run(before, [chooseRest, { ...chooseRest, restTimeMs: 10_000 }])
  expect(effects).toMatchObject([
    { type: 'restStarted', activity: { setSequence: 2, timerEndTime: NOW + 70_000 } },
    { type: 'activityOver' },
  ])
})
