import dayjs from 'dayjs'
import { expect, it } from 'vitest'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { testExercise } from '#/workout/exercises/testExercise'
import { testState } from '#/workout/state/testState'
import { mapWorkoutStateToCreateWorkout } from '#/workout/wire/workoutMapping'
import { findSuggestion } from './suggestions'

const calculator = createCalculator({ bench: testExercise({ id: 'bench' }) }, 80)

const logged = (row: string, daysAgo = 1) => ({
  ...mapWorkoutStateToCreateWorkout(testState(row)),
  startedAt: dayjs().subtract(daysAgo, 'day').valueOf(),
})

it.each([
  {
    name: 'the best set of the newest workout',
    history: [logged('squat 140x5'), logged('bench 85x1 80x8 60x10'), logged('bench 120x5')],
    weight: 80,
  },
  {
    name: 'an older one, past rows without weight or without sets',
    history: [logged('bench 0x10'), logged('bench'), logged('bench 70x5', 170)],
    weight: 70,
  },
  { name: 'nothing from over half a year ago', history: [logged('bench 70x5', 186)] },
])('suggests $name', ({ history, weight }) => {
  expect(
    findSuggestion(history, ({ exerciseId }) => exerciseId === 'bench', calculator)?.set.weight,
  ).toBe(weight)
})
