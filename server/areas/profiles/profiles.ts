import type { PublicProfileBaseDto } from '#/api/generated/social'
import { distinctByKey } from '#/utils/lists'
import { simplifyQuery } from '#/utils/texts'
import type { Context } from '../../context'
import type { Database } from '../../database/database'
import { type Account, findAccount } from '../account/accounts'
import { toImageDto } from '../images/images'
import { workoutFigures } from '../workouts/figures'

/** What everybody may see of a user. */
export function toProfile(context: Context, account: Account): PublicProfileBaseDto {
  return {
    id: account.id,
    createdAt: account.createdAt,
    userName: account.userName,
    displayName: account.displayName,
    bio: account.bio,
    isPublicProfile: account.isPublicProfile,
    profilePhoto: toImageDto(context, account.photo),
    ...workoutFigures(context, account.id),
    country: account.country,
    role: account.role,
    operatingMode: account.operatingMode,
    services: account.services,
    socialLinks: account.socialLinks,
    cooperationPlace: account.cooperationPlace,
  }
}

/** For the users whom stored records name; they go with their user. */
export function profileOf(context: Context, userId: string): PublicProfileBaseDto {
  const { database, profiles } = context
  const profile = profiles.get(userId) ?? toProfile(context, findAccount(database, userId)!)
  profiles.set(userId, profile)
  return profile
}

export function nameOf({ displayName, userName }: Pick<Account, 'displayName' | 'userName'>) {
  return displayName || userName
}

/** A pupil whom a coach has entered has no login until they register. */
export function isRegistered(database: Database, userId: string): boolean {
  return Boolean(database.get`SELECT 1 FROM identities WHERE userId = ${userId}`)
}

/** Each provider can have an account with the same address. It belongs to the first one. */
export function holderOfAddress(database: Database, email: string): string | undefined {
  const row = database.get<{ id: string }>`SELECT id FROM users
    WHERE email = ${email} AND id IN (SELECT userId FROM identities) ORDER BY rowid LIMIT 1`
  return row?.id
}

interface Found {
  id: string
  role: string
}

interface Named extends Found {
  userName: string
  displayName: string | null
}

/**
 * Everybody else who has a login and this address, this very name, or a public profile with a name
 * that holds the text.
 */
export function searchUsers({ database, user }: Context, query = ''): Found[] {
  const typed = query.trim()
  const isAddress = typed.includes('@')
  const meant = database.all<Found>`SELECT id, role FROM users
    WHERE id = ${isAddress ? holderOfAddress(database, typed) : null}
      OR userName = ${typed} AND id IN (SELECT userId FROM identities)`
  const others = isAddress ? [] : publicNames(database).filter(hasName(typed))
  return distinctByKey([...meant, ...others], ({ id }) => id).filter(({ id }) => id !== user.id)
}

/** Newest first. */
const publicNames = (database: Database) =>
  database.all<Named>`SELECT id, body ->> 'role' AS role, body ->> 'userName' AS userName,
      body ->> 'displayName' AS displayName
    FROM users
    WHERE body ->> 'isPublicProfile' AND EXISTS (SELECT 1 FROM identities WHERE userId = users.id)
    ORDER BY body ->> 'createdAt' DESC, rowid DESC`

function hasName(text: string) {
  const wanted = simplifyQuery(text)
  return ({ userName, displayName }: Named) =>
    [userName, displayName ?? ''].some((name) => simplifyQuery(name).includes(wanted))
}
