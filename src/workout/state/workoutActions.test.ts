/*
 * Plays actions through the reducer and compares the state that comes out, mostly in the text form
 * of `testState`. The first half covers how a workout or routine is created, loaded and reset, and
 * which actions must leave the state untouched. The second half is about time: each action gets
 * its own `now`, and `minutesOf` then tells how long the workout has lasted. No store is involved,
 * so a test passes the resulting state on to its next `run` by hand.
 */
import { expect, it } from 'vitest'
import type { RoutineSetDto } from '#/api'
import { minutesOf } from '../arithmetic/workoutLength'
import { testSet, testWorkout } from '../history/testWorkout'
import { routineInitState, workoutInitState } from './initialState'
import { NOW, printState, run, testState } from './testState'
import type { WorkoutState } from './types'
import type { WorkoutAction } from './workoutReducer'

const empty = { ...workoutInitState.workout, name: 'Legs' }

it('a new workout takes nothing over from the one that it replaces but the state of the app', () => {
  // Each field set here differs from a fresh state, so one that was carried over would show in the
  // comparison below.
  const before = {
    ...testState('bench 100x8!'),
    appState: 'background',
    workoutState: { showErrors: true },
    timer: { started: true, restTime: 90_000, clockDateStart: 5 },
    planSession: { blockSequence: 1, weekSequence: 1, daySequence: 1 },
  }
  const { state, effects } = run(before, { type: '@workout/CREATE', workout: empty })
  // The lock screen still shows the replaced workout, so its end has to be announced.
  expect(effects).toEqual([{ type: 'activityOver' }])
  expect(state).toEqual({
    ...workoutInitState,
    appState: 'background',
    inProgress: true,
    workout: empty,
    timer: { started: false, restTime: 0, clockDateStart: NOW },
    planSession: null,
  })
})

it('a logged workout opens with everything done, under its own id and times', () => {
  const workout = testWorkout({ id: 'log', createdAt: 5, syncedAt: 6, routineId: 'routine' })
  // A logged zero is a value. It has to open as the text "0", for with null in both cells the set
  // would print as "-!".
  workout.workoutExercises[0]!.sets = [testSet({ weight: 0, reps: 0 }), testSet({ weight: 72.5 })]
  const { state } = run(testState('bench -'), { type: '@workout/LOAD_WORKOUT_DTO', workout })
  expect(printState(state)).toEqual(['squat 0x0! 72.5x5!'])
  const positions = state.workout.exercises[0]?.sets.map(({ sequence }) => sequence)
  expect(positions).toEqual([1, 2])
  expect(state).toMatchObject({ inProgress: true, config: { isEditMode: true } })
  expect(state.workout).toMatchObject({
    id: 'log',
    createdAt: 5,
    syncedAt: 6,
    routineId: 'routine',
  })
})

// A value of the set's own goes before a range: 8 repetitions win over a maximum of 12. Where
// there is none, the maximum or minimum that is given fills in. A `timer` of 0 counts as none, so
// the third case takes its rest of 30000 ms from the minimum.
it.each([
  { name: 'its editor', set: { maxReps: 10, maxRestTimeMs: 90_000 }, reps: '10', timer: 90_000 },
  { name: 'a log', set: { reps: 8, maxReps: 12, timer: 60_000 }, reps: '8', timer: 60_000 },
  {
    name: 'a minimum',
    set: { minReps: 6, timer: 0, minRestTimeMs: 30_000 },
    reps: '6',
    timer: 30_000,
  },
  { name: 'an empty set', set: {}, reps: null, timer: undefined },
])('a routine opens with what it keeps from $name', ({ set, reps, timer }) => {
  const sets: RoutineSetDto[] = [{ sequence: 1, type: 'NORMAL', weight: 50, ...set }]
  // The logged row lends its other fields, while its sets give way to the one under test.
  const { sets: _, ...row } = testWorkout({ id: 'log' }).workoutExercises[0]!
  const payload = { id: 'r', name: 'Legs', createdAt: 5, exercises: [{ ...row, sets }] }
  const { state } = run(workoutInitState, { type: '@workout/LOAD_ROUTINE', payload })
  expect(state).toMatchObject({ inProgress: false, config: routineInitState.config })
  expect(state.workout).toMatchObject({ id: 'r', routineId: 'r', startedAt: 5 })
  expect(state.workout.exercises[0]?.sets[0]).toMatchObject({ reps, weight: '50', timer })
})

