import type { WeightUnit } from '#/api'
import { units } from '#/workout/arithmetic/units'

/** A weight as a picker shows it, and what it stands for. */
export interface WeightEntry {
  text: string
  unit: WeightUnit
  /** Absent while the text holds no digit. */
  kilograms?: number
}

export function entryOf(kilograms: number, unit: WeightUnit, decimals: number): WeightEntry {
  return { text: String(units.getCurrentUnit(unit, kilograms, decimals)), unit, kilograms }
}

/** Keeps the digits and the first separator, as a point. */
export function typedEntry(typed: string, unit: WeightUnit): WeightEntry {
  const [whole = '', ...fraction] = typed.replace(/[^\d.,]/g, '').split(/[.,]/)
  const text = fraction.length > 0 ? `${whole}.${fraction.join('')}` : whole
  return /\d/.test(text)
    ? { text, unit, kilograms: units.getKilos(unit, Number(text), 4) }
    : { text, unit }
}

export function inUnit(entry: WeightEntry, unit: WeightUnit, decimals: number): WeightEntry {
  if (entry.unit === unit) return entry
  if (entry.kilograms === undefined) return { text: '', unit }
  return entryOf(units.getKilos(entry.unit, Number(entry.text), decimals), unit, decimals)
}
