/*
 * Keeps one pending background timer per name, and stores the flag that says whether new records
 * are announced.
 */
import { storage } from '#/platform/storage'
import { BackgroundTimer } from '#/services/backgroundTimer'
import { useStoredFlag } from '#/services/storage/useStored'

const timeouts = new Map<string, number>()

/** Named one-shot timers, which go on while the app is in the background. */
export const TriggerService = {
  setTrigger(name: string, timeout: number, callback: () => void) {
    // Without this the older timer would still fire, and its id, overwritten below, could no
    // longer be cancelled.
    TriggerService.cancelTrigger(name)
    timeouts.set(name, BackgroundTimer.setTimeout(callback, timeout))
  },

  cancelTrigger(name: string) {
    // A name that was never set passes undefined here. An entry also outlives its timer's firing,
    // until the name is set or cancelled again.
    BackgroundTimer.clearTimeout(timeouts.get(name))
    timeouts.delete(name)
  },
}

const PROGRESS_ALERT = 'progress_alert'
const permissions = storage.instance('notification_permissions')

/** Whether the running workout announces new records. */
export const getProgressAlertFlag = () => permissions.getBoolean(PROGRESS_ALERT) ?? true
export const setProgresAlertFlag = (isOn: boolean) => permissions.set(PROGRESS_ALERT, isOn)

export function useNotificationsPermissions() {
  // This default has to match the one in `getProgressAlertFlag`.
  const [showProgressAlert = true] = useStoredFlag(PROGRESS_ALERT, permissions)
  return { showProgressAlert, setShowProgressAlert: setProgresAlertFlag }
}
