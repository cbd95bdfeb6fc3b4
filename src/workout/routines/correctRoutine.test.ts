import { beforeEach, expect, it } from 'vitest'
import type { RoutineSetDto } from '#/api'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { useWorkoutLogStore } from '../history/historyStore'
import { testSet, testWorkout } from '../history/testWorkout'
import { editorOf } from '../state/workoutEditors'
import { WorkoutUtils } from '../write/workoutUtils'
import { useRoutineStore } from './routineStore'
import { testRoutine, testRoutineRow } from './testRoutine'

/** "20x10 200x10", and with a rest of 60 seconds "20x8@60". */
const parse = (text: string) => text.split(' ').map((set) => set.split('x').map(Number))
const print = (sets: RoutineSetDto[] = []) =>
  sets
    .map(({ weight, maxReps, timer }) => `${weight}x${maxReps}${timer ? `@${timer / 1000}` : ''}`)
    .join(' ')

function log(id: string, startedAt: number, text: string) {
  const workout = testWorkout({ id, startedAt, routineId: 'routine', records: ['bench'] })
  workout.workoutExercises[0]!.sets = parse(text).map(([weight, reps], place) =>
    testSet({ id: `${id}-${place}`, weight, reps }),
  )
  useWorkoutLogStore.getState().sync(workout, id)
  return workout
}

beforeEach(() => {
  useExerciseStore.setState({ exercises: { bench: testExercise({ id: 'bench' }) } })
  useWorkoutLogStore.getState().reset()
})

it.each([
  { name: 'is corrected with its last log', aims: '20x10 200x10', expected: '20x10 20x8@60' },
  { name: 'keeps what it no longer has from the log', aims: '20x10 25x10' },
  {
    name: 'is corrected behind a set that was left out',
    aims: '20x10 20x10 200x10',
    expected: '20x10 20x10 20x8@60',
  },
  { name: 'keeps the aims of a newer log', aims: '20x10 200x10', hasNewer: true },
])('a routine $name', ({ aims, expected = aims, hasNewer }) => {
  const sets = parse(aims).map(([weight, maxReps]) => ({ weight, maxReps }))
  const exercises = [testRoutineRow('bench', sets)]
  useRoutineStore.setState({ routines: [testRoutine({ exercises })] })
  const mistyped = log('mistyped', 1000, '20x10 200x10')
  if (hasNewer) log('newer', 2000, aims)

  const editor = editorOf(mistyped)
  const at = { exerciseIndex: 0, setIndex: 1 }
  editor.dispatch([
    { type: '@workout/SET_WEIGHT', ...at, weight: '20' },
    { type: '@workout/SET_REPS', ...at, reps: '8' },
    { type: '@workout/SET_GOAL_TIMER', ...at, restTimeMs: 60_000 },
  ])
  WorkoutUtils.update(editor.getState())
  expect(print(useRoutineStore.getState().routines[0]?.exercises[0]?.sets)).toBe(expected)
})
