/*
 * Checks three rules of the plan screens: what each day offers as its start, how the catalogue is
 * searched and grouped by goal, and how workouts become volume points.
 */
import { expect, it } from 'vitest'
import type { WorkoutProgramDto } from '#/api'
import { testWorkout } from '#/workout/history/testWorkout'
import { planDays } from '#/workout/plans/planDays'
import { testBlocks, testDaySessions } from '#/workout/plans/testPlan'
import { plansByGoal } from './catalogue'
import { dayStart } from './dayStart'
import { volumePoints } from './volumePoints'

it.each([
  { done: undefined, starts: ['next', 'planFromHere', 'planFromHere'] },
  { done: ['1 1 1'], starts: [undefined, 'next', 'outOfTurn'] },
  { done: ['1 1 1', '1 1 2', '1 1 3'], starts: [undefined, undefined, 'next'] },
])('with $done done the days offer $starts', ({ done, starts }) => {
  const plan = { blocks: testBlocks([[3]]) }
  // Without `done` the session is undefined too, which is the case of a plan that was never begun.
  const session = done && { workoutProgramDaySessions: testDaySessions(...done) }
  expect(planDays(plan).map((day) => dayStart(plan, day, session))).toEqual(starts)
})

const catalogue: Pick<WorkoutProgramDto, 'name' | 'workoutGoals'>[] = [
  { name: { en: 'Peak' }, workoutGoals: ['BUILDING_STRENGTH', 'MORE_MUSCLES'] },
  { name: { de: 'Masse' }, workoutGoals: ['MORE_MUSCLES'] },
  { name: { en: 'Any' }, workoutGoals: [] },
  { name: { en: 'Mass' }, workoutGoals: ['MORE_MUSCLES'] },
  { name: {}, workoutGoals: ['BUILDING_STRENGTH'] },
]

// Five plans give four entries in the blank search, which fits grouping by the first goal and
// leaving out the plan without a name. " MASS" finds both "Masse" and "Mass", so spaces around it,
// case and the name's language don't matter.
it.each([
  { search: '  ', groups: ['MORE_MUSCLES 2', 'BUILDING_STRENGTH 1', 'undefined 1'] },
  { search: ' MASS', groups: ['MORE_MUSCLES 2'] },
])('the catalogue shows $groups for "$search"', ({ search, groups }) => {
  expect(plansByGoal(catalogue, search).map(({ key, value }) => `${key} ${value.length}`)).toEqual(
    groups,
  )
})

it('joins the workouts of a day in one point at local midnight', () => {
  // Months count from zero, so 2 is March. The dates are built in local time, as the expected
  // midnights are, so the test holds in different time zones.
  const at = (day: number, hour = 0) => new Date(2025, 2, day, hour).getTime()
  const workouts = [at(3, 1), at(3, 23), at(4, 1)].map((startedAt) =>
    testWorkout({ id: '', startedAt }),
  )
  expect(volumePoints(workouts).map(({ startedAt }) => startedAt)).toEqual([at(3), at(4)])
})
