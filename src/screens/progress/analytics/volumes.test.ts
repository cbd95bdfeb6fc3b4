/*
 * Checks how volumeBars spreads six workouts of 500 kg over seven bars of a day each.
 */
import { expect, it } from 'vitest'
import { DATE_IN_MILIS } from '#/utils/dates'
import { createCalculator } from '#/workout/arithmetic/calculator'
import { testExercise } from '#/workout/exercises/testExercise'
import { testWorkout } from '#/workout/history/testWorkout'
import { volumeBars } from './volumes'

it('puts each workout into the day that holds it, counted back from now', () => {
  const now = Date.now()
  const history = [1, 30, 31, 48, 167, 169].map((hours) =>
    testWorkout({ id: `${hours}`, startedAt: now - hours * DATE_IN_MILIS.ONE_HOUR }),
  )
  const week = { count: 7, interval: DATE_IN_MILIS.ONE_DAY, now }
  const { total, bars } = volumeBars(
    history,
    week,
    createCalculator({ squat: testExercise({}) }, 80),
  )
  // Counted from the start 168 hours ago, 30 and 31 hours ago fall at 5.75 and 5.71, both in bar
  // 5. 48 lies exactly at 5 and gets no bar, and 169 is too old.
  expect(bars.map(({ y }) => y)).toEqual([500, 0, 0, 0, 0, 1000, 500])
  expect(bars[5]?.x).toBe(now - 31 * DATE_IN_MILIS.ONE_HOUR)
  expect(total).toBe(2500)
})
