import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { randomId } from '#/utils/ids'
import type { Services } from '../../context/context'
import type { Database } from '../../database/database'
import type { Provider } from '../../host/settings'
import { Refusal } from '../../utils/refusal'
import { endLoginsOf } from '../account/tokens'
import { isCommon } from './commonPasswords'

const derive = promisify<string, Buffer, number, Buffer>(scrypt)

export interface Credentials {
  provider: Provider
  email: string
  password: string
}

interface Person {
  provider: Provider
  subject: string
  email: string
}

type Row = Person & { hash: string }

/** No password fits it, and finding that out takes as long as with any other. */
const noHash = [randomBytes(16), randomBytes(32)]
  .map((part) => part.toString('base64url'))
  .join(':')

/**
 * Gives nobody for a wrong password, as for an unknown address, and after the same time. The password
 * may be right for the other provider: both have the same page, and people forget which button was
 * theirs.
 */
export async function checkPassword(
  { database }: Services,
  { provider, email, password }: Credentials,
): Promise<Person | undefined> {
  const rows = rowsOf(database, email)
  for (const asked of [provider, provider === 'apple' ? 'google' : 'apple']) {
    const { hash = noHash, ...person } = rows.find((row) => row.provider === asked) ?? {}
    if (await fits(password, hash)) return person as Person
  }
  return undefined
}

function rowsOf(database: Database, email: string): Row[] {
  return database.all<Row>`SELECT provider, subject, email, hash FROM passwords
    WHERE provider IN ('apple', 'google') AND email = ${email}`
}

async function fits(password: string, stored: string) {
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'base64url'))
  return salt && hash && timingSafeEqual(await derive(password, salt, 32), hash)
}

export async function createPassword(
  services: Services,
  { provider, email, password }: Credentials,
): Promise<Person> {
  const hash = await hashNew(email, password)
  return services.database.transaction(() => addPerson(services, { provider, email, hash }))
}

/** Ends all logins of whoever signs in with this address, and tells whether there is anybody. */
export async function changePassword(
  { database, settings }: Pick<Services, 'database' | 'settings'>,
  { email, password }: Omit<Credentials, 'provider'>,
): Promise<boolean> {
  const hash = await hashNew(email, password)
  return database.transaction(() => {
    const rows = rowsOf(database, email)
    for (const { provider, subject } of rows) {
      const { issuer } = settings.identity[provider]
      const userId = database.value<string>`
        SELECT userId FROM identities WHERE issuer = ${issuer} AND subject = ${subject}`
      if (userId) endLoginsOf(database, userId)
      // Identity tokens that were given for the old password lead to nobody.
      const next = randomId()
      database.run`UPDATE identities SET subject = ${next}
        WHERE issuer = ${issuer} AND subject = ${subject}`
      database.run`UPDATE passwords SET subject = ${next}, hash = ${hash} WHERE subject = ${subject}`
    }
    return rows.length > 0
  })
}

async function hashNew(email: string, password: string): Promise<string> {
  const hash = await hashPassword(password)
  if (await isCommon(password, email)) throw new Refusal('common_password')
  return hash
}

export async function hashPassword(password: string): Promise<string> {
  if (password.length < 8) {
    throw new Refusal('invalid_request', 'The password needs 8 characters or more.')
  }
  const salt = randomBytes(16)
  const hash = await derive(password, salt, 32)
  return [salt, hash].map((part) => part.toString('base64url')).join(':')
}

export function addPerson(
  { database }: Services,
  { provider, email, hash }: Omit<Credentials, 'password'> & { hash: string },
): Person {
  const subject = randomId()
  const isNew = database.run`INSERT INTO passwords (provider, email, subject, hash)
    VALUES (${provider}, ${email}, ${subject}, ${hash}) ON CONFLICT DO NOTHING`
  if (!isNew) throw new Refusal('already_exists', 'This address has an account. Sign in instead.')
  return { provider, subject, email }
}
