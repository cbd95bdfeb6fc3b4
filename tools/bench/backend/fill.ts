/*
 * Writes accounts and workout histories into the database of a data folder through the server's
 * own functions, with no server running for it. Services are opened on the folder's settings, the
 * writing runs inside a database transaction, and the database is closed afterwards. The whole
 * course is run here for a new folder, while other benchmarks borrow the parts to add history for
 * a single user.
 */
import { range } from '#/utils/lists'
import { createAccount } from '../../../server/areas/account/accounts'
import { createRefreshToken, signTokens } from '../../../server/areas/account/tokens'
import { listeners } from '../../../server/areas/listeners'
import { recordWorkout } from '../../../server/areas/workouts/records'
import type { Account } from '../../../server/context/account'
import { createContext, type Services } from '../../../server/context/context'
import { Database } from '../../../server/database/database'
import { dataFiles } from '../../../server/host/dataFolder'
import { readSecrets } from '../../../server/host/secrets'
import type { Settings } from '../../../server/host/settings'
import { library } from '../../../server/library/library'
import { Realtime } from '../../../server/realtime/realtime'
import { fillNewDatabase } from '../../../server/startingData/fill'
import { longHistory } from '../history'

export const exerciseIds = Object.values(library).map(({ id }) => id)

/** For writing straight into a data folder: through the API a long history would take minutes. */
export const openServices = (settings: Settings): Services => ({
  database: new Database(dataFiles(settings.dataDir).database),
  settings,
  secrets: readSecrets(settings),
  realtime: new Realtime(() => false),
  listeners,
  publicUrl: '',
  clock: Date.now,
})

/**
 * Opens no transaction of its own, so callers wrap it in one. The list of exercises must not be
 * empty, because longHistory picks from it by a remainder of its length.
 */
export function addHistory(
  services: Services,
  userId: string,
  count: number,
  trained = exerciseIds,
) {
  const context = createContext(services, undefined)
  // The history comes newest first; reversed, it is recorded in the order in which the workouts
  // took place.
  for (const workout of longHistory(count, trained).reverse()) {
    // Without the stamp a device would take it for unsent.
    recordWorkout(context, userId, { ...workout, syncedAt: workout.createdAt })
  }
}

/** A thousand users in a new data folder. Gives the logins of one with a long history and of one without. */
export async function fillDataFolder(settings: Settings) {
  const services = openServices(settings)
  const { database } = services
  await fillNewDatabase(services)
  const context = createContext(services, undefined)
  // All thousand accounts are returned, but only the first two are taken: index 0, which has just
  // got 5,000 workouts, and index 1, which has none.
  const [veteran, beginner] = database.transaction(() => {
    const accounts = range(1000).map((index) =>
      createAccount(context, { email: `user-${index}@example.com`, provider: 'GOOGLE' }),
    )
    addHistory(services, accounts[0]!.id, 5000)
    return accounts
  })
  const logIn = async (account: Account) => {
    const login = database.transaction(() => createRefreshToken(services, account.id))
    return (await signTokens(services, account, login)).token
  }
  const logins = { veteran: await logIn(veteran!), beginner: await logIn(beginner!) }
  // Closed only after both logins, since each of them still writes a refresh token.
  database.close()
  return logins
}
