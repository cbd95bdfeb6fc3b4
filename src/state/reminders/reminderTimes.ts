import dayjs from 'dayjs'
import { NotificationPeriod, type PushSettingsDto } from '#/api'
import type { Trigger } from '#/platform/notifications/types'
import { timeOfDay } from './timeOfDay'

const { DAILY, WEEKLY, MONTHLY } = NotificationPeriod

/** The periods on offer, in their order. */
export const PushIntervals = [MONTHLY, WEEKLY, DAILY]

const periods = {
  [DAILY]: { unit: 'day', repeat: 'daily' },
  [WEEKLY]: { unit: 'week', repeat: 'weekly' },
  [MONTHLY]: { unit: 'month', repeat: 'monthly' },
} as const

/** In a month that lacks a reminder's day, Android is late with it (expo-notifications 58.1). */
const LAST_DAY_OF_EVERY_MONTH = 28

/** One period after today, at the time of day of `date`. */
function addTimeOffset(date: number, period: NotificationPeriod, now = Date.now()) {
  const time = dayjs(timeOfDay(date))
  return dayjs(now)
    .add(1, periods[period].unit)
    .startOf('day')
    .hour(time.hour())
    .minute(time.minute())
    .toDate()
}

export function reminderTrigger({ date, period }: PushSettingsDto, now = Date.now()): Trigger {
  const first = addTimeOffset(date, period, now)
  if (period === MONTHLY) first.setDate(Math.min(first.getDate(), LAST_DAY_OF_EVERY_MONTH))
  return { at: first.getTime(), repeat: periods[period].repeat }
}
