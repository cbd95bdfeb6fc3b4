// Makes the next start a first one: no accounts, no pictures, no keys.
import { existsSync, unlinkSync } from 'node:fs'
import { claim } from './database/database'
import { dataFiles } from './host/dataFolder'
import { explained, isInUse, orExplain } from './host/hostProblem'
import { readSettings } from './host/settings'

await orExplain(() => {
  const { dataDir } = readSettings(process.env)
  const { database, secrets } = dataFiles(dataDir)
  try {
    claim(database)
  } catch (failure) {
    // A damaged database can be deleted like any other.
    if (isInUse(failure)) throw explained(failure, database)
  }
  const files = [database, `${database}-wal`, `${database}-shm`, secrets].filter(existsSync)
  for (const file of files) {
    try {
      unlinkSync(file)
    } catch (failure) {
      throw explained(failure, file)
    }
  }
  console.log(
    files.length > 0
      ? `The data of the backend in ${dataDir} is deleted.`
      : `The backend has no data in ${dataDir}. DATA_DIR names another folder.`,
  )
})
