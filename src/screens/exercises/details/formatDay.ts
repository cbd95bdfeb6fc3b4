/*
 * Formats a millisecond timestamp as a day with dayjs's localized `LL` pattern, which needs the
 * `localizedFormat` plugin.
 */
import dayjs from 'dayjs'

export const formatDay = (time: number) => dayjs(time).format('LL')
