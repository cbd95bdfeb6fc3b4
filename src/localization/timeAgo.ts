import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'

dayjs.extend(relativeTime)

type Time = number | string | Date

/** "4 months ago", in the app's language. */
export const timeAgo = (time: Time, now: Time = Date.now()) => dayjs(time).from(now)

/** "4 months". */
export const timeSince = (time: Time, now: Time = Date.now()) => dayjs(time).from(now, true)
