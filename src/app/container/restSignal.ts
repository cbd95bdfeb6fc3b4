/*
 * Keeps the end of a rest and the end of a hold signalled, each under its own id. Changes of the
 * workout store and of `holdEnd` lead to `setSignal`, which picks a trigger in the app or a
 * scheduled notification and cancels the other. A countdown is thus handed over when the app
 * leaves the front or returns.
 */
import { holdEnd } from '#/features/keyboard/timers/holdEnd'
import { i18n } from '#/localization/i18n'
import { Toast } from '#/services/feedback/toast'
import { HapticFeedback } from '#/services/haptics'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { Sound } from '#/services/sound'
import { all } from '#/utils/subscriptions'
import { useWorkoutStore } from '#/workout/state/stores'
import type { WorkoutState } from '#/workout/state/types'
import { TriggerService } from '#/workout/triggers'

const { REST_TIMER, TIMER } = NOTIFICATION
type Signal = typeof REST_TIMER | typeof TIMER

const endOfRest = ({ timer }: WorkoutState) => timer.clockDateStart + timer.restTime

/** Signals the end of each rest and hold: in the app while that is in front, else by a notification. */
export function signalEnds() {
  // A rest may have outlasted a restart.
  setSignal(REST_TIMER, endOfRest(useWorkoutStore.getState()))
  return all(
    holdEnd.subscribe(({ at }) => setSignal(TIMER, at)),
    useWorkoutStore.subscribe((state, previous) => {
      const isSameState = state.appState === previous.appState
      const end = endOfRest(state)
      // A switch of `appState` sets the signal again even if the end is the same, because the
      // channel has to change. Other changes of the store leave it alone.
      if (!isSameState || end !== endOfRest(previous)) setSignal(REST_TIMER, end)
      const { at } = holdEnd.getState()
      // The notification may be about a hold in another window.
      if (!isSameState && at) setSignal(TIMER, at)
    }),
  )
}

function setSignal(id: Signal, at: number) {
  const left = at - Date.now()
  const isInFront = useWorkoutStore.getState().appState === 'active'

  // With 30 seconds left in the background, the trigger is cancelled and a notification set for
  // `at`. Once `left` is zero or less, both are cancelled, so an end that has passed never rings
  // late.
  if (left > 0 && isInFront) TriggerService.setTrigger(id, left, () => ring(id))
  else TriggerService.cancelTrigger(id)

  if (left > 0 && !isInFront) void LocalNotifications.createTriggerById(id, { at })
  else void LocalNotifications.cancelTriggerNotification(id)
}

function ring(id: Signal) {
  HapticFeedback.TriggerIos('notificationSuccess')
  Toast.success({ text: i18n.t(`notifications.push.${id}.message`), isBelowHeader: true })
  Sound.playSound('TIME_END_1')
}
