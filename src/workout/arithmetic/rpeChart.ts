/*
 * Turns one known set into weights to lift: its repetitions and RPE give a percentage of the
 * one-rep max, the lifted weight divided by that gives the max, and other percentages of the max
 * give the results. The chart does this for each RPE, the single calculation for one target. A set
 * that allows no estimate yields an empty chart or null.
 */
import type { WeightUnit } from '#/api'
import { percentOf1RM, RPE_VALUES } from './intensityScales'
import { type NumberOrText, readNumber, roundToStep } from './numbers'
import { KILOGRAM } from './units'

interface KnownSet {
  weight: NumberOrText
  reps: NumberOrText
  rpe?: number | null
}

export interface RPEChartRow {
  rpe: number
  percent1rm: number
  value: number
}

/** What to lift for a number of repetitions at each RPE, judged by one known set. */
export function computeRPEChart({
  minIncrement,
  targetReps,
  ...known
}: KnownSet & { minIncrement: number; targetReps: NumberOrText }): RPEChartRow[] {
  const repMax = repMaxOf(known)
  if (repMax === null) return []
  return RPE_VALUES.flatMap((rpe) => {
    const percent1rm = percentOf1RM(readNumber(targetReps), rpe)
    // An empty list makes flatMap leave this RPE out of the chart.
    if (percent1rm === null) return []
    return { rpe, percent1rm, value: roundToStep((percent1rm * repMax) / 100, minIncrement) }
  })
}

export function calculateWeightRPE({
  minIncrement = 1,
  targetReps,
  targetRPE,
  ...known
}: KnownSet & {
  minIncrement?: number
  targetReps: NumberOrText
  targetRPE: number | null | undefined
}): number | null {
  const repMax = repMaxOf(known)
  const percent = percentOf1RM(readNumber(targetReps), targetRPE)
  if (repMax === null || percent === null) return null
  return roundToStep((percent * repMax) / 100, minIncrement)
}

/** The one-rep max by a set's effort: kilograms that are a whole number in the unit. */
export const repMaxByEffort = (set: KnownSet, unit: WeightUnit) =>
  calculateWeightRPE({
    ...set,
    targetReps: 1,
    targetRPE: 10,
    minIncrement: unit === 'LB' ? KILOGRAM : 1,
  })

/**
 * A weight of 100 at 80 percent gives 100 / 80 * 100 = 125. Zero, a negative weight and NaN all
 * fail the comparison and give null.
 */
function repMaxOf({ weight, reps, rpe }: KnownSet): number | null {
  const lifted = readNumber(weight)
  const percent = percentOf1RM(readNumber(reps), rpe)
  return lifted > 0 && percent !== null ? (lifted / percent) * 100 : null
}
