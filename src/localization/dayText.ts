import dayjs from 'dayjs'

/** "2 March" or "2 Mar", and with the year unless it is this one. */
export function dayText(time: number, pattern: 'D MMMM' | 'D MMM' = 'D MMMM'): string {
  const day = dayjs(time)
  if (day.isSame(dayjs(), 'year')) return day.format(pattern)
  return day.format(pattern === 'D MMM' ? 'll' : 'LL')
}
