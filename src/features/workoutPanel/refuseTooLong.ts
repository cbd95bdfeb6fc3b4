import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { isTooLong, LONGEST_HOURS } from '#/workout/arithmetic/workoutLength'
import type { CurrentWorkout } from '#/workout/state/types'

/** A workout that was left running gets another length before it is saved. */
export function refuseTooLong(workout: CurrentWorkout): boolean {
  if (!isTooLong(workout)) return false
  dialogs.alert(i18n.t('submit_workout.workout_cant_be_longer', { hours: LONGEST_HOURS }))
  return true
}
