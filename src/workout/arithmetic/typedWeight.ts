import type { WeightUnit } from '#/api'
import { units } from './units'

/** As many as it takes for typed pounds to come back from kilograms unchanged. */
const KILOGRAM_DECIMALS = 4

/** What a weight cell stores for what was typed into it. */
export const typedKilos = (unit: WeightUnit, text: string): string =>
  units.getKilos(unit, text, KILOGRAM_DECIMALS)

/** Kilograms stay as they were typed, "62." too, unless they came from pounds. */
export function weightIn(unit: WeightUnit, kg: string | null | undefined): string | null {
  if (!kg) return null
  const converted = units.getCurrentUnit(unit, kg, 2)
  return Number(converted) === Number(kg) ? kg : converted
}
