import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import type { SocialAuthDto } from '#/api'
import { startBackend } from '../backend'
import { dataFiles } from '../host/dataFolder'
import { readSettings, type Settings } from '../host/settings'
import { type Client, createClient } from './client'

export type Person = Client & { id: string; auth: SocialAuthDto }

/** A backend of its own: on a free port, with an empty database and a clock that the test moves. */
export async function startTestBackend(changes: Partial<Settings> = {}) {
  const dataDir = mkdtempSync(join(tmpdir(), 'trenvo-'))
  const time = { now: Date.now() }
  const start = (port: number) =>
    startBackend(
      { ...readSettings({}), port, dataDir, ...changes },
      { clock: () => time.now, log: () => {}, withStartingData: false },
    )
  let running = await start(0)
  const { url } = running
  const database = new DatabaseSync(dataFiles(dataDir).database)

  async function identityToken(email: string, register = true): Promise<string> {
    const response = await fetch(`${url}/identity/google`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ email, password: 'correct horse', register }),
    })
    return (await response.json()).idToken
  }

  return {
    url,
    time,
    database,
    dataDir,
    identityToken,
    anonymous: createClient(url),

    /** A new account; roles that nobody can give themselves are written into the database. */
    async signUp(name: string, role?: string): Promise<Person> {
      const token = await identityToken(`${name}@example.com`)
      const auth = await createClient(url).account.accountAuthGooglePost(token)
      const { id } = auth.user
      if (role) {
        database
          .prepare(`UPDATE users SET body = json_set(body, '$.role', ?) WHERE id = ?`)
          .run(role, id)
      }
      return { ...createClient(url, auth.token.token), id, auth }
    },

    /** Comes back at the same address, with what it had stored. */
    async restart(whileDown: () => Promise<unknown>) {
      await running.stop()
      await whileDown()
      // The backend starts only while nobody else has the database open.
      database.close()
      running = await start(Number(new URL(url).port))
      database.open()
    },

    async stop() {
      database.close()
      await running.stop()
      rmSync(dataDir, { recursive: true, force: true })
    },
  }
}

/** Why the backend refuses: `await refusal(client.user.userGet())` gives "401 unauthorized". */
export async function refusal(request: Promise<unknown>): Promise<string> {
  try {
    await request
    return 'accepted'
  } catch (response) {
    if (!(response instanceof Response)) throw response
    const { code, message } = await response.json()
    return message ? `${response.status} ${code}` : 'no message'
  }
}
