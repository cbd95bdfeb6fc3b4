/*
 * Supplies 40 rest times, 15 seconds apart and ending at 39 × 15,000 = 585,000 ms, and the text
 * for each, with a word of its own for 0.
 */
import { i18n } from '#/localization/i18n'
import { range } from '#/utils/lists'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'

export const REST_STEP = 15_000

/** From no rest to 9:45, in milliseconds. */
export const restPickerValues = range(40).map((index) => index * REST_STEP)

export const displayRestTimeValue = (millis: number) =>
  millis === 0 ? i18n.t('workout.keyboard.off') : displayDurationSeconds(millis)
