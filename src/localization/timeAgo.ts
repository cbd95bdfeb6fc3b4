import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(relativeTime)

type Time = number | string | Date

/** "4 months ago", in the app's language. */
export function timeAgo(time: Time, now: Time = Date.now()) {
  // The backend's clock may be ahead: what was written just now must not lie in the future.
  const isJustNow = dayjs(time).isAfter(now) && dayjs(time).diff(now, 'hour') === 0
  // By hours, Saturday evening would be "a day ago" on Monday morning, and Sunday morning "2 days ago"
  // on Monday evening.
  const isDaysAgo = dayjs(now).diff(time, 'day') > 0
  if (isDaysAgo) return dayjs(time).startOf('day').from(dayjs(now).startOf('day'))
  return dayjs(isJustNow ? now : time).from(now)
}

/** "4 months". */
export const timeSince = (time: Time, now: Time = Date.now()) => dayjs(time).from(now, true)
