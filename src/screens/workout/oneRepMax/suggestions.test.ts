/*
 * Checks which logged set findSuggestion picks from a history, and what resultFrom makes of a set
 * with or without an effort. Both use one calculator over three exercises: a plain one, a pull-up
 * and an assisted pull-up. Workouts are written as short text rows and dated back from today, so
 * the cases do not age.
 */
import dayjs from 'dayjs'
import { expect, it } from 'vitest'
import type { WeightUnit, WorkoutSetDto } from '#/api'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { units } from '#/workout/arithmetic/units'
import { testExercise } from '#/workout/exercises/testExercise'
import { testSet } from '#/workout/history/testWorkout'
import { testState } from '#/workout/state/testState'
import { mapWorkoutStateToCreateWorkout } from '#/workout/wire/workoutMapping'
import { findSuggestion, resultFrom } from './suggestions'

const pullUp = { weightInvolvementPercent: 100, weightType: 'BODYWEIGHT' } as const
const exercises = {
  bench: testExercise({ id: 'bench' }),
  pullUp: testExercise(pullUp),
  assisted: testExercise({ ...pullUp, weightType: 'ASSISTED_WEIGHT' }),
}
/**
 * The second argument is the lifter's weight in kilograms, which the pull-up cases add to the
 * weight of the set.
 */
const calculator = createCalculator(exercises, 80.4)

const logged = (row: string, daysAgo = 1) => ({
  ...mapWorkoutStateToCreateWorkout(testState(row)),
  startedAt: dayjs().subtract(daysAgo, 'day').valueOf(),
})

// Histories list the newest workout first, the order on which findSuggestion relies to settle
// ties. Six calendar months span 181 to 184 days, so 170 days ago is inside the window and 186
// outside it, whatever the date of the run.
it.each([
  {
    name: 'the best set, whatever was done since',
    history: [logged('squat 140x5'), logged('bench 63x5', 2), logged('bench 85x1 94x5 60x10', 30)],
    weight: 94,
    daysAgo: 30,
  },
  {
    name: 'the last of equal ones',
    history: [logged('bench 70x5', 9), logged('bench 70x5', 16)],
    weight: 70,
    daysAgo: 9,
  },
  {
    name: 'an older one, past rows without weight or without sets',
    history: [logged('bench 0x10'), logged('bench'), logged('bench 70x5', 170)],
    weight: 70,
    daysAgo: 170,
  },
  { name: 'nothing from over half a year ago', history: [logged('bench 70x5', 186)] },
])('suggests $name', ({ history, weight, daysAgo }) => {
  const isBench = ({ exerciseId }: { exerciseId: string }) => exerciseId === 'bench'
  const suggested = findSuggestion(history, 'bench', isBench, calculator)
  expect(suggested?.set.weight).toBe(weight)
  // The last case leaves out weight and daysAgo, so both expectations then compare with undefined,
  // meaning no suggestion.
  expect(suggested && dayjs().diff(suggested.startedAt, 'day')).toBe(daysAgo)
})

interface Rated {
  name: string
  set: Partial<WorkoutSetDto>
  of?: keyof typeof exercises
  unit?: WeightUnit
  result: string
}

// For the pull-up with 20 kg, 80.4 + 20 gives 100.4 kg, which at RPE 8 lets expect about 124 kg.
// Without the body that leaves 43.6 kg, rounded to 43.5. Help counts as negative added weight, so
// the assisted set comes back unchanged.
it.each<Rated>([
  { name: '5 x 88 kg at RPE 8.5', set: { weight: 88, rpe: 8.5 }, result: '1 x 107 kg' },
  {
    name: '5 x 225 lb at RPE 8',
    set: { weight: units.lbToKg(225), rpe: 8 },
    unit: 'LB',
    result: '1 x 277 lb',
  },
  // With the body they are 100.4 kg, which let expect one with 124.
  { name: '20 kg on', of: 'pullUp', set: { weight: 20, rpe: 8 }, result: '1 x 43.5 kg' },
  { name: '20 kg of help', of: 'assisted', set: { weight: 20, rpe: 8 }, result: '5 x 20 kg' },
  { name: 'a maximum', set: { weight: 102.5, reps: 1, rpe: 10 }, result: '1 x 102.5 kg' },
  { name: 'a set without an effort', set: { weight: 88 }, result: '5 x 88 kg' },
])('takes $name as $result', ({ set, of = 'bench', unit = 'KG', result }) => {
  const { reps, weight } = resultFrom(testSet(set), of, calculator, unit)
  expect(`${reps} x ${units.printUnits(unit, weight)}`).toBe(result)
})
