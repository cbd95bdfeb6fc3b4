import dayjs, { type Dayjs } from 'dayjs'
import type { WorkoutDto } from '#/api'
import { chunk, groupBy, range } from '#/utils/lists'

export const dayKey = (time: number | Dayjs) => dayjs(time).format('YYYY-MM-DD')

/** Each day's workouts in the order of the history. */
export const workoutsByDay = (history: readonly WorkoutDto[]) =>
  groupBy(history, ({ startedAt }) => dayKey(startedAt))

/** A month before the oldest workout; a month ago while there is none older than that. */
export function earliestDay(history: readonly WorkoutDto[], now: Dayjs): Dayjs {
  const oldest = history.at(-1)
  const monthAgo = now.subtract(1, 'month')
  const isOlder = oldest && monthAgo.isAfter(oldest.startedAt)
  return isOlder ? dayjs(oldest.startedAt).subtract(1, 'month') : monthAgo
}

/** The first day of each month, the newest first. */
export function monthsBetween(earliest: Dayjs, latest: Dayjs): Dayjs[] {
  const newest = latest.startOf('month')
  const count = newest.diff(earliest.startOf('month'), 'month') + 1
  return range(count).map((back) => newest.subtract(back, 'month'))
}

/** Whole weeks, which begin on the day they do in the user's language. */
export function weeksOf(month: Dayjs): Dayjs[][] {
  const start = month.startOf('week')
  const before = (month.day() - start.day() + 7) % 7
  const days = Math.ceil((before + month.daysInMonth()) / 7) * 7
  return chunk(
    range(days).map((day) => start.add(day, 'day')),
    7,
  )
}

/** The theme's colour for a day with this workout. */
export function markOf({ routineId, workoutPlanId }: WorkoutDto) {
  if (routineId) return 'Primary'
  return workoutPlanId ? 'Blue' : 'Secondary'
}
