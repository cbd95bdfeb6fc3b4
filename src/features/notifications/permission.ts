import { onReturn } from '#/platform/app/onReturn'
import { Links } from '#/services/links'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { setUpNotifications } from '#/state/reminders/reminderStore'

/** Asks if need be, and makes use of the permission at once. */
export async function allowNotifications(): Promise<boolean> {
  const isAllowed = await LocalNotifications.requestPermission()
  if (isAllowed) void setUpNotifications()
  return isAllowed
}

/** Gives false in a browser, which has none to open. What is allowed there counts on return. */
export async function openNotificationSettings(): Promise<boolean> {
  // Listening first: the system may hold the app up until the user is back.
  const stop = onReturn(() => {
    stop()
    void allowNotifications()
  })
  const areOpen = await Links.openSystemAppSettings()
  if (!areOpen) stop()
  return areOpen
}
