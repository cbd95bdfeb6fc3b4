import type { PublicProfileBaseDto } from '#/api/generated/social'
import { distinct } from '#/utils/lists'
import { simplifyQuery } from '#/utils/texts'
import { hasAccess, isCoach } from '../../context/access'
import { type Account, findListedAccount } from '../../context/account'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { toImageDto } from '../images/images'
import { followStatus } from '../social/follows'
import { workoutFigures } from '../workouts/figures'

/** What the caller may see of a user. */
export const toProfile = (context: Context, account: Account) =>
  asCallerSees(context, wholeProfile(context, account))

/** The figures tell day by day whether somebody trains: they are for those who may see the workouts. */
function asCallerSees(context: Context, profile: PublicProfileBaseDto): PublicProfileBaseDto {
  const { database, user } = context
  const follow = { followerId: user.id, followedId: profile.id }
  const seesWorkouts =
    profile.isPublicProfile ||
    hasAccess(context, profile.id) ||
    followStatus(database, follow) === 'ACCEPTED'
  return seesWorkouts ? profile : { ...profile, workoutCount: 0, weeklyStreak: 0 }
}

function wholeProfile(context: Context, account: Account): PublicProfileBaseDto {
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

/** For users whom a stored record names: it is deleted with them, so the account is there. */
export function profileOf(context: Context, userId: string): PublicProfileBaseDto {
  const { database, profiles, publicUrl } = context
  // Pushes name pictures without a host, and the answer to the same request names them with one.
  const key = publicUrl + userId
  const profile = profiles.get(key) ?? wholeProfile(context, findListedAccount(database, userId)!)
  profiles.set(key, profile)
  return asCallerSees(context, profile)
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
  return database.value`SELECT id FROM users
    WHERE email = ${email} AND id IN (SELECT userId FROM identities) ORDER BY rowid LIMIT 1`
}

/** Whoever finds more people types another letter. The coaches are all listed. */
const maxFound = 100

/**
 * Everybody else who has a login and this address, this very name, or a public profile with a name
 * that holds the text, the newest first.
 */
export function searchUsers(context: Context, query = '', onlyCoaches = false) {
  const { database, user } = context
  const typed = query.trim()
  const isAddress = typed.includes('@')
  const meant = database.all<{ id: string }>`SELECT id FROM users
    WHERE id = ${isAddress ? holderOfAddress(database, typed) : null}
      OR userName = ${typed} AND id IN (SELECT userId FROM identities)`
  const others = database.all<{ id: string }>`SELECT id FROM users
    WHERE ${!isAddress} AND instr(names, ${simplifyQuery(typed)}) AND body ->> 'isPublicProfile'
      AND (${!onlyCoaches} OR body ->> 'role' = 'admin' OR instr(body ->> 'role', 'coach'))
      AND EXISTS (SELECT 1 FROM identities WHERE userId = users.id)
    ORDER BY body ->> 'createdAt' DESC, rowid DESC LIMIT ${onlyCoaches ? -1 : maxFound}`
  return distinct([...meant, ...others].map(({ id }) => id))
    .filter((id) => id !== user.id)
    .map((id) => findListedAccount(database, id)!)
    .filter((account) => !onlyCoaches || isCoach(account))
    .map((account) => toProfile(context, account))
}
