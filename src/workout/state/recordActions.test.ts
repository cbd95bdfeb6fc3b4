/*
 * Checks which set holds the record of an exercise after CHECK_EXERCISE_PROGRESS, and whether it
 * is announced. A record is kept in progresses and points to its row and set by their keys, so the
 * later cases remove or replace rows and sets and expect no record to be left behind.
 */
import { expect, it } from 'vitest'
import type { SetUnit } from '#/api'
import { testExercise } from '../exercises/testExercise'
import { testSet } from '../history/testWorkout'
import { run, testState } from './testState'
import type { ExerciseProgress } from './types'
import type { WorkoutAction } from './workoutReducer'

/**
 * The ids follow those that testState gives: the row bench has the key row-bench, and its first
 * set is bench-1.
 */
const record = (row: string, set: string, weight: number, reps: number): ExerciseProgress => ({
  workoutExerciseId: `row-${row}`,
  exerciseId: 'bench',
  createdAt: 0,
  set: testSet({ id: set, weight, reps }),
})

const history = { weight: 100, reps: 1 }
const first = record('bench', 'bench-1', 100, 5)

// The history is a single 100x1, so 100x2 beats it and 100x1 doesn't. A set that holds the record
// already may rise from 100x5 to 110x5 without a new announcement. Where the one-rep max is equal,
// the volume decides: 10x11 makes 110 against 100, and the following 10x10 doesn't take the record
// back.
it.each([
  { name: 'a set that beats the history', row: '100x2', history, holder: 'bench-1', isNew: true },
  { name: 'a set that equals the history', row: '100x1', history, holder: undefined },
  { name: 'the first result ever', row: '20x5 20x5', holder: 'bench-1', isNew: true },
  { name: 'nothing but an empty set', row: '-', holder: undefined },
  { name: 'the set that holds it already', row: '110x5', own: first, holder: 'bench-1' },
  {
    name: 'a better set of the row',
    row: '100x5 110x5',
    own: first,
    holder: 'bench-2',
    isNew: true,
  },
  {
    name: 'a set with the same one-rep max and a greater volume',
    row: '10x10 10x11 10x10',
    own: record('bench', 'bench-1', 10, 10),
    history: { weight: 10, reps: 10 },
    holder: 'bench-2',
    isNew: true,
  },
  { name: 'a row that has fallen back', row: '90x1', history, own: first, holder: undefined },
  { name: 'a time', row: '100x5', units: ['TIME'] satisfies SetUnit[], holder: undefined },
])('$name: the record belongs to $holder', ({ row, history, own, units, holder, isNew }) => {
  const before = { ...testState(`bench ${row}`), progresses: own ? [own] : [] }
  const action = { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 } as const
  const { state, effects } = run(before, action, {
    setsToBeat: () => (history ? [history] : []),
    exercise: (id) => testExercise(units ? { id, units } : { id }),
  })
  expect(state.progresses.map(({ set }) => set.id)).toEqual(holder ? [holder] : [])
  expect(effects.map(({ type }) => type)).toEqual(isNew ? ['newRecord'] : [])
})

// The stored record says 100x5 in both cases. In the second one its set now reads 60x5, and 80x5
// wins: what counts is the set's present value, not the one stored with the record.
it.each([
  { name: 'holds no record below the first one', first: '100x5', holder: 'bench-1' },
  { name: 'beats what the first one was corrected to', first: '60x5', holder: 'again-1' },
])('a second row of the exercise $name', ({ holder, ...rows }) => {
  const before = { ...testState(`bench ${rows.first}`, 'again 80x5'), progresses: [first] }
  // The row is built under another name to get keys of its own, and only then becomes a second row
  // of bench.
  before.workout.exercises[1]!.exerciseId = 'bench'
  const { state } = run(before, { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 1 })
  expect(state.progresses.map(({ set }) => set.id)).toEqual([holder])
})

it('looks for records only in a running workout', () => {
  const config = { isEditMode: true, isRoutineMode: false }
  const before = { ...testState('bench 100x5'), config }
  const { state } = run(before, { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 })
  expect(state).toBe(before)
})

it('claims no record while the history is still on its way to the device', () => {
  const check = { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 } as const
  // With the history in place, 20x5 would be the first result ever and thus a record.
  const { state, effects } = run(testState('bench 20x5'), check, { hasHistory: false })
  expect([state.progresses, effects]).toEqual([[], []])
})

it.each<WorkoutAction>([
  { type: '@workout/REMOVE_EXERCISE', exerciseIndex: 0 },
  { type: '@workout/CHANGE_EXERCISE', exerciseIndex: 0, newExercise: testExercise({ id: 'curl' }) },
])('$type takes the record away until the next check, but not that of another row', (action) => {
  // This record keeps the exerciseId bench and differs in its row alone. It would be lost if
  // records were dropped by exercise instead of by row.
  const other = { ...first, workoutExerciseId: 'row-squat', set: { ...first.set, id: 'squat-1' } }
  const before = { ...testState('bench 100x5 -', 'squat 100x5'), progresses: [other, first] }
  expect(run(before, action).state.progresses).toEqual([other])
})

it('announces no record again when another set is removed', () => {
  const before = { ...testState('bench 100x5 -'), progresses: [first] }
  // Removing an open set must leave the record as it was. Were it dropped here, the check that
  // follows would find 100x5 anew and announce it a second time.
  const removed = run(before, { type: '@workout/REMOVE_SET', exerciseIndex: 0, setIndex: 1 })
  const check = { type: '@workout/CHECK_EXERCISE_PROGRESS', exerciseIndex: 0 } as const
  const { state, effects } = run(removed.state, check)
  expect(state.progresses).toEqual([first])
  expect(effects).toEqual([])
})

it.each<WorkoutAction>([
  { type: '@workout/REMOVE_SET', exerciseIndex: 1, setIndex: 1 },
  { type: '@workout/SET_WORKOUT', workout: testState('[bench 60x5', 'squat 60x5]').workout },
])('$type leaves no record without its set', (action) => {
  // The 100x5 in the second set of squat takes the record first. Both actions then leave a workout
  // without that set.
  const { state } = run(testState('[bench 60x5 -', 'squat 60x5 100x5]'), {
    type: '@workout/CHECK_EXERCISE_PROGRESS',
    exerciseIndex: 1,
  })
  // Makes sure that there is a record to lose; otherwise the last expectation would hold for
  // nothing.
  expect(state.progresses).toHaveLength(1)
  // The record doesn't pass to the remaining 60x5 by itself; that would take another check.
  expect(run(state, action).state.progresses).toEqual([])
})
