/*
 * Turns the planned sets of an exercise into one line of text. Each set is printed as amount,
 * intensity and extra weight, in this order, and the parts bring their own leading spaces or
 * signs, so they are joined without a separator.
 */
import type { ProgramLoadIndicator, SetUnit, WeightUnit } from '#/api'
import { i18n } from '#/localization/i18n'
import { readNumber } from '#/workout/arithmetic/numbers'
import { millisToMMSS } from '#/workout/arithmetic/timeMask'
import { weightIn } from '#/workout/arithmetic/typedWeight'
import type { WorkoutPlanDraftSet } from '#/workout/plans/draft'

type PlannedSet = Omit<WorkoutPlanDraftSet, 'key' | 'sequence' | 'type'>
type Indicator = ProgramLoadIndicator | null | undefined

/** "8-10 RPE 8, 5 - AMRAP RPE 9+10kg" */
export function prettyPrintSets(
  { sets, units }: { sets: readonly PlannedSet[]; units: readonly SetUnit[] },
  weightUnit: WeightUnit,
  loadIndicator: Indicator,
) {
  // The first unit that is neither weight nor band decides how the amount is printed: WEIGHT and
  // REPS together give REPS.
  const counted = units.find((unit) => unit !== 'WEIGHT' && unit !== 'BAND')
  const print = (set: PlannedSet) =>
    amount(set, counted) + intensity(set, loadIndicator) + extraWeight(set, weightUnit)
  // A set of which nothing can be printed is dropped, so it leaves no stray comma.
  return sets.map(print).filter(Boolean).join(', ')
}

function amount({ minReps: min, maxReps: max }: PlannedSet, unit: SetUnit | undefined) {
  // Equal bounds become one, so 8 and 8 print "8" and not "8-8"; missing bounds and zeros drop
  // out.
  const bounds = [...new Set([min, max])].filter(Boolean)
  if (unit === 'TIME') return bounds.map((millis) => millisToMMSS(millis)).join('-')
  if (unit !== 'REPS') return ''
  // A minimum of 5 without a maximum prints "5 - AMRAP", a maximum of 5 alone "5", and no bounds
  // at all "0".
  return min && !max ? `${min} - AMRAP` : bounds.join('-') || '0'
}

function intensity({ goalPercent }: PlannedSet, indicator: Indicator) {
  if (!goalPercent) return ''
  const label = indicator ? ` ${i18n.t(`workout_plans.load_indicator.indicator.${indicator}`)}` : ''
  return `${label} ${goalPercent}${indicator === 'ONE_RM' ? '%' : ''}`
}

/** Without an intensity it is the whole weight. */
function extraWeight({ additionalWeight, goalPercent }: PlannedSet, unit: WeightUnit) {
  if (!additionalWeight) return ''
  const sign = goalPercent ? '+' : ' × '
  return `${sign}${readNumber(weightIn(unit, additionalWeight))}${unit.toLowerCase()}`
}
