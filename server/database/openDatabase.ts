import { existsSync, mkdirSync } from 'node:fs'
import { dataFiles } from '../host/dataFolder'
import { explained, HostProblem } from '../host/hostProblem'
import { readKept } from '../host/secrets'
import type { Settings } from '../host/settings'
import { claim, Database } from './database'

/** For the backend itself. Data that it refuses stay as they were: an earlier version can go on. */
export function openDatabase({ dataDir }: Settings): Database {
  const { database, secrets } = dataFiles(dataDir)
  try {
    mkdirSync(dataDir, { recursive: true, mode: 0o700 })
    const isNew = claim(database) === 0
    const hasSecrets = Object.keys(readKept(secrets)).length > 0
    if (isNew && hasSecrets) {
      throw new HostProblem(
        `${database} is missing or empty, but ${secrets} shows that there was one. Check that its ` +
          'disk is mounted, or put your last copy of the whole folder in place. To begin anew, ' +
          'without the old accounts, run npm run backend:reset.',
      )
    }
    return new Database(database)
  } catch (failure) {
    throw explained(failure, database)
  }
}

/** For commands, which may run beside the backend: they begin no database, and migrate none. */
export function openExistingDatabase({ dataDir }: Settings): Database {
  const { database } = dataFiles(dataDir)
  if (!existsSync(database)) {
    throw new HostProblem(`There is no ${database}. DATA_DIR names the backend’s folder.`)
  }
  try {
    return new Database(database, { mayMigrate: false })
  } catch (failure) {
    throw explained(failure, database)
  }
}
