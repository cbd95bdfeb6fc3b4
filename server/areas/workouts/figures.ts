import type { PublicProfileBaseDto } from '#/api/generated/social'
import { DATE_IN_MILIS } from '#/utils/dates'
import type { Context } from '../../context/context'

type Figures = Pick<PublicProfileBaseDto, 'workoutCount' | 'weeklyStreak'>

const day = DATE_IN_MILIS.ONE_DAY
const week = 7 * day
/** Weeks begin on Monday; the first of January 1970 was a Thursday. */
const firstMonday = 4 * day

/** What profiles tell about somebody's training. This week counts as soon as it has a workout. */
export function workoutFigures({ database, now }: Context, userId: string): Figures {
  const thisMonday = now - ((now - firstMonday) % week)
  return database.get<Figures>`
    WITH RECURSIVE weeks (monday, isTrained) AS (
      SELECT ${thisMonday + week}, 0
      UNION ALL
      SELECT monday - ${week}, EXISTS (
        SELECT 1 FROM workouts
        WHERE userId = ${userId} AND startedAt >= monday - ${week} AND startedAt < monday
      ) FROM weeks WHERE isTrained OR monday >= ${thisMonday}
    )
    SELECT (SELECT count(*) FROM workouts WHERE userId = ${userId}) AS workoutCount,
      sum(isTrained) AS weeklyStreak FROM weeks`!
}
