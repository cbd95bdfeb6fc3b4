/*
 * Starts the whole backend on data or a port that it must refuse, and checks that it says why and
 * leaves both files as they were. One good start makes the data folder, which is then set back to
 * version 1 and copied. Each case begins from that copy, spoils it and compares the contents
 * before and after the attempt.
 */
import { once } from 'node:events'
import {
  cpSync,
  existsSync,
  mkdtempDisposableSync,
  readFileSync,
  rmSync,
  truncateSync,
  writeFileSync,
} from 'node:fs'
import { createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { startBackend } from '../backend'
import { dataFiles } from '../host/dataFolder'
import { readSettings } from '../host/settings'

const folder = mkdtempDisposableSync(join(tmpdir(), 'trenvo-'))
const dataDir = join(folder.path, 'data')
const copy = join(folder.path, 'copy')
const { database, secrets } = dataFiles(dataDir)
const taken = createServer().listen(0, 'localhost')

const start = (port = 0) =>
  startBackend({ ...readSettings({}), port, dataDir }, { log: () => {}, withStartingData: false })

/**
 * Gives the connection back open. One case leaves it so, to hold the file while the backend tries
 * to claim it; the others close it at once.
 */
function setVersion(version: number) {
  const connection = new DatabaseSync(database)
  connection.exec(`PRAGMA user_version = ${version}`)
  return connection
}

beforeAll(async () => {
  await (await start()).stop()
  // As an earlier version has left it: a start would migrate it.
  setVersion(1).close()
  cpSync(dataDir, copy, { recursive: true })
  // The event may have passed during the start above, and `once` would then wait forever.
  if (!taken.listening) await once(taken, 'listening')
})
afterAll(() => {
  taken.close()
  folder.remove()
})

// The first case spoils nothing: its data could be migrated, so a migration before the port is
// refused would show. A missing and an empty database both count as version 0, and the secrets
// that remain tell them from a first start.
it.each<{ state: string; spoil?: () => unknown; says: string; onTakenPort?: true }>([
  { state: 'the port is taken', onTakenPort: true, says: 'PORT' },
  { state: 'another process works with the data', spoil: () => setVersion(1), says: 'in use' },
  { state: 'the data are newer', spoil: () => setVersion(999).close(), says: 'newer version' },
  { state: 'the database is none', spoil: () => writeFileSync(database, 'text'), says: 'damaged' },
  { state: 'the database is gone', spoil: () => rmSync(database), says: 'backend:reset' },
  { state: 'the database is empty', spoil: () => truncateSync(database), says: 'backend:reset' },
  { state: 'the secrets are cut', spoil: () => truncateSync(secrets, 99), says: 'delete it' },
])('changes nothing when $state', async ({ spoil, says, onTakenPort }) => {
  rmSync(dataDir, { recursive: true })
  cpSync(copy, dataDir, { recursive: true })
  // `latin1` turns each byte into one character, so binary contents compare exactly. A missing
  // file gives `false`, which also reveals one that was created.
  const contents = () =>
    [database, secrets].map((file) => existsSync(file) && readFileSync(file, 'latin1'))

  const left = spoil?.()
  const before = contents()
  const { port } = taken.address() as { port: number }
  await expect(start(onTakenPort ? port : 0)).rejects.toThrow(says)
  expect(contents()).toEqual(before)
  if (left instanceof DatabaseSync) left.close()
})
