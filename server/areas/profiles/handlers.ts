/*
 * Answers requests for user profiles by id, by name, in batches and by search. Single lookups
 * refuse when there is no such account, whereas a batch leaves it out. Every answer goes through
 * `toProfile` or `searchUsers`, which blank the workout figures the caller may not see.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import type { PublicProfileBaseDto } from '#/api/generated/social'
import { distinct } from '#/utils/lists'
import { findAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { found, Refusal } from '../../utils/refusal'
import { searchUsers, toProfile } from './profiles'

const maxBatch = 50

export const profileHandlers = {
  profileBatchGet({ ids = [] }, context) {
    // Counted before duplicates are dropped, so 51 copies of one id are refused too.
    if (ids.length > maxBatch) throw new Refusal('invalid_request', `At most ${maxBatch} ids.`)
    const accounts = distinct(ids).map((id) => findAccount(context.database, id))
    // The answer can be shorter than the list of ids, so callers must match profiles by `id`, not
    // by position.
    return accounts.filter((account) => !!account).map((account) => toProfile(context, account))
  },

  profileTargetIdGet: ({ targetId }, context) => findProfile(context, targetId),

  profileDetailedTargetIdGet: ({ targetId }, context) => findProfile(context, targetId),

  profileFindUsernameGet({ username }, context) {
    const id = context.database.value<string>`SELECT id FROM users WHERE userName = ${username}`
    return findProfile(context, found(id))
  },

  profileSearchMatchGet: ({ searchQuery }, context) => findPeople(context, searchQuery),

  followSearchGet: ({ searchQuery }, context) => findPeople(context, searchQuery),

  profileTrainersGet: ({ searchQuery }, context) => searchUsers(context, searchQuery, true),
} satisfies Partial<Handlers<Context>>

function findProfile(context: Context, id: string): PublicProfileBaseDto {
  return toProfile(context, found(findAccount(context.database, id)))
}

function findPeople(context: Context, query: string | undefined): PublicProfileBaseDto[] {
  // A blank text would match every public profile in `searchUsers`. Only the search for coaches
  // lets it through, to list them all.
  return query?.trim() ? searchUsers(context, query) : []
}
