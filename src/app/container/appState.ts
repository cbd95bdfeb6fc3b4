import { app } from '#/platform/app'
import type { AppState } from '#/platform/app/types'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { notificationService } from '#/state/reminders/reminderRules'
import { useWorkoutStore } from '#/workout/state/stores'

/** Tells the running workout whether the app is in front, and sets reminders while it is not. */
export function followAppState() {
  let previous: AppState | undefined

  function enter(state: AppState) {
    useWorkoutStore.dispatch({ type: '@workout/APP_STATE_CHANGE', payload: state })
    // At the start too: the reminders of the last run are still waiting.
    if (state === 'active') clearReminders()
    // iOS passes through "inactive" on its way to the background.
    else if (previous && previous !== 'inactive') notificationService.executeRules()
    previous = state
  }

  enter(app.state())
  return app.onState(enter)
}

function clearReminders() {
  const { REST_TIMER, TIMER } = NOTIFICATION
  void LocalNotifications.cancelAllNotifications(notificationService.getNotificationIds())
  void LocalNotifications.cancelDisplayedNotifications([REST_TIMER, TIMER])
}