it('refuses to load what names an unknown exercise', () => {
  const action = { type: '@workout/LOAD_WORKOUT_DTO', workout: testWorkout({ id: 'log' }) } as const
  // `run` knows every exercise by default, so the lookup is replaced by one that finds none.
  const load = () => run(testState('bench -'), action, { exercise: () => undefined })
  expect(load).toThrow('Exercise with id: squat does not found')
})

it.each([
  { name: 'a routine', before: routineInitState, after: routineInitState },
  { name: 'an edited log', before: testState('bench -'), after: workoutInitState },
])('a reset leaves an empty editor for $name', ({ before, after }) => {
  // The name gives the reset something to clear. A routine must come back with its own initial
  // state, or its editor would turn into one for workouts.
  const named = run(before, { type: '@workout/SET_WORKOUT_NAME', name: 'Legs' }).state
  expect(run(named, { type: '@workout/RESET' }).state).toEqual(after)
})

// `toBe` asks for the very same object, not an equal one. A zustand store doesn't call its
// listeners when it is handed the state it already holds, so a copy would tell them of a change
// that never was.
it.each<WorkoutAction>([
  { type: '@workout/SET_WEIGHT', exerciseIndex: 0, setIndex: 0, weight: '100' },
  { type: '@workout/COPY_UP_TEMPO', exerciseIndex: 0, setIndex: 0 },
  { type: '@workout/MOVE_EXERCISE', payload: { fromIndexes: [0], toIndexes: [0] } },
  { type: '@workout/SHOW_ERRORS', payload: false },
  { type: '@workout/APP_STATE_CHANGE', payload: 'active' },
])('$type returns the same state when nothing changes', (action) => {
  const before = testState('bench 100x8')
  expect(run(before, action).state).toBe(before)
})

// Moving the start back corrects the date and must not lengthen the workout: begun 60 minutes ago
// and moved to 300, it still lasts 60. Moving it later does shorten it, to 20. After 300, 20 and
// 90 the first start counts again, which gives 60. A length that is already set, here 45, isn't
// touched by a move.
it.each([
  { name: 'back', moves: [300], lasts: 60 },
  { name: 'to a later time', moves: [20], lasts: 20 },
  { name: 'back and to and fro', moves: [300, 20, 90], lasts: 60 },
  { name: 'back after it was logged', moves: [300], lasts: 45, id: 'log', durationInMinutes: 45 },
  { name: 'back with a chosen length', moves: [300], lasts: 45, durationInMinutes: 45 },
])('an hour that is moved $name lasts $lasts minutes', ({ moves, lasts, ...given }) => {
  const ago = (minutes: number) => NOW - minutes * 60_000
  const { workout, ...state } = testState('bench -')
  let moved = { ...state, workout: { ...workout, startedAt: ago(60), ...given } }
  for (const minutes of moves) {
    const action = { type: '@workout/SET_MY_TRAINING_DATE', timestamp: ago(minutes) } as const
    moved = run(moved, action).state as typeof moved
  }
  expect(moved.workout.startedAt).toBe(ago(moves.at(-1)!))
  expect(minutesOf(moved.workout, NOW)).toBe(lasts)
})

/**
 * The steps from which the cases below are built. All of them act on the first set, whose
 * repetitions are still missing there, so `enter` is what completes it.
 */
const at = { exerciseIndex: 0, setIndex: 0 }
const enter = { type: '@workout/SET_REPS', ...at, reps: '8' } as const
const leave = { type: '@workout/SCHEDULE_TIMER', ...at } as const
const tick = { type: '@workout/APPROVE_SET', ...at } as const
const remove = { type: '@workout/REMOVE_SET', ...at } as const
const correct = { ...enter, reps: '9' }
const moveTo = (minute: number) =>
  ({ type: '@workout/SET_MY_TRAINING_DATE', timestamp: NOW + minute * 60_000 }) as const

