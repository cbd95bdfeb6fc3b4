/*
 * Computes the administrator's overall figures straight from the database. `totals` joins single
 * counts with groupings by weekday and age, while `counters` gets its numbers from one pass over
 * the accounts. Neither changes anything.
 */
import type { TotalSummaryAnalyticsDto, UserCounterSummaryDto } from '#/api/generated/admin'
import { DATE_IN_MILIS } from '#/utils/dates'
import type { Context } from '../../context/context'

const day = DATE_IN_MILIS.ONE_DAY
const yearInSeconds = 31_557_600
/**
 * The order has to match the weekday numbers of SQLite's `%w`, which serve as the index.
 */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

interface Weekday {
  /** 0 is Sunday. */
  number: number
  workouts: number
}

interface Age {
  age: number
  users: number
  /**
   * Those with more than five workouts; exactly five isn't enough.
   */
  diligentUsers: number
}

export function totals({ database, now }: Context): TotalSummaryAnalyticsDto {
  // Midnight in UTC, in milliseconds like the stored times.
  const today = now - (now % day)
  const figures = database.get<TotalSummaryAnalyticsDto>`SELECT
    (SELECT count(*) FROM users) AS totalUsers,
    (SELECT count(*) FROM workouts) AS totalWorkouts,
    (SELECT count(*) FROM routines) AS totalRoutines,
    (SELECT count(*) FROM measurements) AS totalMeasurements,
    (SELECT count(*) FROM weights) AS totalWeights,
    (SELECT count(DISTINCT userId) FROM workouts WHERE startedAt >= ${today}) AS todayActiveUsers,
    (SELECT count(*) FROM workouts JOIN users ON users.id = userId
      WHERE startedAt >= ${today} AND users.createdAt >= ${today}) AS todaysNewUsersWorkouts`
  // Weekdays are taken in UTC too. One without workouts yields no row, so it is absent from the
  // result and not 0.
  const byWeekday = database.all<Weekday>`
    SELECT CAST(strftime('%w', startedAt / 1000, 'unixepoch') AS INTEGER) AS number,
      count(*) AS workouts
    FROM workouts GROUP BY number`
  // The cast cuts off the fraction: 820,540,800 seconds since birth, divided by 31,557,600, give
  // 26.001 and so the age 26. The comparison with 5 yields 0 or 1, so its sum counts people, not
  // workouts.
  const byAge = database.all<Age>`
    SELECT CAST((${now / 1000} - unixepoch(body ->> 'dateBirth')) / ${yearInSeconds} AS INTEGER) AS age,
      count(*) AS users,
      sum((SELECT count(*) FROM workouts WHERE userId = users.id) > 5) AS diligentUsers
    FROM users WHERE body ->> 'dateBirth' IS NOT NULL GROUP BY age`
  return {
    ...figures!,
    dayOfWeekWorkouts: Object.fromEntries(
      byWeekday.map(({ number, workouts }) => [weekdays[number], workouts]),
    ),
    usersByAge: Object.fromEntries(byAge.map(({ age, users }) => [age, users])),
    usersWithMoreThan5WorkoutsByAge: Object.fromEntries(
      byAge.map(({ age, diligentUsers }) => [age, diligentUsers]),
    ),
  }
}

/** Asked every few seconds; an index of its own saves it from reading all accounts. */
export function counters({ database }: Context): UserCounterSummaryDto {
  // Without GROUP BY there is one row even if no account exists, hence the `!`. An account lacking
  // `passedOnboarding` isn't counted as unfinished, because NOT of NULL is NULL and the filter
  // drops it.
  return database.get<UserCounterSummaryDto>`SELECT
      count(*) AS totalUsers,
      count(*) FILTER (WHERE EXISTS (SELECT 1 FROM workouts WHERE userId = users.id))
        AS usersWithWorkout,
      count(*) FILTER (WHERE body ->> 'osType' = 'IOS') AS iosUsers,
      count(*) FILTER (WHERE body ->> 'osType' = 'Android') AS androidUsers,
      count(*) FILTER (WHERE NOT body ->> 'passedOnboarding') AS usersNotPassedOnboarding
    FROM users`!
}
