import { randomInt } from 'node:crypto'
import { DATE_IN_MILIS } from '#/utils/dates'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { isBlank } from '../../utils/blank'
import { Refusal } from '../../utils/refusal'

const maxLength = 30

/** 4 to 30 letters, digits, "." and "_"; not only digits, and no dot first, last or doubled. */
export function isUserName(name: string): boolean {
  return /^(?!\d+$)(?!\.|.*\.\.|.*\.$)[A-Za-z\d._]{4,30}$/.test(name)
}

/** Names that differ only in upper and lower case are the same one. */
export function isFree(database: Database, name: string): boolean {
  return !database.get`SELECT 1 FROM users WHERE userName = ${name}`
}

export function generateUserName(database: Database): string {
  return withDigits(database, 'athlete')
}

/** The name itself if it is free, else the name with digits behind it. */
function freeUserName(database: Database, name: string): string {
  return isFree(database, name) ? name : withDigits(database, name)
}

function withDigits(database: Database, name: string): string {
  const digits = String(randomInt(1e8))
  const candidate = name.slice(0, maxLength - digits.length) + digits
  return isFree(database, candidate) ? candidate : withDigits(database, name)
}

const cooldown = 2 * DATE_IN_MILIS.ONE_WEEK

export function changeUserName({ database, now, user }: Context, userName: string) {
  if (userName === user.userName) return {}
  if (!isUserName(userName)) throw new Refusal('invalid_request', 'The user name is not allowed.')
  const isOwn = userName.toLowerCase() === user.userName.toLowerCase()
  if (!isOwn && !isFree(database, userName)) throw new Refusal('username_taken')
  return { userName, userNameChangedAt: nextChange(user.userNameChangedAt, now) }
}

export function changeDisplayName({ now, user }: Context, displayName: string | null) {
  if (displayName === (user.displayName ?? null)) return {}
  if (displayName !== null && isBlank(displayName)) {
    throw new Refusal('invalid_request', 'The name is empty.')
  }
  return { displayName, displayNameChangedAt: nextChange(user.displayNameChangedAt, now) }
}

/**
 * The name from the onboarding, which no name may stop: during a pause the old one stays. Choosing
 * the first one is no change; sending the answers again with another one is.
 */
export function chooseName(context: Context, name: string) {
  const { database, now, user } = context
  if (!isUserName(name)) {
    if (isPaused(user.displayNameChangedAt, now)) return {}
    return user.passedOnboarding ? changeDisplayName(context, name) : { displayName: name }
  }
  if (name === user.userName || isPaused(user.userNameChangedAt, now)) return {}
  if (!user.passedOnboarding) return { userName: freeUserName(database, name) }
  return isFree(database, name) ? changeUserName(context, name) : {}
}

function isPaused(lastChange: number | undefined, now: number): boolean {
  return lastChange !== undefined && now - lastChange < cooldown
}

/** The first change doesn't count: it replaces a name that the user has not chosen. */
function nextChange(last: number | undefined, now: number): number {
  if (last === undefined) return 0
  if (isPaused(last, now)) throw new Refusal('username_change_cooldown')
  return now
}
