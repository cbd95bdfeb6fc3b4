import { useEffect, useState } from 'react'
import { DATE_IN_MILIS, getDateWithoutTime } from '#/utils/dates'

const midnight = () => getDateWithoutTime(new Date()).getTime()

/** The start of this day, for a tab that stays open for days. */
export function useToday(): number {
  const [today, setToday] = useState(midnight)
  useEffect(() => {
    // One timer for midnight would stand still while the device sleeps.
    const timer = setInterval(() => setToday(midnight()), DATE_IN_MILIS.ONE_MIN)
    return () => clearInterval(timer)
  }, [])
  return today
}
