import type { WeightUnit } from '#/api'
import { readNumber } from '#/workout/arithmetic/numbers'
import { units } from '#/workout/arithmetic/units'

type Optional = number | null | undefined

/** A body weight or a circumference. */
export const isValidMeasure = (value: number) => Number.isFinite(value) && value > 0

export function isValidWeightEntry(entry: { weight: number; goal?: Optional; bodyfat?: Optional }) {
  const { weight, goal, bodyfat } = entry
  const given = [goal ?? 0, bodyfat ?? 0].filter((value) => value !== 0)
  return [weight, ...given].every(isValidMeasure)
}

/** In kilograms and percent. */
export interface BodyWeightValues {
  weight: number
  goal: number
  bodyFat?: number
}

/**
 * What was typed in the user's unit; nothing while it can't be saved. A figure that the form was
 * opened with comes back exactly: a goal that moved by a few grams would count as a new one.
 */
export function readWeightTexts(
  texts: Record<keyof BodyWeightValues, string>,
  unit: WeightUnit,
  opened: { weight?: number; goal?: Optional } = {},
): BodyWeightValues | undefined {
  function kilograms(text: string, before: Optional) {
    const typed = readNumber(text)
    if (before && units.getCurrentUnit(unit, before) === typed) return before
    return unit === 'LB' ? units.lbToKg(typed) : typed
  }
  const weight = kilograms(texts.weight, opened.weight)
  const goal = kilograms(texts.goal, opened.goal)
  const bodyFat = texts.bodyFat.trim() ? readNumber(texts.bodyFat) : undefined
  const hasTwoDigits = /\d.*\d/.test(texts.weight)
  return hasTwoDigits && isValidWeightEntry({ weight, goal, bodyfat: bodyFat })
    ? { weight, goal, bodyFat }
    : undefined
}
