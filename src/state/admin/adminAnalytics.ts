import { Api, type TotalSummaryAnalyticsDto, type UserAnalyticsDetailsDto } from '#/api'
import { globalMMKV } from '#/services/storage/settings'
import { useStoredRecord } from '#/services/storage/useStored'

const DAYS = 'analytics.users_daily'
const TOTALS = 'analytics.total_summary'

/** As the cache keeps it: in JSON, a date is a text. */
export type AnalyticsDay = Omit<UserAnalyticsDetailsDto, 'dayDate'> & { dayDate: string }

const NO_DAYS: AnalyticsDay[] = []
const NO_TOTALS: TotalSummaryAnalyticsDto = {
  totalUsers: 0,
  totalWorkouts: 0,
  totalRoutines: 0,
  totalMeasurements: 0,
  totalWeights: 0,
  todayActiveUsers: 0,
  todaysNewUsersWorkouts: 0,
  dayOfWeekWorkouts: {},
  usersByAge: {},
  usersWithMoreThan5WorkoutsByAge: {},
}

/** The days stay when only the totals fail. */
export async function fetchAdminAnalytics() {
  const days = await Api.Admin.adminUsersAnalyticsGet()
  globalMMKV.set(DAYS, JSON.stringify([...days].reverse()))
  globalMMKV.set(TOTALS, JSON.stringify(await Api.Admin.adminAnalyticsTotalGet()))
}

export function forgetAdminAnalytics() {
  globalMMKV.delete(DAYS)
  globalMMKV.delete(TOTALS)
}

/** What was fetched last, the newest day first. */
export function useAdminAnalytics() {
  const [days = NO_DAYS] = useStoredRecord<AnalyticsDay[]>(DAYS)
  const [totals = NO_TOTALS] = useStoredRecord<TotalSummaryAnalyticsDto>(TOTALS)
  return { days, totals }
}
