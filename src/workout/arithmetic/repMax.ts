import type { ExerciseDto } from '#/api'
import { average as mean } from '#/utils/lists'
import { isVolumeOrRepMaxType } from './exerciseUnits'
import { type NumberOrText, readNumber, roundTo } from './numbers'

/** A typed set or a logged one; its weight is in kilograms. */
export interface SetValues {
  weight?: NumberOrText
  reps?: NumberOrText
}

export type LoadedExercise = Pick<
  ExerciseDto,
  'units' | 'weightType' | 'weightInvolvementPercent' | 'doubledVolume'
>

type Formula = (weight: number, reps: number) => number

export const lander: Formula = (weight, reps) => (weight * 100) / (101.3 - 2.67123 * reps)
export const epley: Formula = (weight, reps) => weight * (1 + reps / 30)
export const oConner: Formula = (weight, reps) => weight * (1 + reps * 0.025)
export const mayhew: Formula = (weight, reps) =>
  (weight * 100) / (52.2 + 41.9 * Math.exp(-0.055 * reps))
export const wathan: Formula = (weight, reps) =>
  (weight * 100) / (48.8 + 53.8 * Math.exp(-0.075 * reps))
const lombardi: Formula = (weight, reps) => weight * reps ** 0.1

const forAnyReps = [epley, oConner, mayhew, wathan]
const forFewReps = [...forAnyReps, lander, lombardi]

export const averageFormula: Formula = (weight, reps) =>
  Math.round(mean(reps < 10 ? forFewReps : forAnyReps, (formula) => formula(weight, reps)))

/** The estimated one-rep max; 0 when there is nothing to estimate it from. */
export function calcRepMax(
  weight: number | null | undefined,
  reps: number | null | undefined,
): number {
  if (!weight || !reps) return 0
  return reps === 1 ? roundTo(weight, 1) : averageFormula(weight, reps)
}

export function calcWeightForNewReps(set: {
  currentWeight: number | null | undefined
  currentReps: number | null | undefined
  targetReps: number
}): number {
  return Math.round(calcRepMax(set.currentWeight, set.currentReps) / (1 + set.targetReps / 30))
}

/** The kilograms beside the body. Assistance takes away: more of it is less. */
export function addedWeight(
  exercise: Pick<LoadedExercise, 'weightType'> | undefined,
  typedWeight: NumberOrText,
): number {
  const weight = readNumber(typedWeight)
  return exercise?.weightType === 'ASSISTED_WEIGHT' ? 0 - weight : weight
}

/** The kilograms that one repetition moves, with the body's share in them as far as it is known. */
export function applyWeightInvolvement(
  exercise: Pick<LoadedExercise, 'weightType' | 'weightInvolvementPercent'> | undefined,
  bodyWeight: number | null | undefined,
  typedWeight: NumberOrText,
): number {
  const percent = exercise?.weightInvolvementPercent
  const bodyShare = percent ? ((bodyWeight ?? 0) * percent) / 100 : 0
  const load = bodyShare + addedWeight(exercise, typedWeight)
  if (exercise?.weightType !== 'ASSISTED_WEIGHT') return load
  // Before its assistance is typed, a set would count as one with the whole body.
  return (typedWeight ?? '') === '' ? 0 : Math.max(0, load)
}

/** The one-rep max that a set lets expect, in kilograms; 0 for exercises that have none. */
export function calculateRepMax(
  set: SetValues | undefined,
  bodyWeight: number | null | undefined,
  exercise: LoadedExercise | undefined,
): number {
  if (!set || !exercise || !isVolumeOrRepMaxType(exercise)) return 0
  const load = applyWeightInvolvement(exercise, bodyWeight, set.weight)
  return Number.isNaN(load) ? load : calcRepMax(load, readNumber(set.reps))
}
