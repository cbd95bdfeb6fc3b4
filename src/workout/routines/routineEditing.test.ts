/*
 * Checks the way of a routine into the editor and back. Before each test the same three sets are
 * loaded, and savedSets tells what saving would make of the editor's state. The editor shows one
 * number where a routine may hold a range, so the tests watch that a range survives until its own
 * target is changed.
 */
import { produce } from 'immer'
import { beforeEach, expect, it } from 'vitest'
import { RoutineSetDtoFromJSON } from '#/api/generated/routines'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { useEditRoutineStore as editor } from '../state/stores'
import type { WorkoutSetState } from '../state/types'
import { loadIntoEditor, routineInEditor } from './routineEditing'
import { testRoutine, testRoutineRow } from './testRoutine'

/**
 * Each set states its targets in another way: as ranges, as a lower end alone, and as reps beside
 * a different maxReps.
 */
const row = testRoutineRow('bench', [
  { minReps: 8, maxReps: 12, minRestTimeMs: 60_000, maxRestTimeMs: 90_000, weight: 82.5 },
  { minReps: 5, tempo: '31X0' },
  { reps: 6, maxReps: 10, timer: 120_000, type: 'WARM_UP' },
])

/**
 * Passed through the API's own reader, so that the result has the same form as row.sets and can be
 * compared whole.
 */
const savedSets = () => routineInEditor(editor).exercises[0]?.sets.map(RoutineSetDtoFromJSON)

function edit(change: (sets: WorkoutSetState[]) => void) {
  const workout = produce(editor.getState().workout, ({ exercises }) => change(exercises[0]!.sets))
  editor.dispatch({ type: '@workout/SET_WORKOUT', workout })
}

beforeEach(() => {
  useExerciseStore.setState({ exercises: { bench: testExercise({ id: 'bench' }) } })
  loadIntoEditor(editor, testRoutine({ exercises: [row] }))
})

it('saves an untouched routine as it was, ranges included', () => {
  // Shown are the upper end of 8 to 12, the lower end where there is no upper one, and the plain
  // reps of 6 ahead of a maxReps of 10.
  expect(editor.getState().workout.exercises[0]?.sets.map(({ reps }) => reps)).toEqual([
    '12',
    '5',
    '6',
  ])
  expect(savedSets()).toEqual(row.sets)
})

it('keeps the rows for a newer copy, and so leaves the user in their cell', () => {
  // A row with a new key would be mounted again, and the cell being typed in would lose its focus.
  const keys = () => editor.getState().workout.exercises.map(({ key, sets }) => [key, sets[0]?.key])
  const before = keys()
  loadIntoEditor(editor, testRoutine({ exercises: [row], name: 'Newer' }))
  expect(keys()).toEqual(before)
})

it('replaces only the target that was changed, wherever its set stands by then', () => {
  // The third set is changed before the second is taken out, so it is saved from another place
  // than it was loaded into. Its new rest must still meet its own targets: 120,000 ms give way to
  // 30,000, and its reps stay.
  edit((sets) => {
    sets[0]!.reps = '6'
    sets[2]!.timer = 30_000
    sets.splice(1, 1)
  })
  expect(savedSets()).toEqual([
    { ...row.sets[0], minReps: undefined, maxReps: 6 },
    { ...row.sets[2], timer: undefined, maxRestTimeMs: 30_000 },
  ])
})

it('saves added sets as they stand there in grey', () => {
  // The routine has three sets, so index 3 is the first added one.
  const at = { exerciseIndex: 0, setIndex: 3 }
  editor.dispatch([
    { type: '@workout/SET_NOTES', notes: 'Slowly' },
    { type: '@workout/SET_EXERCISE_NOTES', exerciseIndex: 0, notes: 'Elbows in' },
    { type: '@workout/ADD_SET', exerciseIndex: 0 },
    { type: '@workout/SET_WEIGHT', ...at, weight: '60' },
    { type: '@workout/ADD_SET', exerciseIndex: 0 },
    { type: '@workout/ADD_SET', exerciseIndex: 0 },
    { type: '@workout/SET_REPS', ...at, setIndex: 5, reps: '5' },
  ])
  // The first added set was given a weight and the last one reps. The 60 carries down to the sets
  // below it, and the 6 reps are those of the set above, until 5 is entered.
  expect(savedSets()?.slice(3)).toMatchObject([
    { weight: 60, maxReps: 6 },
    { weight: 60, maxReps: 6 },
    { weight: 60, maxReps: 5 },
  ])
  expect(routineInEditor(editor)).toMatchObject({
    notes: 'Slowly',
    exercises: [{ notes: 'Elbows in' }],
  })
})
