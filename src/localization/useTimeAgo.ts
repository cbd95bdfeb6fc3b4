import { useEffect, useState } from 'react'
import { DATE_IN_MILIS } from '#/utils/dates'
import { timeAgo } from './timeAgo'

/** `timeAgo` for a list that stays open, beside a detail pane for days. */
export function useTimeAgo(time: number | string | Date): string {
  const [, setMinute] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setMinute(Date.now()), DATE_IN_MILIS.ONE_MIN)
    return () => clearInterval(timer)
  }, [])
  return timeAgo(time)
}
