/*
 * Reads comments from the database and builds what is sent for them, adding the author's profile
 * and the likes. Times are stored in milliseconds and sent as ISO text.
 */
import type { CommentDto } from '#/api/generated/social'
import type { Wire } from '#/api/runtime/json'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { profileOf } from '../profiles/profiles'
import { likesOf } from './likes'

export interface StoredComment {
  id: string
  postId: string
  userId: string
  createdAt: number
  content: string
}

export function findComment(database: Database, id: string): StoredComment | undefined {
  return database.get<StoredComment>`SELECT * FROM comments WHERE id = ${id}`
}

/**
 * Without the likes argument each comment costs a likes query of its own, so 20 comments take 20.
 */
export function toCommentDto(
  context: Context,
  comment: StoredComment,
  likes = likesOf(context.database, { commentId: comment.id }),
): Wire<CommentDto> {
  return {
    id: comment.id,
    socialPostId: comment.postId,
    user: profileOf(context, comment.userId),
    content: comment.content,
    createdAt: new Date(comment.createdAt).toISOString(),
    likesCount: likes.length,
    likes,
  }
}
