/*
 * Finds the settings type that belongs to the measurement or weight reminder with the given id,
 * and throws for other ids.
 */
import { NotificationSettingsType } from '#/api'
import { NOTIFICATION } from '#/services/notifications/ids'

export function mapNotificationIdToSettingsType(id: string): NotificationSettingsType {
  if (id === NOTIFICATION.MEASUREMENT_REMINDER) return NotificationSettingsType.MEASUREMENT
  if (id === NOTIFICATION.WEIGHT_REMINDER) return NotificationSettingsType.WEIGHT
  throw new Error('Error while mapping notification id to notification type')
}
