import { createHash, createSecretKey, randomBytes } from 'node:crypto'
import { jwtVerify, SignJWT } from 'jose'
import type { JsonWebToken } from '#/api/generated/account'
import { DATE_IN_MILIS } from '#/utils/dates'
import { randomId } from '#/utils/ids'
import type { Account } from '../../context/account'
import type { Services } from '../../context/context'
import type { Database } from '../../database/database'
import { isSame, sign } from '../../utils/signatures'

const roleClaim = 'http://schemas.microsoft.com/ws/2008/06/identity/claims/role'
/** Keeps other tokens under the same key, such as invitations, from being taken for a login. */
const typ = 'at+jwt'

const hour = DATE_IN_MILIS.ONE_HOUR
const day = 24 * hour

const keyOf = ({ secrets }: Services) => createSecretKey(secrets.tokenKey, 'utf8')
const hashOf = (token: string) => createHash('sha256').update(token).digest('base64url')

/** Who calls, and by which login. */
export interface Caller {
  userId: string
  /** Tokens of earlier versions name none. */
  loginId?: string
}

interface AccessToken {
  sub: string
  sid?: string
  key?: string
}

/** The caller whom a request's Authorization header names, if it is good. */
export async function readAccessToken(
  services: Services,
  header = '',
): Promise<Caller | undefined> {
  const token = /^Bearer (.+)$/i.exec(header)?.[1]
  if (!token) return undefined
  try {
    const currentDate = new Date(services.clock())
    const { payload } = await jwtVerify<AccessToken>(token, keyOf(services), { typ, currentDate })
    const { sub: userId, sid: loginId, key = '' } = payload
    return key === loginKeyOf(services, userId) ? { userId, loginId } : undefined
  } catch {
    return undefined
  }
}

/** What a sign-in or a renewal has given. */
interface Given {
  loginId: string
  loginKey: string
  refreshToken: string
}

export async function signTokens(
  services: Services,
  { id, role }: Account,
  { loginId, loginKey, refreshToken }: Given,
): Promise<JsonWebToken> {
  const now = services.clock()
  const expires = now + services.settings.accessTokenHours * hour
  const token = await new SignJWT({ [roleClaim]: role, sid: loginId, key: loginKey })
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
export function createRefreshToken(services: Services, userId: string, parent?: Login): Given {
  const { database, settings, clock } = services
  const now = clock()
  const expiresAt = now + settings.refreshTokenDays * day
  const content = `${randomBytes(32).toString('base64url')}.${userId}.${expiresAt}`
  const loginId = parent?.loginId ?? randomId()
  const loginKey = loginKeyOf(services, userId)!
  const refreshToken = `${content}.${signatureOf(services, content, loginKey)}`
  database.run`DELETE FROM refreshTokens WHERE userId = ${userId} AND expiresAt <= ${now}`
  database.run`INSERT INTO refreshTokens (hash, loginId, userId, parentHash, expiresAt) VALUES (
    ${hashOf(refreshToken)}, ${loginId}, ${userId}, ${parent?.hash}, ${expiresAt}
  )`
  return { loginId, loginKey, refreshToken }
}

function loginKeyOf({ database }: Services, userId: string): string | undefined {
  return database.value`SELECT loginKey FROM users WHERE id = ${userId}`
}

/** The name in front keeps other texts under the same key from being taken for a login. */
function signatureOf({ secrets }: Services, content: string, loginKey: string): string {
  return sign(secrets.tokenKey, `login.${content}${loginKey}`)
}

/** As the token says; those of earlier versions name nobody. */
export const userOf = (refreshToken: string) => refreshToken.split('.')[1] ?? ''

/**
 * Every token is stored until it expires. If one with our signature is missing, an older backup has
 * been restored since, and its device must not be signed out.
 */
function storeLost(services: Services, token: string) {
  const [random, userId = '', expiresAt, signature = ''] = token.split('.')
  const content = `${random}.${userId}.${expiresAt}`
  const loginKey = loginKeyOf(services, userId)
  if (loginKey === undefined || !isSame(signature, signatureOf(services, content, loginKey))) return
  services.database.run`INSERT OR IGNORE INTO refreshTokens (hash, loginId, userId, expiresAt)
    VALUES (${hashOf(token)}, ${randomId()}, ${userId}, ${Number(expiresAt)})`
}

/**
 * Gives the successor of a refresh token, or nothing if the token isn't good. The old one stays good,
 * because the answer can get lost on its way, until a successor is used. Whoever then still comes with
 * it, or with another of its successors, is not the one who got the answer, so the whole login ends.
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
  const { hash, loginId, userId } = login
  database.run`UPDATE refreshTokens SET isReplaced = 1
    WHERE loginId = ${loginId} AND NOT isReplaced
      AND hash <> ${hash} AND parentHash IS NOT ${hash}`
  return { userId, ...createRefreshToken(services, userId, login) }
}

export function endLogin({ database }: Services, token: string) {
  database.run`UPDATE refreshTokens SET isReplaced = 1 WHERE NOT isReplaced AND loginId =
    (SELECT loginId FROM refreshTokens WHERE hash = ${hashOf(token)})`
}

/** Access tokens too, and pushes to a phone: whoever knew the old password may have signed in there. */
export function endLoginsOf(database: Database, userId: string) {
  database.run`UPDATE users SET loginKey = ${randomId()}, body = json_remove(body, '$.deviceToken')
    WHERE id = ${userId}`
  database.run`UPDATE refreshTokens SET isReplaced = 1
    WHERE userId = ${userId} AND NOT isReplaced`
}

/** The newest refresh token of a login stays good until the login ends. */
export function isLoggedIn(
  { database, clock }: Pick<Services, 'database' | 'clock'>,
  loginId = '',
): boolean {
  return Boolean(
    database.get`SELECT 1 FROM refreshTokens
      WHERE loginId = ${loginId} AND NOT isReplaced AND expiresAt > ${clock()}`,
  )
}
