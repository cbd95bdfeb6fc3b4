/*
 * Converts between an earlier result, the text typed for an exercise and the numbers of a finished
 * test.
 */
import type { Baseline } from '#/state/plans/sessionUtils'
import type { Calculator } from '#/workout/arithmetic/calculator'
import { readNumber } from '#/workout/arithmetic/numbers'
import type { RepMaxTestResult } from '#/workout/creation/repMaxTest'
import type { TypedValue } from '#/workout/state/types'

/** As typed, but the weight in kilograms. */
export interface Entry {
  exerciseId: string
  reps: TypedValue
  weight: TypedValue
}

/** Empty where there is no earlier result, or the test was skipped. */
export function entryOf(exerciseId: string, earlier: readonly Baseline[] = []): Entry {
  const result = earlier.find((known) => known.exerciseId === exerciseId)
  // Zero reps count as no result and leave both fields empty, while a weight of 0 with reps is
  // kept as "0".
  if (!result?.reps) return { exerciseId, reps: null, weight: null }
  return { exerciseId, reps: String(result.reps), weight: String(result.weight) }
}

export function resultOf(entry: Entry, calculator: Calculator): RepMaxTestResult {
  const { exerciseId } = entry
  // A falsy reading becomes 0, so the calculator and the result get plain numbers even from an
  // unfinished entry.
  const reps = readNumber(entry.reps) || 0
  const weight = readNumber(entry.weight) || 0
  const oneRepMax = calculator.calculateRepMax({ reps, weight }, exerciseId)
  return { exerciseId, reps, weight, oneRepMax }
}
