/*
 * Turns the stored values of a set into what its cells show, without touching the store. metricOf
 * prepares small helpers from its inputs and then picks by metric: absolute figures go through
 * plain, differences through change and then difference. Weights stay in kilograms until they are
 * converted for display. The predicates and suggestions above it are shared with the cells, so
 * that all agree on what counts as entered.
 */
import type { ExerciseDto, ExerciseMetric, SetUnit, WeightUnit } from '#/api'
import type { Calculator } from '#/workout/arithmetic/calculator'
import { readNumber } from '#/workout/arithmetic/numbers'
import { addedWeight, type SetValues } from '#/workout/arithmetic/repMax'
import { repMaxByEffort } from '#/workout/arithmetic/rpeChart'
import { millisToMMSS } from '#/workout/arithmetic/timeMask'
import { units } from '#/workout/arithmetic/units'
import type { WorkoutSetGoal, WorkoutSetState } from '#/workout/state/types'

type Values = SetValues | null | undefined

export const isWeight = (unit: SetUnit) => unit === 'WEIGHT' || unit === 'BAND'
/**
 * The values are text, so "0" counts as a result, while null and "" do not.
 */
export const hasResult = (set: Values): set is SetValues => Boolean(set?.reps || set?.weight)
const hasBoth = (set: Values) => Boolean(set?.reps && set.weight)

/**
 * An exact number wins over a range, and a lone maximum stands for itself. The final "0" doubles
 * as the sign for no goal: hasGoal compares with it, so the two must change together.
 */
export function repsPlaceholder(goal: WorkoutSetGoal | null): string {
  const { reps, minReps, maxReps } = goal ?? {}
  if (reps && reps !== '0') return reps
  if (minReps) return maxReps ? `${minReps}-${maxReps}` : `${minReps} - ∞`
  return maxReps || '0'
}

export const hasGoal = (goal: WorkoutSetGoal | null, unit: SetUnit) =>
  Boolean(isWeight(unit) ? goal?.weight : repsPlaceholder(goal) !== '0')

export interface MetricValue {
  text: string
  /**
   * Used as the text colour. It is undefined for an absolute figure that is known.
   */
  tone?: 'positive' | 'negative' | 'inactive'
}

interface Inputs {
  set: Pick<WorkoutSetState, 'reps' | 'weight' | 'rpe'>
  /** What differences are taken against. */
  reference: Values
  exercise: ExerciseDto
  unit: WeightUnit
  calculator: Pick<Calculator, 'calculateRepMax' | 'calculateVolume'>
}

/** What the metric column shows for a set. */
export function metricOf(metric: ExerciseMetric, inputs: Inputs): MetricValue | undefined {
  const { set, reference, exercise, unit, calculator } = inputs
  // NaN would be printed as such; here it becomes 0.
  const load = (kg: number) => units.printRepMax(unit, kg || 0)
  const volume = (values: SetValues) => calculator.calculateVolume(values, exercise)
  const added = ({ weight }: SetValues) => addedWeight(exercise, weight)
  const plain = (kg: number, isKnown: boolean): MetricValue => ({
    text: String(load(kg)),
    tone: isKnown ? undefined : 'inactive',
  })
  // Both sets must have the values that the measure needs. Otherwise the change is 0, so a set
  // that is still empty doesn't look like a loss against last time.
  const change = (isKnown: (values: Values) => unknown, measure: (values: SetValues) => number) =>
    reference && isKnown(reference) && isKnown(set) ? measure(set) - measure(reference) : 0
  const hasReps = (values: Values) => values?.reps
  const repsChange = () => change(hasReps, ({ reps }) => readNumber(reps))

  switch (metric) {
    case 'ONE_REP_MAX':
      return plain(hasResult(set) ? calculator.calculateRepMax(set, exercise) : 0, hasBoth(set))
    case 'INTENSITY_ONE_REP_MAX': {
      // The added weight must follow the spread to replace the stored one. Null means that no
      // maximum could be worked out, and it shows as an inactive 0.
      const repMax = repMaxByEffort({ ...set, weight: added(set) }, unit)
      return plain(repMax ?? 0, repMax !== null)
    }
    case 'TOTAL_VOLUME':
      return plain(volume(set), hasBoth(set))
    case 'VOLUME_INCREASE': {
      // An exercise counted in reps alone has no weight to wait for; asking for both values would
      // keep its change at 0.
      const isRepsOnly = exercise.units.join() === 'REPS'
      // Converted and rounded before the tone is chosen, so that a change which prints as 0 is not
      // coloured as a gain.
      return difference(Number(load(change(isRepsOnly ? hasReps : hasBoth, volume))))
    }
    case 'REPS_DIFF':
      return difference(repsChange())
    case 'TIME_DIFF':
      // Times are kept as milliseconds in reps: 45000 after 60000 is -15000 and reads 00:15 in the
      // negative tone.
      return difference(repsChange(), millisToMMSS)
    case 'WEIGHT_DIFF': {
      // 50.3 less 50.6 leaves stray digits behind -0.3 in floating point. The conversion below
      // drops them before the text is made.
      const kg = change((values) => values?.weight, added)
      return difference(units.getCurrentUnit(unit, kg, 2))
    }
    default:
      return undefined
  }
}

/**
 * The text loses its sign, so the tone alone tells the direction. Zero is tested first and is
 * neither gain nor loss.
 */
function difference(value: number, format: (value: number) => string = String): MetricValue {
  const text = format(Math.abs(value))
  if (value === 0) return { text, tone: 'inactive' }
  return { text, tone: value > 0 ? 'positive' : 'negative' }
}

export type SetEntries = Omit<WorkoutSetState, 'wasDone'>

/**
 * Leaves out whether the set was done, so cells can't come to depend on it. Each call returns a
 * new object, which a memoized cell takes for a change unless the caller keeps the old one.
 */
export function valuesOf(set: WorkoutSetState | undefined): SetEntries | undefined {
  if (!set) return undefined
  const { wasDone: _, ...values } = set
  return values
}
