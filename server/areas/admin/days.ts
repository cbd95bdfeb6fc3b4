import type { UserAnalyticsDetailsDto } from '#/api/generated/admin'
import type { Wire } from '#/api/runtime/json'
import { DATE_IN_MILIS } from '#/utils/dates'
import { range } from '#/utils/lists'
import { isCoach } from '../../context/access'
import type { Account } from '../../context/account'
import type { Context } from '../../context/context'

const day = DATE_IN_MILIS.ONE_DAY
const maxDays = 365

interface Install {
  createdAt: number
  userId: string | null
  manufacturer: string | null
  country: string | null
}

interface Created {
  kind: 'workouts' | 'routines' | 'measurements' | 'exercises' | 'weights'
  day: number
  count: number
}

/** Figures of each day in UTC, from the first install or account on; oldest first. */
export function dailyFigures({ database, now }: Context): Wire<UserAnalyticsDetailsDto>[] {
  const today = Math.floor(now / day)
  const since = (today - maxDays + 1) * day

  const accounts = database.all<{ body: string }>`
    SELECT body FROM users WHERE createdAt >= ${since} AND id IN (SELECT userId FROM identities)`
  const registered = byDay(accounts.map(({ body }): Account => JSON.parse(body)))
  const installed = byDay(database.all<Install>`
    SELECT devices.createdAt, devices.userId, users.body ->> 'country' AS country,
      devices.body ->> '$.deviceInfo.manufacturer' AS manufacturer
    FROM devices LEFT JOIN users ON users.id = devices.userId WHERE devices.createdAt >= ${since}`)

  const created = Map.groupBy(
    database.all<Created>`
      SELECT kind, CAST(createdAt / ${day} AS INTEGER) AS day, count(*) AS count FROM (
        SELECT 'workouts' AS kind, body ->> 'createdAt' AS createdAt FROM workouts
        UNION ALL SELECT 'routines', createdAt FROM routines
        UNION ALL SELECT 'measurements', createdAt FROM measurements
        UNION ALL SELECT 'exercises', body ->> 'createdAt' FROM exercises
        UNION ALL SELECT 'weights', createdAt FROM weights
      ) WHERE createdAt BETWEEN ${since} AND ${(today + 1) * day} GROUP BY kind, day`,
    (row) => row.day,
  )

  const first = Math.min(today, ...registered.keys(), ...installed.keys())
  return range(today - first + 1).map((offset) => {
    const number = first + offset
    return {
      dayDate: new Date(number * day).toISOString(),
      ...installFigures(installed.get(number) ?? []),
      ...accountFigures(registered.get(number) ?? []),
      ...createdFigures(created.get(number) ?? []),
    }
  })
}

function installFigures(installs: Install[]) {
  const systems = installs.map(systemOf)
  const installsIOS = systems.filter((system) => system === 'IOS').length
  const places = Map.groupBy(
    installs.filter(({ country }) => country),
    ({ country }) => country!,
  )
  return {
    installs: installs.length,
    installsIOS,
    installsAndroid: installs.length - installsIOS,
    unregistered: installs.filter(({ userId }) => !userId).length,
    countries: tally(installs.map(({ country }) => country)),
    countriesOSType: Object.fromEntries(
      [...places].map(([country, found]) => [country, tally(found.map(systemOf))]),
    ),
  }
}

function accountFigures(accounts: Account[]) {
  const coaches = accounts.filter(isCoach)
  const genders = tally(accounts.map(({ gender }) => gender))
  const coachGenders = tally(coaches.map(({ gender }) => gender))
  return {
    registered: accounts.length,
    males: genders.Male ?? 0,
    females: genders.Female ?? 0,
    malesCoach: coachGenders.Male ?? 0,
    femalesCoach: coachGenders.Female ?? 0,
    enabledNotificationPermissions: accounts.filter(({ deviceToken }) => deviceToken).length,
    preferedWorkouts: tally(accounts.map(({ preferredWorkout }) => preferredWorkout)),
    otherPreferedWorkouts: tally(accounts.map((account) => account.otherPreferredWorkout)),
    motivations: tally(accounts.flatMap(({ workoutGoals }) => workoutGoals ?? [])),
    appVersions: tally(accounts.map(({ appVersion }) => appVersion)),
  }
}

function createdFigures(rows: Created[]) {
  const figures = { workouts: 0, routines: 0, measurements: 0, exercises: 0, weights: 0 }
  for (const { kind, count } of rows) figures[kind] = count
  return figures
}

/** What the device says of itself doesn't name the system. */
function systemOf({ manufacturer }: Install): 'IOS' | 'Android' {
  return manufacturer === 'Apple' ? 'IOS' : 'Android'
}

/** How often each value occurs; missing ones don't count. */
function tally(values: (string | null | undefined)[]): Record<string, number> {
  const found = Map.groupBy(
    values.filter((value) => !!value),
    (value) => value!,
  )
  return Object.fromEntries([...found].map(([value, same]) => [value, same.length]))
}

function byDay<T extends { createdAt: number }>(records: T[]): Map<number, T[]> {
  return Map.groupBy(records, ({ createdAt }) => Math.floor(createdAt / day))
}
