/*
 * Checks how a plan's days are found and compared: the next, current and neighbouring day, an
 * earlier day with the same content, and how a logged workout departs from its day. It also covers
 * the check of a set's range of repetitions and the sorting of plans by last use. Plans are given
 * as numbers of days, one list for each block and one number for each week; days are numbered
 * through the whole plan.
 */
import { expect, it } from 'vitest'
import { compareWorkoutLogWithProgramDay } from './planComparison'
import {
  findCurrentWorkout,
  findNextWorkout,
  findPreviousMatchingWorkout,
  getNextWorkout,
  getPreviousWorkout,
  planDays,
} from './planDays'
import { testBlocks, testDaySessions, testPlanRow } from './testPlan'
import { isValidSet, sortWorkoutsByLatestSession } from './workoutPlanHelpers'

/**
 * Days 1 and 2 are in the first week, day 3 is in the second, and days 4 and 5 are in the second
 * block.
 */
const plan = { blocks: testBlocks([[2, 1], [2]]) }

// A session is written as block, week and day. `1 2 2` does not count as day 2, which now lies in
// week 1, so that day is still to be done.
it.each([
  { name: 'the first without a session', done: undefined, day: 1 },
  { name: 'one that was left out', done: ['1 1 1', '1 2 3'], day: 2 },
  { name: 'one that was done in another week before an edit', done: ['1 1 1', '1 2 2'], day: 2 },
  {
    name: 'the last when all are done',
    done: ['1 1 1', '1 1 2', '1 2 3', '2 3 4', '2 3 5'],
    day: 5,
  },
])('the next day is $name', ({ done, day }) => {
  expect(findNextWorkout(plan, done && testDaySessions(...done))?.daySequence).toBe(day)
})

it('finds the current day by its number alone, else the first', () => {
  // Block 9 and week 9 do not exist, yet day 4 is found; there is no day 99, so the first day is
  // taken.
  const [moved, gone] = testDaySessions('9 9 4', '1 1 99')
  expect(findCurrentWorkout(plan, moved)).toMatchObject({
    blockIndex: 1,
    weekIndex: 0,
    dayIndex: 0,
  })
  expect(findCurrentWorkout(plan, gone)?.daySequence).toBe(1)
})

it('has no position in a plan without days', () => {
  // One block has a week without days, the other has no weeks at all.
  const empty = { blocks: testBlocks([[0], []]) }
  expect(
    findNextWorkout(empty) ?? findNextWorkout(empty, []) ?? findCurrentWorkout(empty),
  ).toBeUndefined()
})

// Day 4 is followed by an empty week, which is a step of its own and is not skipped. Null stands
// for either end of the plan.
it.each([
  { from: [0, 0, 0], previous: null, next: 2 },
  { from: [0, 1, 0], previous: 2, next: 4 },
  { from: [1, 0, 0], previous: 3, next: 'an empty week' },
  { from: [1, 2, 0], previous: 'an empty week', next: null },
])('steps from $from back to $previous and on to $next', ({ from, ...expected }) => {
  const [blockIndex = 0, weekIndex = 0, dayIndex = 0] = from
  const place = {
    blocks: testBlocks([
      [2, 1],
      [1, 0, 1],
    ]),
    blockIndex,
    weekIndex,
    dayIndex,
  }
  const [previous, next] = [getPreviousWorkout(place), getNextWorkout(place)].map(
    (step) => step && (step.workout?.sequence ?? 'an empty week'),
  )
  expect({ previous, next }).toEqual(expected)
})

it('finds the latest earlier day with the same exercises and numbers of sets', () => {
  // Day 4 passes over day 3 with its 4 sets and finds day 2; day 5 finds day 4, the nearest and
  // not the first match.
  const sets = [3, 3, 4, 3, 3]
  const bench = { blocks: testBlocks([[5]], (day) => [testPlanRow('bench', sets[day - 1]!)]) }
  const matches = planDays(bench).map(
    ({ workout }) => findPreviousMatchingWorkout(bench, workout)?.daySequence,
  )
  expect(matches).toEqual([undefined, 1, undefined, 2, 4])
})

// Swapped exercises are still paired by id, so only their order differs. In the last case `bench`
// lacks 2 sets that are not listed as undone, while the unplanned `curl` has no sets to be
// compared with.
it.each([
  { log: { bench: 3, row: 2 }, differences: [] },
  { log: { bench: 3, row: 3 }, differences: ['different_sets'] },
  { log: { row: 2, bench: 3 }, differences: ['different_exercises'] },
  { log: { bench: 1, row: 2, curl: 1 }, differences: ['different_exercises', 'different_sets'] },
])('$log departs from its day in $differences', ({ log, differences }) => {
  const day = { exercises: [testPlanRow('bench', 3), testPlanRow('row', 2)] }
  const workoutExercises = Object.entries(log).map(([id, sets]) => testPlanRow(id, sets))
  expect(compareWorkoutLogWithProgramDay({ workoutExercises }, day)).toEqual(differences)
})

it('a top set with lighter sets of the same exercise after it was done as planned', () => {
  // The second `squat` must be compared with the second planned one; pairing by id alone would
  // hold its 3 sets against 1.
  const day = { exercises: [testPlanRow('squat', 1), testPlanRow('squat', 3)] }
  expect(compareWorkoutLogWithProgramDay({ workoutExercises: day.exercises }, day)).toEqual([])
})

// A missing end leaves the range open, but a `maxReps` of 0 is a real limit, and 8 to 0 is
// refused.
it('refuses only a range that ends before it begins', () => {
  const ranges = [
    { minReps: 8 },
    { maxReps: 8 },
    { minReps: 8, maxReps: 8 },
    { minReps: 8, maxReps: 0 },
  ]
  expect(ranges.map(isValidSet)).toEqual([true, true, true, false])
})

it('puts the plan trained last first, and leaves unused ones in their order', () => {
  const plans = ['a', 'b', 'c', 'd'].map((id) => ({ id }))
  // `c` at 20 comes before `b` at 10; `a` and `d` have no session and follow as they were.
  const sorted = sortWorkoutsByLatestSession(plans, { b: { updatedAt: 10 }, c: { updatedAt: 20 } })
  expect(sorted.map(({ id }) => id).join('')).toBe('cbad')
})
