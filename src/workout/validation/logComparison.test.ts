/*
 * Checks which earlier workout a log is compared with, which rows it is given, and how the volumes
 * of matching rows are set against each other.
 */
import { expect, it } from 'vitest'
import { testWorkout } from '../history/testWorkout'
import { findParentWorkout, getWorkoutComparison } from './logComparison'

/**
 * Newest first, as `findParentWorkout` expects. The first entry has the id and date of the workout
 * under test, and must drop out because only strictly earlier ones count.
 */
const history = [
  testWorkout({ id: 'now', startedAt: 4, routineId: 'legs' }),
  testWorkout({ id: 'other', startedAt: 3, records: ['curl'] }),
  testWorkout({ id: 'changed', startedAt: 3, changedRoutineId: 'arms' }),
  testWorkout({ id: 'legs', startedAt: 2, routineId: 'legs', records: ['squat', 'calf', 'press'] }),
]

it.each([
  { name: 'the one that it repeats', workout: { parentWorkoutId: 'legs' }, parent: 'legs' },
  { name: 'none when that is gone', workout: { parentWorkoutId: 'gone', routineId: 'legs' } },
  { name: "the routine's last one", workout: { routineId: 'legs' }, parent: 'legs' },
  {
    name: "the routine's last one, with other exercises",
    workout: { routineId: 'arms' },
    parent: 'changed',
  },
  { name: 'the last one with its exercise', workout: {}, parent: 'changed' },
  {
    name: 'the last ones with its exercises, under the newest date',
    workout: { records: ['squat', 'calf', 'lunge', 'press'] },
    parent: 'changed',
    rows: ['changed-squat', 'legs-calf', 'legs-press'],
  },
  {
    name: 'the one that it repeats, and others for exercises that this lacks',
    workout: { parentWorkoutId: 'legs', records: ['squat', 'curl'] },
    parent: 'legs',
    rows: ['legs-squat', 'other-curl'],
  },
  { name: 'none without its exercises', workout: { records: ['lunge'] } },
])('a workout is compared with $name', ({ workout, parent, rows }) => {
  const log = testWorkout({ id: 'now', startedAt: 4, ...workout })
  const last = findParentWorkout(log, history, {})
  // Cases without `parent` expect undefined, so they pass only when nothing is found.
  expect(last?.id).toBe(parent)
  // In the mixed case the squat comes from the log at 3, calf and press from the one at 2, and the
  // lunge, which no log has, leaves no row.
  if (rows) expect(last?.workoutExercises.map(({ id }) => id)).toEqual(rows)
})

it('compares each exercise with its row in the other workout', () => {
  const volumes: Record<string, number> = {
    'b-bench': 100,
    'a-bench': 150,
    'b-curl': 0,
    'a-curl': 50,
  }
  // The shared exercises stand in a different order, so they have to be found by id and not by
  // position.
  const comparison = getWorkoutComparison(
    testWorkout({ id: 'a', records: ['bench', 'curl', 'dip'] }),
    testWorkout({ id: 'b', records: ['curl', 'bench'] }),
    {},
    ({ id }) => volumes[id] ?? 70,
  )
  // Bench gives 150 - 100 = 50. Curl had a volume of 0 before, which yields no difference instead
  // of 50, and dip has no earlier row at all.
  expect(comparison).toMatchObject([
    { prevEx: { id: 'b-bench' }, valueDiff: 50, more: true },
    { prevEx: { id: 'b-curl' }, valueDiff: undefined, more: null },
    { prevEx: undefined, prevExVolume: null, valueDiff: undefined, more: null },
  ])
})
