/*
 * Schedules local notifications from a table of rules, each with an id, a delay and a condition.
 * Conditions are checked when `executeRules` runs, not when the reminder is due, and nothing here
 * cancels one.
 */
import { useAuthStore } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { NOTIFICATION } from '#/services/notifications/ids'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { addMinutes } from '#/utils/dates'
import { useWorkoutStore } from '#/workout/state/stores'

const rules = [
  {
    id: NOTIFICATION.FORGOT_WORKOUT,
    minutes: 20,
    applies: () => useWorkoutStore.getState().inProgress,
  },
  {
    id: NOTIFICATION.FORGOT_ONBOARDING,
    minutes: 15,
    applies: () => useAuthStore.getState().token && !useUserStore.getState().user.passedOnboarding,
  },
]

/** Reminders of what the user has left unfinished. They exist only while the app is away. */
export const notificationService = {
  executeRules() {
    for (const { id, minutes, applies } of rules) {
      // Counted from this call: run at 18:00, the workout's reminder is due at 18:20.
      const at = addMinutes(new Date(), minutes).getTime()
      if (applies()) void LocalNotifications.createTriggerById(id, { at })
    }
  },
  // Gives the ids of all rules, whether or not they applied.
  getNotificationIds: () => rules.map(({ id }) => id),
}
