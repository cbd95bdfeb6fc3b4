/*
 * Writes a lower and an upper bound as one text of repetitions, times or weights. Both range
 * functions first drop missing bounds and merge equal ones, so they handle two values, one or
 * none, and return undefined for none.
 */
import type { WeightUnit } from '#/api'
import { i18n } from '#/localization/i18n'
import { distinct } from '#/utils/lists'
import { isTimeExercise, type UnitsHolder } from './exerciseUnits'
import { type NumberOrText, readNumber } from './numbers'
import { millisToMMSS } from './timeMask'
import { units } from './units'

function format<T extends NumberOrText>(value: T, exercise: UnitsHolder): T | string {
  return isTimeExercise(exercise) ? millisToMMSS(value) : value
}

/** "8 - 12 reps", "01:00 - 01:30"; nothing without bounds. */
function formatRangeRepsOrTime(
  min: NumberOrText,
  max: NumberOrText,
  exercise: UnitsHolder,
): string | undefined {
  const bounds = boundsOf(min, max)
  const range = bounds.map((bound) => format(bound, exercise)).join(' - ')
  if (!range) return undefined
  if (isTimeExercise(exercise)) return range
  // The upper bound decides between singular and plural: "1 - 3 reps" counts 3.
  const count = readNumber(bounds.at(-1))
  if (bounds.length === 1) return i18n.t('intl.counted.reps', { count })
  return i18n.t('exercise.reps_plural', { count, range })
}

/** "60 - 70 kg"; nothing without bounds. */
function formatRangeWeight(
  min: NumberOrText,
  max: NumberOrText,
  unit: WeightUnit,
): string | undefined {
  const bounds = boundsOf(min, max)
  // Only the last bound carries the unit; as the bounds differ, the comparison holds just once.
  const texts = bounds.map((kg) => units.printUnits(unit, kg, kg === bounds.at(-1)))
  return texts.join(' - ') || undefined
}

/** The bounds that are given, once when they are equal. */
function boundsOf(min: NumberOrText, max: NumberOrText) {
  // Zero must stay, so the filter does not test for truthiness.
  return distinct([min, max].filter((bound) => bound !== null && bound !== undefined))
}

export const unitsFormatter = { format, formatRangeRepsOrTime, formatRangeWeight }
