/*
 * Checks that a new type brings its rest and goal to a set in a workout and to one in a plan. A
 * workout set has one timer and goals as text, a planned set has numeric bounds, so each case
 * lists both results.
 */
import { expect, it } from 'vitest'
import { changePlanSetType, changeSetType } from './setTypes'

const workoutSet = { type: 'NORMAL', timer: 90_000, goal: { reps: '8', weight: '60' } } as const
const plannedRest = { minRestTimeMs: 90_000, maxRestTimeMs: 90_000 }
const plannedSet = { type: 'NORMAL', minReps: 8, maxReps: 12, ...plannedRest } as const

it.each([
  {
    type: 'DROPSET' as const,
    workout: { ...workoutSet, timer: 0 },
    plan: { ...plannedSet, minRestTimeMs: null, maxRestTimeMs: null },
  },
  {
    type: 'MYO_REPS' as const,
    workout: { timer: 15_000, goal: { reps: '5', weight: '60' } },
    plan: { minReps: 5, maxReps: 5, minRestTimeMs: 15_000, maxRestTimeMs: 15_000 },
  },
  { type: 'WARM_UP' as const, workout: workoutSet, plan: plannedSet },
])('changes a set to $type with the rest and the goal it asks for', ({ type, workout, plan }) => {
  // The goal is copied as well, since the change works in place and the constants serve every
  // case.
  const row = { sets: [{ ...workoutSet, goal: { ...workoutSet.goal } }] }
  changeSetType(row, 0, type)
  expect(row.sets).toEqual([{ ...workout, type }])

  const planRow = { sets: [{ ...plannedSet }] }
  changePlanSetType(planRow, 0, type)
  expect(planRow.sets).toEqual([{ ...plan, type }])
})

it('gives a myo-reps set a goal when it has none', () => {
  const row = { sets: [{ type: 'NORMAL' as const, goal: null }] }
  changeSetType(row, 0, 'MYO_REPS')
  expect(row.sets[0]).toMatchObject({ goal: { reps: '5', weight: null, bandWeights: [] } })
})
