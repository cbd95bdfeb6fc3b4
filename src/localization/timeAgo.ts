import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(relativeTime)

type Time = number | string | Date

/** "4 months ago", in the app's language. */
export function timeAgo(time: Time, now: Time = Date.now()) {
  // The backend's clock may be ahead: what was written just now must not lie in the future.
  const isJustNow = dayjs(time).isAfter(now) && dayjs(time).diff(now, 'hour') === 0
  // By hours, Saturday evening would be "a day ago" on Monday morning.
  const [day, today] = [dayjs(time).startOf('day'), dayjs(now).startOf('day')]
  if (today.diff(day, 'day') > 1) return day.from(today)
  return dayjs(isJustNow ? now : time).from(now)
}

/** "4 months". */
export const timeSince = (time: Time, now: Time = Date.now()) => dayjs(time).from(now, true)
