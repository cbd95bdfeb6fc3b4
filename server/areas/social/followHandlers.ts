/*
 * Handles following: asking, accepting, turning down, ending, and listing both directions. A
 * follow is one row from followerId to followedId with a status, and no row means NOT_SENT. In
 * requests that change a row one side is the signed-in user, so nobody can change a follow between
 * two others. Which side targetId stands for differs from request to request, so mind the
 * direction when changing a query.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import type { FriendDto, FriendStatus } from '#/api/generated/social'
import { findAccount, findListedAccount } from '../../context/account'
import type { Context } from '../../context/context'
import { found, Refusal } from '../../utils/refusal'
import { toImageDto } from '../images/images'
import { notify } from '../notifications/notify'
import { type Follow, followersOf, followStatus } from './follows'
import { requireFollower } from './posts'

export const followHandlers = {
  followTargetIdFollowingRequestPost({ targetId }, context) {
    const { database, user } = context
    const target = found(findAccount(database, targetId))
    if (target.id === user.id) throw new Refusal('invalid_request', 'Nobody follows themselves.')
    const follow = { followerId: user.id, followedId: target.id }
    // Asking again while a row exists changes nothing: no second row, no second notification, and
    // an accepted follow stays accepted.
    if (followStatus(database, follow) === 'NOT_SENT') {
      const status: FriendStatus = target.isPublicProfile ? 'ACCEPTED' : 'REQUESTED'
      database.run`INSERT INTO follows (followerId, followedId, status)
        VALUES (${user.id}, ${target.id}, ${status})`
      notify(context, {
        type: 'Follow',
        to: target.id,
        text: status === 'ACCEPTED' ? 'follows' : 'wantsToFollow',
        link: `p/${user.userName}`,
      })
    }
    return toFriend(context, target.id, followStatus(database, follow))
  },

  followTargetIdFollowingAcceptRequestPut({ targetId }, context) {
    const { database, user } = context
    // Here the user is the one followed, and targetId the one who asked. Without such a row
    // nothing is updated and the request ends in not_found.
    const isChanged = database.run`UPDATE follows SET status = 'ACCEPTED'
      WHERE followerId = ${targetId} AND followedId = ${user.id}`
    if (!isChanged) throw new Refusal('not_found')
    return toFriend(context, targetId, 'ACCEPTED')
  },

  followTargetIdFollowersCancelRequestPut({ targetId }, context) {
    const { database, user } = context
    // The condition on the status keeps an accepted follower in place; only a request still
    // waiting is removed.
    database.run`DELETE FROM follows
      WHERE followerId = ${targetId} AND followedId = ${user.id} AND status = 'REQUESTED'`
    return toFriend(context, targetId, 'NOT_SENT')
  },

  followTargetIdFollowingDelete({ targetId }, context) {
    // The user stops following targetId; the request after this one goes the other way and removes
    // targetId as a follower.
    unfollow(context, { followerId: context.user.id, followedId: targetId })
    return toFriend(context, targetId, 'NOT_SENT')
  },

  followTargetIdFollowersDelete({ targetId }, context) {
    unfollow(context, { followerId: targetId, followedId: context.user.id })
  },

  followTargetIdFollowersGet({ targetId }, context) {
    requireFollower(context, targetId)
    return followersOf(context.database, targetId).map((id) => toFriend(context, id, 'ACCEPTED'))
  },

  followTargetIdFollowingGet({ targetId }, context) {
    requireFollower(context, targetId)
    // Requests still waiting show only in the user's own list. If A follows B and has asked C, A
    // gets both with their status, while others get B alone.
    const rows = context.database.all<Follow & { status: FriendStatus }>`
      SELECT followedId, status FROM follows
      WHERE followerId = ${targetId} AND (status = 'ACCEPTED' OR followerId = ${context.user.id})
      ORDER BY rowid DESC`
    return rows.map(({ followedId, status }) => toFriend(context, followedId, status))
  },
} satisfies Partial<Handlers<Context>>

function unfollow({ database }: Context, { followerId, followedId }: Follow) {
  database.run`DELETE FROM follows WHERE followerId = ${followerId} AND followedId = ${followedId}`
}

function toFriend(context: Context, userId: string, status: FriendStatus): FriendDto {
  const { id, userName, photo } = found(findListedAccount(context.database, userId))
  return { id, userName, status, profilePhoto: toImageDto(context, photo) }
}
