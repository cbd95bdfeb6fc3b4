import type { UserDto } from '#/api/generated/account'
import type { Wire } from '#/api/runtime/json'
import { simplifyQuery } from '#/utils/texts'
import type { Database } from '../database/database'

/** What is stored of a user: their own record without what is counted, and what they don't see. */
export interface Account
  extends Omit<Wire<UserDto>, 'workoutCount' | 'weeklyStreak' | 'profilePhoto'> {
  /** "user", "demo", "coach_free" or "admin"; every text with "coach" in it means a coach. */
  role: string
  /** Name of the stored picture. */
  photo?: string
  country?: string
  appVersion?: string
  /** In which their app last asked, and in which they are told news. */
  language?: string
  height?: number | null
  phoneNumber?: string | null
  /** 0 after the first change, which doesn't count. */
  userNameChangedAt?: number
  displayNameChangedAt?: number
}

export function findAccount(database: Database, id: string): Account | undefined {
  const body = database.value<string>`SELECT body FROM users WHERE id = ${id}`
  return body && JSON.parse(body)
}

/** For lists and news. The links, which can be long, are shown on a profile's own page only. */
export function findListedAccount(database: Database, id: string): Account | undefined {
  const body = database.value<string>`
    SELECT json_remove(body, '$.socialLinks') FROM users WHERE id = ${id}`
  return body && JSON.parse(body)
}

/** Stores a new or a changed account, and gives it back. */
export function saveAccount({ database }: { database: Database }, account: Account): Account {
  const body = JSON.stringify(account)
  const names = simplifyQuery([account.userName, account.displayName].join('\n'))
  database.run`INSERT INTO users (id, body, names) VALUES (${account.id}, ${body}, ${names})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body, names = excluded.names`
  return account
}

/** What an account that is being deleted has as the key of its logins. No token bears it. */
export const LEAVING = 'leaving'

interface Owner {
  id: string
}

/**
 * Nobody reaches the accounts any more, not even their owners and coaches. What they have can be much,
 * and is deleted a little at a time.
 */
export function removeAccounts({ database }: { database: Database }, accounts: Owner[]) {
  for (const { id } of accounts) {
    database.run`UPDATE users SET loginKey = ${LEAVING} WHERE id = ${id}`
    database.run`DELETE FROM refreshTokens WHERE userId = ${id}`
    database.run`DELETE FROM identities WHERE userId = ${id}`
    database.run`DELETE FROM relations WHERE pupilId = ${id}`
  }
  return emptyAccounts(database, accounts)
}

export function* emptyAccounts(database: Database, accounts: Owner[]) {
  for (const { id } of accounts) {
    const removals = [
      () => database.run`DELETE FROM images WHERE rowid IN (
        SELECT rowid FROM images WHERE ownerId = ${id} LIMIT 1)`,
      () => database.run`DELETE FROM messages WHERE rowid IN (
        SELECT rowid FROM messages WHERE senderId = ${id} LIMIT 500)`,
      () => database.run`DELETE FROM workouts WHERE rowid IN (
        SELECT rowid FROM workouts WHERE userId = ${id} LIMIT 500)`,
      () => database.run`DELETE FROM deviceWrites WHERE (kind, recordId, mark) IN (
        SELECT kind, recordId, mark FROM deviceWrites WHERE userId = ${id} LIMIT 500)`,
    ]
    for (const remove of removals) while (remove() > 0) yield
    database.run`DELETE FROM users WHERE id = ${id}`
    yield
  }
}
