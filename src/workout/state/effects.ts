/*
 * Carries out what the reducer has announced while it ran: notifications, analytics, toasts,
 * vibration, the lock screen and reports of errors. carryOut picks the handler by the effect's
 * type and runs it within attempt. What the handlers need to know of the workout travels in the
 * effect, as the state may have moved on by then; the record's toast reads the weight unit from
 * the user store.
 */
import { useUserStore } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import { analytics } from '#/platform/analytics'
import { haptics } from '#/platform/haptics'
import { BackgroundTimer } from '#/services/backgroundTimer'
import { Toast } from '#/services/feedback/toast'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { units } from '../arithmetic/units'
import { getExerciseName } from '../exercises/names'
import { surroundings } from '../surroundings'
import { getProgressAlertFlag, TriggerService } from '../triggers'
import type { WorkoutEffect } from './context'

type Effect<Type extends WorkoutEffect['type']> = Extract<WorkoutEffect, { type: Type }>

/**
 * The mapped type demands a handler for each member of WorkoutEffect, so a new effect doesn't
 * compile until it has one here.
 */
const effects: { [Type in WorkoutEffect['type']]: (effect: Effect<Type>) => void } = {
  gaveUp() {
    analytics.logEvent('give_up_workout')
    const { REST_TIMER, FORGOT_WORKOUT } = NOTIFICATION
    void LocalNotifications.cancelAllNotifications([REST_TIMER, FORGOT_WORKOUT])
    TriggerService.cancelTrigger(REST_TIMER)
    surroundings.stopActivity()
  },

  newRecord({ exercise, repMax }) {
    // The flag decides on the toast alone; the vibration below comes either way.
    if (getProgressAlertFlag()) {
      const { weightUnit } = useUserStore.getState().user
      const record = `${labelled(i18n.t('workout.new_record'), '1RM')} ${units.printRepMax(weightUnit, repMax, true)}`
      Toast.success({
        text: `${record}\n${getExerciseName(exercise)}`,
        leftImage: exercise.image ?? undefined,
        isBelowHeader: true,
        subject: `record of ${exercise.id}`,
      })
    }
    haptics.vibrate(250)
  },

  // Later, so that the set's tick doesn't wait for the lock screen.
  restStarted: ({ activity }) =>
    void BackgroundTimer.setTimeout(
      () => void attempt(() => surroundings.startActivity(activity)),
      0,
    ),

  activityOver: () => surroundings.stopActivity(),

  rowMissing: () => logger.error('Can not find current exercise while checking progress'),

  failed: ({ failure }) => errorReporter.capture(failure),
}

/** Nothing that goes wrong out there may cost the user a set. */
export function carryOut(effect: WorkoutEffect) {
  // TypeScript can't match a handler from the table with an effect of the whole union. The cast
  // holds because the key was read from the very effect that is passed.
  const run = effects[effect.type] as (effect: WorkoutEffect) => void
  void attempt(() => run(effect))
}
