import type { WeightUnit } from '#/api'
import type { Calculator } from '#/workout/arithmetic/calculator'
import { readNumber } from '#/workout/arithmetic/numbers'
import { units } from '#/workout/arithmetic/units'
import type { RepMaxTestResult } from '#/workout/creation/repMaxTest'
import type { TypedValue } from '#/workout/state/types'

/** As typed, in the user's unit. */
export interface Entry {
  exerciseId: string
  reps: TypedValue
  weight: TypedValue
}

export function resultOf(entry: Entry, unit: WeightUnit, calculator: Calculator): RepMaxTestResult {
  const { exerciseId } = entry
  const reps = readNumber(entry.reps) || 0
  const weight = units.getKilos(unit, readNumber(entry.weight) || 0)
  const oneRepMax = calculator.calculateRepMax({ reps, weight }, exerciseId)
  return { exerciseId, reps, weight, oneRepMax }
}
