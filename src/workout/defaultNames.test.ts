/*
 * Checks the name on both sides of the hours at which it changes: 4, 12, 18 and 23.
 */
import { expect, it } from 'vitest'
import { i18nInit } from '#/localization/i18n'
import { generateWorkoutName } from './defaultNames'

it.each([
  ['03:59', 'Night Workout'],
  ['04:00', 'Morning Workout'],
  ['11:59', 'Morning Workout'],
  ['12:00', 'Afternoon Workout'],
  ['17:59', 'Afternoon Workout'],
  ['18:00', 'Evening Workout'],
  ['22:59', 'Evening Workout'],
  ['23:00', 'Night Workout'],
])('names a workout of %s "%s"', async (time, name) => {
  await i18nInit()
  // Without a zone, the text is read as local time, as `getHours` needs.
  expect(generateWorkoutName(new Date(`2026-05-04T${time}`))).toBe(name)
})
