import { i18n } from '#/localization/i18n'
import { Toast } from '#/services/feedback/toast'
import { HapticFeedback } from '#/services/haptics'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { Sound } from '#/services/sound'
import { useWorkoutStore } from '#/workout/state/stores'
import type { WorkoutState } from '#/workout/state/types'
import { TriggerService } from '#/workout/triggers'

const { REST_TIMER } = NOTIFICATION

const endOfRest = ({ timer }: WorkoutState) => timer.clockDateStart + timer.restTime

/** Signals the end of each rest: in the app while that is in front, else by a notification. */
export function signalEndOfRest() {
  // A rest may have outlasted a restart.
  setSignal(useWorkoutStore.getState())
  return useWorkoutStore.subscribe((state, previous) => {
    const isSame = endOfRest(state) === endOfRest(previous) && state.appState === previous.appState
    if (!isSame) setSignal(state)
  })
}

function setSignal(state: WorkoutState) {
  const at = endOfRest(state)
  const left = at - Date.now()
  const isInFront = state.appState === 'active'

  if (left > 0 && isInFront) TriggerService.setTrigger(REST_TIMER, left, ring)
  else TriggerService.cancelTrigger(REST_TIMER)

  if (left > 0 && !isInFront) void LocalNotifications.createTriggerById(REST_TIMER, { at })
  else void LocalNotifications.cancelTriggerNotification(REST_TIMER)
}

function ring() {
  HapticFeedback.TriggerIos('notificationSuccess')
  const text = i18n.t(`notifications.push.${REST_TIMER}.message`)
  Toast.success({ text, isBelowHeader: true })
  Sound.playSound('TIME_END_1')
}