// `log` maps minutes after the start to the actions done then, and `end` is the minute of saving.
// The wait after the last set counts while it is short: 30 to 90 is included, 50 to 120 is not. A
// long gap before a set is taken out: done at 30 and again at 650, saved at 660, makes 30 + 10 =
// 40. Leaving a cell, correcting or removing a set that was done before is no new activity, so
// those cases stay at 30.
it.each<{ name: string; log: Record<number, WorkoutAction[]>; end: number; lasts: number }>([
  { name: 'saved within the hour', log: { 30: [enter, leave] }, end: 90, lasts: 90 },
  { name: 'saved the next morning', log: { 30: [enter, leave] }, end: 660, lasts: 30 },
  { name: 'forgotten for days', log: { 30: [enter, leave] }, end: 6000, lasts: 30 },
  { name: 'with a set that was never ticked', log: { 30: [enter] }, end: 660, lasts: 30 },
  {
    name: 'whose last cell is left later',
    log: { 30: [enter], 659: [leave] },
    end: 660,
    lasts: 30,
  },
  {
    name: 'corrected the next morning',
    log: { 30: [enter, leave], 659: [correct, remove] },
    end: 660,
    lasts: 30,
  },
  { name: 'typed before it was done', log: { 1: [enter], 50: [tick] }, end: 120, lasts: 50 },
  { name: 'ticked the next morning', log: { 30: [enter], 650: [tick] }, end: 660, lasts: 40 },
  { name: 'opened the day before', log: { 1440: [enter, leave] }, end: 1450, lasts: 10 },
  {
    name: 'with a set that was forgotten until the next morning',
    log: { 30: [enter, leave], 650: [{ ...enter, setIndex: 2 }] },
    end: 660,
    lasts: 40,
  },
  { name: 'moved back', log: { 30: [enter, leave], 660: [moveTo(-20)] }, end: 660, lasts: 30 },
  {
    name: 'moved to after its sets',
    log: { 30: [enter, leave], 660: [moveTo(600)] },
    end: 660,
    lasts: 60,
  },
  { name: 'whose sets have no time, as once', log: {}, end: 100, lasts: 100 },
])('a workout $name has lasted $lasts minutes', ({ log, end, lasts }) => {
  // The first and last sets have a weight but no repetitions. The middle one is ticked without a
  // time, so with an empty log there is no last set to measure to, and the end counts.
  const { workout, ...state } = testState('bench 100x 100x8! 100x')
  let running: WorkoutState = { ...state, workout: { ...workout, startedAt: NOW } }
  // Keys that are whole numbers are listed in ascending order, so the actions run in the order of
  // time however a case is written.
  for (const [minute, actions] of Object.entries(log)) {
    running = run(running, actions, { now: NOW + Number(minute) * 60_000 }).state
  }
  expect(minutesOf(running.workout, NOW + end * 60_000)).toBe(lasts)
})

it('a clock that was put back leaves nothing that begins in the future', () => {
  const { workout, ...state } = testState('bench -')
  const timer = { started: true, restTime: 90_000, clockDateStart: NOW + 5 }
  // Both starts lie ahead of `NOW`, by 1 and by 5 ms. The app is already "active", yet the action
  // has to bring them back to the present.
  const before = { ...state, timer, workout: { ...workout, startedAt: NOW + 1 } }
  const after = run(before, { type: '@workout/APP_STATE_CHANGE', payload: 'active' }).state
  expect([after.workout.startedAt, after.timer.clockDateStart]).toEqual([NOW, NOW])
})

it('an action on a missing set fails and names it', () => {
  // The row has a single set, so index 3 points past its end. The action must throw and not pass
  // silently, and the message gives the index as it was sent, counted from 0.
  const action = { type: '@workout/SET_REPS', exerciseIndex: 0, setIndex: 3, reps: '8' } as const
  expect(() => run(testState('bench -'), action)).toThrow('no set at 3')
})
