/*
 * Compares the text and the CSV made from logged workouts with exact expected output. Two workouts
 * a week apart share the same two exercises, one measured by weight and repetitions and one by
 * time, so the later has an earlier one to be compared with. The text builder is handed its
 * exercises and history, while the CSV export reads them from the stores, so the CSV tests fill
 * those first.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest'
import type { SetUnit } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { i18nInit } from '#/localization/i18n'
import { useExerciseStore } from '../exercises/exerciseStore'
import { testExercise } from '../exercises/testExercise'
import { useWorkoutLogStore } from '../history/historyStore'
import { testSet, testWorkout } from '../history/testWorkout'
import { convertWorkoutToCsv } from './workoutCsv'
import { WorkoutStringBuilder } from './workoutText'

/**
 * The comma and the quotes in the plank's name force the CSV to quote that field and double its
 * quotes.
 */
const exercises = {
  bench: testExercise({ id: 'bench', translations: { en: 'Bench press' } }),
  plank: testExercise({ id: 'plank', translations: { en: 'Plank, "hard"' }, units: ['TIME'] }),
}

beforeAll(i18nInit)
// One test switches the unit to LB and the store outlives it, so the unit is set anew before each
// test.
beforeEach(() => useUserStore.getState().setUser({ weightUnit: 'KG' }))

function log(id: string, startedAt: Date, bench: [number, number][], plank: number[]) {
  const workout = testWorkout({
    id,
    name: 'Push day',
    startedAt: startedAt.getTime(),
    durationInMinutes: 65,
    records: ['bench', 'plank'],
  })
  const [first, second] = workout.workoutExercises
  first!.sets = bench.map(([weight, reps], index) =>
    testSet({ sequence: index + 1, weight, reps, isRepMaxBest: index === 0, timer: 90_000 }),
  )
  // A timed set keeps its milliseconds in reps: 90_000 is expected as 01:30.
  Object.assign(second!, {
    units: ['TIME'] satisfies SetUnit[],
    sets: plank.map((reps, index) =>
      testSet({ sequence: index + 1, weight: 0, reps, timer: undefined }),
    ),
  })
  return workout
}

/**
 * Months count from 0, so 11 is December. The bench volume is 100 x 15 = 1500 here and 500 + 500 +
 * 720 = 1720 a week later, which gives the expected +220kg.
 */
const before = log('before', new Date(2026, 11, 10, 18), [[100, 15]], [60_000])
const workout = log(
  'now',
  new Date(2026, 11, 17, 18),
  [
    [100, 5],
    [100, 5],
    [90, 8],
  ],
  [90_000, 0],
)

it('writes a workout with its records and the change of each volume', () => {
  const text = new WorkoutStringBuilder(workout, exercises, [], [workout, before])
    .withWorkoutInfo()
    .withRecords()
    .withWorkout()
    .toWorkoutString()
  // The second plank set has 0 reps and leaves nothing after its comma. The three empty texts at
  // the end come from the line breaks that the exercise block, withWorkout and toWorkoutString
  // each add.
  expect(text.split('\n')).toEqual([
    '17 December 2026',
    'Push day',
    'Duration Time: 1hr 5min',
    '',
    'Records',
    'Bench press',
    '5 x 100 kg',
    '',
    '1. Bench press',
    '100 kg x 5, 100 kg x 5, 90 kg x 8',
    'Volume: +220kg',
    '',
    '2. Plank, "hard"',
    '01:30, ',
    '',
    '',
    '',
  ])
})

it('leaves out a duration of nothing, and the records of a workout without any', () => {
  const plain = { ...workout, durationInMinutes: 0, workoutExercises: [] }
  const text = new WorkoutStringBuilder(plain, exercises, [], []).withWorkoutInfo().withRecords()
  expect(text.stringWorkout).toBe('17 December 2026\nPush day\n')
})

it('exports the sets of a period, each value in its own column', () => {
  useExerciseStore.setState({ exercises })
  useUserStore.getState().setUser({ weightUnit: 'LB' })
  const short = { ...before, notes: 'Tired,\nbut fine' }
  useWorkoutLogStore.setState({ history: [workout, short] })

  const { startedAt } = before
  // No workout starts in this range, so the header is all that remains.
  const header = convertWorkoutToCsv(startedAt + 1, startedAt + 2)
  expect(header).toMatch(/^Date,Workout Name,([^,]+,){10}Workout Notes\n$/)
  // Both bounds equal the start of the workout, which must still be included.
  expect(convertWorkoutToCsv(startedAt, startedAt)).toBe(
    [
      `${header}2026-12-10 18:00:00,Push day,1hr 5min,1,Bench press,1,1:30,220.46,15,,,,"Tired,\nbut fine"`,
      '2026-12-10 18:00:00,Push day,1hr 5min,2,"Plank, ""hard""",1,0:00,,,01:00,,,"Tired,\nbut fine"',
      '',
    ].join('\r\n'),
  )
})

it('keeps a spreadsheet from running a name or a note as a formula', () => {
  useExerciseStore.setState({ exercises })
  useWorkoutLogStore.setState({ history: [{ ...before, name: '=1+1', notes: '- felt good' }] })
  expect(convertWorkoutToCsv(0, Infinity)).toMatch(/18:00:00,'=1\+1,.*,'- felt good\r\n/)
})
