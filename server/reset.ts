// Makes the next start a first one: no accounts, no pictures, no keys. Stop the backend before.
import { rmSync } from 'node:fs'
import { dataFiles } from './dataFolder'
import { readSettings } from './settings'

const { database, secrets } = dataFiles(readSettings(process.env).dataDir)
for (const file of [database, `${database}-wal`, `${database}-shm`, secrets]) {
  rmSync(file, { force: true })
}
console.log('The data of the backend is deleted.')
