import { useByTheMinute } from '#/services/useByTheMinute'
import { timeAgo } from './timeAgo'

/** `timeAgo` for a list that stays open, beside a detail pane for days. */
export const useTimeAgo = (time: number | string | Date) => useByTheMinute(() => timeAgo(time))
