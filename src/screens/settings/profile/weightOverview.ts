/*
 * Turns a weight history into two optional sentences, one on the goal and one on the latest
 * change. The entries are sorted once, newest first, and both sentences build on that order.
 * Weights stay in kilograms until the caller's print function writes them out.
 */
import type { WeightMeasurementDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { toPhrase } from '#/localization/sentence'
import { type WeightComparison, WeightService } from '#/state/body/weightService'
import { orderByDescending } from '#/utils/lists'

type Print = (kilograms: number) => string

/** How far the goal is, and what the last weighing changed; each only where there is one. */
export function weightOverview(history: readonly WeightMeasurementDto[], print: Print) {
  // The history may come in any order. Days 2, 1 and 3 become 3, 2 and 1, so 81.5 kg is compared
  // with 80 kg.
  const newestFirst = orderByDescending(history, ({ createdAt }) => createdAt)
  // With fewer than two entries the second is undefined, and there is no comparison and no
  // sentence on the change.
  const comparison = WeightService.tryCompare(newestFirst[0], newestFirst[1])
  return {
    toGoal: describeGoal(newestFirst, print),
    change: comparison && describeChange(comparison, print),
  }
}

function describeGoal(newestFirst: readonly WeightMeasurementDto[], print: Print) {
  const [current] = newestFirst
  // A goal of 0 counts as no goal, just like a missing one.
  if (!current?.goal) return undefined
  // Asked before the distance, since a weight past the goal is some way from it too: 79.3 kg with
  // a goal of 80 is reported as achieved, not as 0.7 kg left.
  if (WeightService.compareAt(newestFirst, 0).goalAchieved) {
    return i18n.t('bodyweight.goal_achieved')
  }
  // A distance of 0 gives no sentence, as with a single entry of 75 kg and a goal of 75.
  const left = WeightService.absGoalRemaining(current)
  return left ? i18n.t('statistics.weight_left_overview', { value: print(left) }) : undefined
}

function describeChange({ increase, weightRaise }: WeightComparison, print: Print) {
  const direction = i18n.t(`bodyweight.${increase}`)
  // The direction word already carries the sign, so a change of -0.3 reads as decreased by 0.3.
  // For EQUAL the amount is left out of the phrase.
  const value = print(Math.abs(weightRaise))
  return toPhrase(
    i18n.t('bodyweight.weight_overview_description_start', { increase: direction }),
    increase !== 'EQUAL' && i18n.t('bodyweight.weight_overview_description_end', { value }),
    i18n.t('statistics.since_last_measurement'),
  )
}
