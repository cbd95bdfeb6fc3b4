import type { WeightUnit } from '#/api'
import { groupDigits, type NumberOrText, readNumber, roundTo } from './numbers'

/** Pounds in a kilogram. */
export const POUND = 2.20462262
/** Kilograms in a pound. */
export const KILOGRAM = 0.45359237

function round(value: NumberOrText, decimals: number): number {
  return roundTo(readNumber(value), decimals)
}

export type NumberFormat = [decimals?: number, locale?: string]

/**
 * What is not a number is not known, and reads "-". Pounds without unit and locale stay a number,
 * for the charts to add up.
 */
function printUnits(
  unit: WeightUnit,
  kg: NumberOrText,
  withUnit?: true,
  ...format: NumberFormat
): string
function printUnits(
  unit: WeightUnit,
  kg: NumberOrText,
  withUnit: boolean,
  ...format: NumberFormat
): string | number
function printUnits(
  unit: WeightUnit,
  kg: NumberOrText,
  withUnit = true,
  ...[decimals = 2, locale]: NumberFormat
): string | number {
  const isPounds = unit === 'LB'
  const value = roundTo(readNumber(kg) * (isPounds ? POUND : 1), decimals)
  if (Number.isNaN(value)) return '-'
  if (isPounds && !withUnit && !locale) return value
  const text = locale ? groupDigits(value, locale) : String(value)
  return withUnit ? `${text} ${isPounds ? 'lb' : 'kg'}` : text
}

function printRepMax(unit: WeightUnit, kg: NumberOrText, withUnit = false): string | number {
  return printUnits(unit, kg, withUnit, unit === 'LB' ? 0 : 1)
}

type SameKind<T> = T extends string ? string : number

/** Kilograms in the user's unit: a text for a text, a number for a number. */
function getCurrentUnit<T extends number | string>(unit: WeightUnit, kg: T, decimals = 1) {
  return sameKind(kg, roundTo(readNumber(kg) * perKilogram(unit), decimals))
}

/** Kilograms from the user's unit: a text for a text, a number for a number. */
function getKilos<T extends number | string>(unit: WeightUnit, value: T, decimals = 1) {
  const factor = perKilogram(unit)
  return factor === 1 ? value : sameKind(value, roundTo(readNumber(value) / factor, decimals))
}

function sameKind<T extends number | string>(given: T, result: number): SameKind<T> {
  return (typeof given === 'string' ? String(result) : result) as SameKind<T>
}

function perKilogram(unit: WeightUnit): number {
  if (unit === 'KG') return 1
  if (unit === 'LB') return POUND
  throw new Error('unit not found')
}

/** In kilograms, the steps that calculated weights take: half a kilogram or a whole pound. */
export const weightStep = (unit: WeightUnit | undefined) => (unit === 'LB' ? KILOGRAM : 0.5)

const kgToLb = (kg: number) => roundTo(kg * POUND, 2)
/** As exact as it takes for the pounds to come back unchanged. */
const lbToKg = (lb: number) => roundTo(lb / POUND, 4)

export const units = {
  round,
  printUnits,
  printRepMax,
  getCurrentUnit,
  getKilos,
  kgToLb,
  lbToKg,
}
