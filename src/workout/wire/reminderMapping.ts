import { NotificationSettingsType } from '#/api'

/** Ids of the notifications that this device schedules for itself. */
export const NOTIFICATION = {
  FORGOT_WORKOUT: '100',
  REST_TIMER: '200',
  TIMER: '210',
  WEIGHT_REMINDER: '300',
  MEASUREMENT_REMINDER: '310',
} as const

export function mapNotificationIdToSettingsType(id: string): NotificationSettingsType {
  if (id === NOTIFICATION.MEASUREMENT_REMINDER) return NotificationSettingsType.MEASUREMENT
  if (id === NOTIFICATION.WEIGHT_REMINDER) return NotificationSettingsType.WEIGHT
  throw new Error('Error while mapping notification id to notification type')
}
