/*
 * Stores likes on posts and comments in one table, where a row names the user and either a post or
 * a comment. Liking and unliking both answer with the list as it stands afterwards.
 */
import type { LikeDto } from '#/api/generated/social'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'

/** What is liked: a post or a comment. */
export type Liked = { postId: string; commentId?: never } | { commentId: string; postId?: never }

/** Newest first. */
export function likesOf(database: Database, { postId, commentId }: Liked): LikeDto[] {
  return database.all<LikeDto>`SELECT userId FROM likes
    WHERE postId = ${postId} OR commentId = ${commentId} ORDER BY rowid DESC`
}

export function like({ database, user }: Context, liked: Liked): LikeDto[] {
  // OR IGNORE skips a row that would break a uniqueness constraint, instead of failing.
  database.run`INSERT OR IGNORE INTO likes (userId, postId, commentId)
    VALUES (${user.id}, ${liked.postId}, ${liked.commentId})`
  return likesOf(database, liked)
}

export function unlike({ database, user }: Context, liked: Liked): LikeDto[] {
  database.run`DELETE FROM likes
    WHERE userId = ${user.id} AND (postId = ${liked.postId} OR commentId = ${liked.commentId})`
  return likesOf(database, liked)
}
