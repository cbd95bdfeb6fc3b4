import { formulas } from '#/workout/arithmetic/formulas'
import { readNumber } from '#/workout/arithmetic/numbers'

export type FormulaKey = keyof typeof formulas

export const FORMULA_KEYS = Object.keys(formulas) as FormulaKey[]

const PERCENTAGES = [100, 95, 90, 85, 80, 75, 70, 65, 60, 55, 50, 40, 30, 20, 10]

/** The shares of the one-rep max that a typed set lets expect, to one decimal. */
export function percentagesOf(set: { weight: string; reps: string }, key: FormulaKey) {
  const estimate = formulas[key].formula(readNumber(set.weight), readNumber(set.reps))
  // One formula divides by less than nothing from 38 repetitions on.
  const repMax = Number.isFinite(estimate) && estimate > 0 ? estimate : 0
  return PERCENTAGES.map((percent) => ({
    percent,
    weight: Math.round((repMax * percent) / 10) / 10,
  }))
}
