import type { FriendStatus } from '#/api/generated/social'
import type { Context } from '../../context/context'
import type { Events } from '../../context/events'
import type { Database } from '../../database/database'
import { renameImage } from '../images/images'

export interface Follow {
  followerId: string
  followedId: string
}

export function followStatus(database: Database, { followerId, followedId }: Follow): FriendStatus {
  const row = database.get<{ status: FriendStatus }>`
    SELECT status FROM follows WHERE followerId = ${followerId} AND followedId = ${followedId}`
  return row?.status ?? 'NOT_SENT'
}

/** Those who may see the user's posts even if the profile is private. */
export function followersOf(database: Database, userId: string): string[] {
  const rows = database.all<Follow>`SELECT followerId FROM follows
    WHERE followedId = ${userId} AND status = 'ACCEPTED' ORDER BY rowid DESC`
  return rows.map(({ followerId }) => followerId)
}

/** A public profile has accepted anybody. Its owner decides anew who may go on reading. */
export function closeToFollowers(_: Events['profileClosed'], context: Context) {
  const { database, user } = context
  database.run`UPDATE follows SET status = 'REQUESTED' WHERE followedId = ${user.id}`
  database.run`DELETE FROM notifications WHERE senderId = ${user.id} AND type = 'Post'`
  const illustrated = database.all<{ id: string; image: string }>`
    SELECT id, image FROM posts WHERE userId = ${user.id} AND image IS NOT NULL`
  context.doInTurns(
    illustrated
      .values()
      .map(
        ({ id, image }) =>
          database.run`UPDATE posts SET image = ${renameImage(context, image)} WHERE id = ${id}`,
      ),
  )
}
