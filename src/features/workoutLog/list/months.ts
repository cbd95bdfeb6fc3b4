import type { WorkoutDto } from '#/api'
import { arrGroupBy } from '#/utils/lists'

export interface Month {
  /** Its first moment in local time, in milliseconds. */
  month: number
  data: WorkoutDto[]
}

export type LogEntry = Month | WorkoutDto

export const isMonth = (entry: LogEntry) => 'month' in entry
export const keyOf = (entry: LogEntry) =>
  isMonth(entry) ? `section-${entry.month}` : `item-${entry.id}`
export const typeOf = (entry: LogEntry) => (isMonth(entry) ? 'section' : 'item')

/** The months come in the order in which they are first met, and the workouts keep theirs. */
export function groupByMonth(workouts: readonly WorkoutDto[]): Month[] {
  // Neighbours mostly share their month, which spares asking the calendar for each of thousands.
  let [start, end] = [0, 0]
  function monthOf({ startedAt }: WorkoutDto) {
    if (startedAt >= start && startedAt < end) return start
    const date = new Date(startedAt)
    start = new Date(date.getFullYear(), date.getMonth()).getTime()
    end = new Date(date.getFullYear(), date.getMonth() + 1).getTime()
    return start
  }
  return arrGroupBy(workouts, monthOf).map(({ key, value }) => ({ month: key, data: value }))
}

/** Each month followed by its workouts, for one list in which the months stick to the top. */
export function flatListOf(workouts: readonly WorkoutDto[]) {
  const entries: LogEntry[] = []
  const stickyIndices: number[] = []
  for (const month of groupByMonth(workouts)) {
    stickyIndices.push(entries.length)
    entries.push(month, ...month.data)
  }
  return { entries, stickyIndices }
}
