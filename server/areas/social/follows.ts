import type { FriendStatus } from '#/api/generated/social'
import type { Database } from '../../database/database'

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
