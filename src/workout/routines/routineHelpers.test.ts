import { expect, it } from 'vitest'
import { parseRows } from '../rows/testRows'
import { createRow, createSet } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import { routineHelpers } from './routineHelpers'
import { testRoutine, testRoutineRow } from './testRoutine'

const rows = (text: string) => ({
  exercises: parseRows(text).map(({ key, sets }) => ({ exerciseId: key, sets })),
})

const same = {
  addsExercises: 0,
  removesExercises: 0,
  addsSets: 0,
  removesSets: 0,
  reorderExercises: false,
}

it.each([
  ['nothing changed', 'a:3 b', 'a:3 b', {}],
  ['one left out', 'a b c', 'a c', { removesExercises: 1, reorderExercises: true }],
  ['one more at the end', 'a b', 'a b c:4', { addsExercises: 1 }],
  ['two swapped', 'a:2 b', 'b a:2', { reorderExercises: true }],
  ['sets that do not cancel out', 'a:3 b:3', 'a:5 b:2', { addsSets: 2, removesSets: 1 }],
  [
    'a repeated exercise done once',
    'a:3 a:2',
    'a:3',
    { removesExercises: 1, reorderExercises: true },
  ],
  [
    'a repeated exercise, row by row',
    'a:3 b a:1',
    'a:3 b a:2 a',
    { addsSets: 1, addsExercises: 1 },
  ],
])('compares a workout with its routine: %s', (_, routine, workout, changes) => {
  const diff = routineHelpers.checkoutRoutineDiff(rows(workout), rows(routine))
  expect(diff).toEqual({ ...same, ...changes })
})

it('makes the results the targets, and keeps the rest of the routine', () => {
  const planned = testRoutineRow('bench', [{ minReps: 5, maxReps: 7, reps: 5 }])
  const routine = testRoutine({ routineGroupId: 'gym', createdAt: 42, exercises: [planned] })
  const sets = [
    { reps: '8', weight: '82,5', timer: 90_000 },
    { reps: '0', weight: null },
  ].map((set, place) => ({ ...createSet(() => 'set', place + 1), ...set }))
  const exercises = [{ ...createRow(() => 'row', planned), sets }]

  const updated = routineHelpers.updateRoutineResults({ ...emptyWorkout, exercises }, routine)
  expect(updated).toMatchObject({
    id: 'routine',
    name: 'Push',
    routineGroupId: 'gym',
    createdAt: 42,
  })
  const common = { type: 'NORMAL', reps: null }
  expect(updated.exercises[0]?.sets).toEqual([
    { ...common, sequence: 1, maxReps: 8, weight: 82.5, timer: 90_000, maxRestTimeMs: 90_000 },
    { ...common, sequence: 2, maxReps: 0, weight: null },
  ])
})
