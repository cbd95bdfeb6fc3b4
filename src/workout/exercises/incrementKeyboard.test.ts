/*
 * Looks up the weight step of one exercise twice per case: with storage emptied, the default for
 * the unit must come back, and after a step is stored under each of three keys, the one for its
 * weight type.
 */
import { beforeEach, expect, it } from 'vitest'
import { globalMMKV } from '#/services/storage/settings'
import { useExerciseStore } from './exerciseStore'
import { incrementKeyboardUtils } from './incrementKeyboard'
import { testExercise } from './testExercise'

beforeEach(() => globalMMKV.clearAll())

it.each([
  { weightType: 'BARBELL', unit: 'KG', step: 1.25, chosen: 7 },
  { weightType: 'DUMBBELL', unit: 'LB', step: 1, chosen: 8 },
  { weightType: 'BODYWEIGHT', unit: 'LB', step: 2.5, chosen: 9 },
  { weightType: 'BAND', unit: 'KG', step: 1.25, chosen: 1.25 },
] as const)('steps by $step $unit with a $weightType', ({ weightType, unit, step, chosen }) => {
  useExerciseStore.getState().update(testExercise({ id: 'a', weightType }))
  expect(incrementKeyboardUtils.getIncrementBy(unit, 'a')).toBe(step)
  // The distinct numbers show which key was read; BAND has no step to choose, so it stays at 1.25.
  globalMMKV.set(`increment_decrement_keyboard_button.barbel.${unit}`, 7)
  globalMMKV.set(`increment_decrement_keyboard_button.dumbbell.${unit}`, 8)
  globalMMKV.set(`increment_decrement_keyboard_button.machine_and_other.${unit}`, 9)
  expect(incrementKeyboardUtils.getIncrementBy(unit, 'a')).toBe(chosen)
})
