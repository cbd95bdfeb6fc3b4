import type { PublicProfileBaseDto } from '#/api/generated/social'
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

/** Searches everybody else who has a login, by a part of a name or by a whole address. */
export function searchUsers({ database, user }: Context, query = ''): Account[] {
  const foundIds = query.includes('@')
    ? [holderOfAddress(database, query.trim())]
    : idsByName(database, query)
  return foundIds.flatMap((id) => (id && id !== user.id ? findAccount(database, id)! : []))
}

interface Named {
  id: string
  userName: string
  displayName: string | null
  isPublicProfile: number
}

/** A private profile is found by its exact name only. */
function idsByName(database: Database, query: string): string[] {
  const typed = query.trim().toLowerCase()
  const wanted = simplifyQuery(query)
  // Whole accounts would take several times as long, and each search reads everybody's name.
  const everybody = database.all<Named>`SELECT id, userName, body ->> 'displayName' AS displayName,
      body ->> 'isPublicProfile' AS isPublicProfile
    FROM users WHERE id IN (SELECT userId FROM identities) ORDER BY createdAt DESC, rowid DESC`
  const found = everybody.filter(({ userName, displayName, isPublicProfile }) => {
    if (userName.toLowerCase() === typed) return true
    const names = [userName, displayName ?? '']
    return isPublicProfile && names.some((name) => simplifyQuery(name).includes(wanted))
  })
  return found.map(({ id }) => id)
}
