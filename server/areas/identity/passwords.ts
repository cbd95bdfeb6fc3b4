import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { randomId } from '#/utils/ids'
import type { Services } from '../../context'
import { Refusal } from '../../refusal'
import type { Provider } from '../../settings'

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

/**
 * Gives nobody for a wrong password, as for an unknown address. The password may be right for the
 * other provider: both have the same page, and people forget which button was theirs.
 */
export async function checkPassword(
  { database }: Services,
  { provider, email, password }: Credentials,
): Promise<Person | undefined> {
  const people = database.all<Person & { hash: string }>`
    SELECT provider, subject, email, hash FROM passwords
    WHERE provider IN ('apple', 'google') AND email = ${email} ORDER BY provider <> ${provider}`
  for (const { hash, ...person } of people) if (await fits(password, hash)) return person
  return undefined
}

async function fits(password: string, stored: string) {
  const [salt, hash] = stored.split(':').map((part) => Buffer.from(part, 'base64url'))
  return salt && hash && timingSafeEqual(await derive(password, salt, 32), hash)
}

export async function createPassword(
  services: Services,
  { provider, email, password }: Credentials,
): Promise<Person> {
  const hash = await hashPassword(password)
  return services.database.transaction(() => addPerson(services, { provider, email, hash }))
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
