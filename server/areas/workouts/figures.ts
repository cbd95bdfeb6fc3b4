import { DATE_IN_MILIS } from '#/utils/dates'
import type { Context } from '../../context/context'

const day = DATE_IN_MILIS.ONE_DAY
const week = 7 * day
/** Weeks begin on Monday; the first of January 1970 was a Thursday. */
const firstMonday = 4 * day

/** What profiles tell about somebody's training. */
export function workoutFigures({ database, now }: Context, userId: string) {
  const workoutCount = database.value<number>`
    SELECT count(*) FROM workouts WHERE userId = ${userId}`!
  const isTrained = (monday: number) =>
    Boolean(
      database.get`SELECT 1 FROM workouts
        WHERE userId = ${userId} AND startedAt >= ${monday} AND startedAt < ${monday + week}`,
    )
  const thisMonday = now - ((now - firstMonday) % week)
  let weeklyStreak = isTrained(thisMonday) ? 1 : 0
  for (let monday = thisMonday - week; isTrained(monday); monday -= week) weeklyStreak += 1
  return { workoutCount, weeklyStreak }
}
