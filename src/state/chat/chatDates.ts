/*
 * Turns timestamps into the short labels of a chat and decides which messages carry one. A label
 * gets coarser with age: the time today, then "yesterday", then a relative phrase within seven
 * days, then day and month.
 */
import dayjs from 'dayjs'
import type { MessageDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { timeAgo } from '#/localization/timeAgo'

export function formatChatDate(timestamp: number, withTime = false, now = Date.now()): string {
  const sent = dayjs(timestamp)
  const time = sent.format('HH:mm')
  if (sent.isSame(now, 'day')) return time
  const date = formatDay(sent, dayjs(now))
  return withTime ? i18n.t('messages.chat.date_at_time', { date, time }) : date
}

function formatDay(sent: dayjs.Dayjs, now: dayjs.Dayjs) {
  // The comparison is strict, so a message of exactly 00:00 yesterday falls through to the
  // relative phrase.
  if (sent.isAfter(now.subtract(1, 'day').startOf('day'))) return i18n.t('common.time.yesterday')
  if (sent.isAfter(now.subtract(7, 'day'))) return timeAgo(sent.valueOf(), now.valueOf())
  return sent.format('DD.MM')
}

/** Whether the message opens a new hour of the local clock. The list is newest first. */
export function shouldShowMessageDate(index: number, messages: MessageDto[], message?: MessageDto) {
  if (!message) return false
  const older = messages[index + 1]
  return !older || !dayjs(message.timestamp).isSame(older.timestamp, 'hour')
}
