import { createHash, createSecretKey, randomBytes } from 'node:crypto'
import { jwtVerify, SignJWT } from 'jose'
import type { JsonWebToken } from '#/api/generated/account'
import { DATE_IN_MILIS } from '#/utils/dates'
import { randomId } from '#/utils/ids'
import type { Services } from '../../context'
import { isSame, sign } from '../../signatures'
import type { Account } from './accounts'

const roleClaim = 'http://schemas.microsoft.com/ws/2008/06/identity/claims/role'
/** Keeps other tokens under the same key, such as invitations, from being taken for a login. */
const typ = 'at+jwt'

const hour = DATE_IN_MILIS.ONE_HOUR
const day = 24 * hour

const keyOf = ({ secrets }: Services) => createSecretKey(secrets.tokenKey, 'utf8')
const hashOf = (token: string) => createHash('sha256').update(token).digest('base64url')

/** The user whom a request's Authorization header names, if it is good. */
export async function readAccessToken(
  services: Services,
  header = '',
): Promise<string | undefined> {
  const token = /^Bearer (.+)$/i.exec(header)?.[1]
  if (!token) return undefined
  try {
    const currentDate = new Date(services.clock())
    const { payload } = await jwtVerify(token, keyOf(services), { typ, currentDate })
    return payload.sub
  } catch {
    return undefined
  }
}

export async function signTokens(
  services: Services,
  { id, role }: Account,
  refreshToken: string,
): Promise<JsonWebToken> {
  const now = services.clock()
  const expires = now + services.settings.accessTokenHours * hour
  const token = await new SignJWT({ [roleClaim]: role })
    .setProtectedHeader({ alg: 'HS256', typ })
    .setSubject(id)
    .setIssuedAt(new Date(now))
    .setExpirationTime(new Date(expires))
    .sign(keyOf(services))
  return { token, expires, refreshToken }
}

interface Login {
  hash: string
  loginId: string
  userId: string
  parentHash: string | null
  isReplaced: number
}

/** Begins a login, or goes on with that of the refresh token `parent`. */
export function createRefreshToken(services: Services, userId: string, parent?: Login): string {
  const { database, settings, clock } = services
  const now = clock()
  const expiresAt = now + settings.refreshTokenDays * day
  const content = `${randomBytes(32).toString('base64url')}.${userId}.${expiresAt}`
  const token = `${content}.${signatureOf(services, content)}`
  database.run`DELETE FROM refreshTokens WHERE userId = ${userId} AND expiresAt <= ${now}`
  database.run`INSERT INTO refreshTokens (hash, loginId, userId, parentHash, expiresAt) VALUES (
    ${hashOf(token)}, ${parent?.loginId ?? randomId()}, ${userId}, ${parent?.hash}, ${expiresAt}
  )`
  return token
}

/** The name in front keeps other texts under the same key from being taken for a login. */
function signatureOf({ secrets }: Services, content: string): string {
  return sign(secrets.tokenKey, `login.${content}`)
}

/**
 * Tokens are stored until they expire, also those that were ended. One of ours that is not there was
 * given after the backup that has been restored since, and its device must not be signed out.
 */
function storeLost(services: Services, token: string) {
  const [random, userId, expiresAt, signature = ''] = token.split('.')
  const content = `${random}.${userId}.${expiresAt}`
  if (!isSame(signature, signatureOf(services, content))) return
  services.database.run`INSERT OR IGNORE INTO refreshTokens (hash, loginId, userId, expiresAt)
    SELECT ${hashOf(token)}, ${randomId()}, id, ${Number(expiresAt)} FROM users WHERE id = ${userId}`
}

/**
 * Gives the successor of a refresh token, or nothing if the token isn't good. The old one stays good,
 * because the answer can get lost on its way, until a successor is used. Whoever still comes with it
 * then is not the one who got the answer, so the whole login ends.
 */
export function renewRefreshToken(services: Services, token: string) {
  const { database, clock } = services
  storeLost(services, token)
  const login = database.get<Login>`
    SELECT * FROM refreshTokens WHERE hash = ${hashOf(token)} AND expiresAt > ${clock()}`
  if (!login) return undefined
  if (login.isReplaced) {
    endLogin(services, token)
    return undefined
  }
  database.run`UPDATE refreshTokens SET isReplaced = 1 WHERE hash = ${login.parentHash}`
  return { userId: login.userId, refreshToken: createRefreshToken(services, login.userId, login) }
}

export function endLogin({ database }: Services, token: string) {
  database.run`UPDATE refreshTokens SET isReplaced = 1 WHERE loginId =
    (SELECT loginId FROM refreshTokens WHERE hash = ${hashOf(token)})`
}
