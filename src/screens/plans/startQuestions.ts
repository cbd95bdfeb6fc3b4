import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { enableIntensity, enableTempo } from '#/state/preferences/columns'
import { isIntensityEnabled, isTempoEnabled } from '#/state/preferences/workoutFlags'
import type { CurrentWorkout } from '#/workout/state/types'

/** Asks whether a day goes by the plan, or by the last time, when the user departed from it. */
export function promptWorkoutUpdate() {
  const texts = i18n.t('workout_plans.last_workout_different_alert')
  return new Promise<'lastWorkout' | 'plan' | 'cancel'>((answer) =>
    dialogs.alert(texts.title, texts.description, [
      { text: texts.continue_with_last_workout, onPress: () => answer('lastWorkout') },
      { text: texts.continue_with_plan, onPress: () => answer('plan') },
      { text: i18n.t('common.button.cancel'), style: 'cancel', onPress: () => answer('cancel') },
    ]),
  )
}

/** Offers a column that the plan has goals for and the user has hidden; one at a time. */
export function maybeUseTempoOrIntensityAlert({ exercises }: CurrentWorkout) {
  const sets = exercises.flatMap((row) => row.sets)
  if (!isTempoEnabled() && sets.some(({ tempo }) => tempo)) offer('tempo', enableTempo)
  else if (!isIntensityEnabled() && sets.some(({ rpe }) => rpe)) offer('intensity', enableIntensity)
}

function offer(column: 'tempo' | 'intensity', enable: () => void) {
  const texts = i18n.t(`workout_settings.required_plan_params.${column}`)
  dialogs.alert(texts.title, texts.description, [
    { text: texts.confirm_button, onPress: () => enable() },
    { text: i18n.t('common.button.cancel'), style: 'cancel' },
  ])
}
