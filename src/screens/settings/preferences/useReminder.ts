/*
 * Gives a component the settings of one reminder, along with a function that changes some of their
 * fields.
 */
import type { PushSettingsDto } from '#/api'
import {
  getSettingsForId,
  type ReminderId,
  useNotificationStore,
} from '#/state/reminders/reminderStore'

export function useReminder(id: ReminderId) {
  const reminder = useNotificationStore(({ settings }) => getSettingsForId(id, settings))

  function change(fields: Partial<PushSettingsDto>) {
    // Read when change is called rather than at render, so the new fields are laid over the
    // store's latest settings; the update takes the whole object.
    const { settings, updateNotificationPeriodSettings } = useNotificationStore.getState()
    void updateNotificationPeriodSettings({ ...getSettingsForId(id, settings), ...fields }, id)
  }

  return [reminder, change] as const
}
