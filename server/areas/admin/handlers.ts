import type { Handlers } from '#/api/generated/server/handlers'
import { DATE_IN_MILIS } from '#/utils/dates'
import { isCoach, requireAdministrator } from '../../context/access'
import { findListedAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { toProfile } from '../profiles/profiles'
import { dailyFigures } from './days'
import { counters, totals } from './totals'

export const adminHandlers = {
  adminUsersAnalyticsGet(_, context) {
    requireAdministrator(context)
    return dailyFigures(context)
  },

  adminAnalyticsTotalGet(_, context) {
    requireAdministrator(context)
    return totals(context)
  },

  adminUsersCounterSummaryGet(_, context) {
    requireAdministrator(context)
    return counters(context)
  },

  adminUsersCoachWelcomeGet(_, context) {
    requireAdministrator(context)
    const { database, now, user } = context
    const rows = database.all<{ id: string }>`SELECT id FROM users
      WHERE createdAt >= ${now - DATE_IN_MILIS.ONE_MONTH} AND id IN (SELECT userId FROM identities)
        AND id <> ${user.id} AND id NOT IN (
          SELECT userId FROM chatParticipants
          WHERE chatId IN (SELECT chatId FROM chatParticipants WHERE userId = ${user.id})
        )
      ORDER BY createdAt DESC, rowid DESC`
    return rows
      .map(({ id }) => findListedAccount(database, id)!)
      .filter(isCoach)
      .map((coach) => toProfile(context, coach))
  },
} satisfies Partial<Handlers<Context>>
