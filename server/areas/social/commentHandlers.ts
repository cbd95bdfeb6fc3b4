/*
 * Answers requests for the comments on a post and for the likes on them. Reading, writing and
 * liking require that the user may see the post, which visiblePost checks; changing and deleting
 * ask instead whether the user wrote the comment. A new comment is stored and then reported to the
 * post's author, and deleting one sends a silent notice before the row goes.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import { randomId } from '#/utils/ids'
import type { Context } from '../../context/context'
import { isBlank } from '../../utils/blank'
import { readPage } from '../../utils/paging'
import { found, Refusal } from '../../utils/refusal'
import { notify, repeatSilently } from '../notifications/notify'
import { findComment, type StoredComment, toCommentDto } from './comments'
import { like, likesOf, unlike } from './likes'
import { findPost, visiblePost } from './posts'

interface Place {
  postId: string
  commentId: string
}

export const commentHandlers = {
  postsPostIdCommentsGet({ postId, ...page }, context) {
    const { database } = context
    visiblePost(context, postId)
    // Counts the comments of all pages. count(*) gives a row even for a post without comments, so
    // the value is then 0 and not missing.
    const count = database.value<number>`SELECT count(*) FROM comments WHERE postId = ${postId}`!
    return readPage(page, count, ({ limit, offset }) =>
      database.all<StoredComment>`SELECT * FROM comments WHERE postId = ${postId}
        ORDER BY createdAt DESC, rowid DESC LIMIT ${limit} OFFSET ${offset}`.map((comment) =>
        toCommentDto(context, comment),
      ),
    )
  },

  postsPostIdCommentsPost({ postId, body }, context) {
    const { database, now, user } = context
    const post = visiblePost(context, postId)
    const id = randomId()
    // textOf throws while the values are gathered, so an empty comment is refused before anything
    // is stored.
    database.run`INSERT INTO comments (id, postId, userId, createdAt, content)
      VALUES (${id}, ${postId}, ${user.id}, ${now}, ${textOf(body)})`
    // Nobody is notified of a comment on their own post.
    if (post.userId !== user.id) {
      notify(context, {
        type: 'Comment',
        to: post.userId,
        text: 'commented',
        quote: textOf(body),
        commentId: id,
        link: `feed/comments/${postId}`,
      })
    }
    return toCommentDto(context, findComment(database, id)!)
  },

  postsPostIdCommentsCommentIdPut({ body, ...place }, context) {
    const comment = found(commentAt(context, place))
    if (comment.userId !== context.user.id) throw new Refusal('forbidden')
    const content = textOf(body)
    context.database.run`UPDATE comments SET content = ${content} WHERE id = ${comment.id}`
    return toCommentDto(context, { ...comment, content })
  },

  postsPostIdCommentsCommentIdDelete(place, context) {
    const comment = commentAt(context, place)
    // Already gone, or under another post: nothing to do, and no error.
    if (!comment) return
    if (comment.userId !== context.user.id) throw new Refusal('forbidden')
    // The notice goes to the post's author, as the one for a new comment does, so the post is
    // looked up for its userId.
    const { userId: to } = findPost(context.database, comment.postId)!
    repeatSilently(context, { type: 'Comment', to, commentId: comment.id, hasEnded: true })
    context.database.run`DELETE FROM comments WHERE id = ${comment.id}`
  },

  postsPostIdCommentsCommentIdLikesGet: (place, context) =>
    likesOf(context.database, { commentId: visibleComment(context, place).id }),

  postsPostIdCommentsCommentIdLikesPost: (place, context) =>
    like(context, { commentId: visibleComment(context, place).id }),

  postsPostIdCommentsCommentIdLikesDelete: (place, context) =>
    unlike(context, { commentId: visibleComment(context, place).id }),
} satisfies Partial<Handlers<Context>>

function commentAt({ database }: Context, { postId, commentId }: Place): StoredComment | undefined {
  const comment = findComment(database, commentId)
  // An id that belongs to another post counts as missing. A comment on post A asked for under post
  // B gives undefined, so being allowed to see B does not open the comments on A.
  return comment?.postId === postId ? comment : undefined
}

function visibleComment(context: Context, place: Place): StoredComment {
  visiblePost(context, place.postId)
  return found(commentAt(context, place))
}

/** The contract lets a request come without its text. */
function textOf(body: string | undefined): string {
  if (!body || isBlank(body)) throw new Refusal('invalid_request', 'The comment is empty.')
  return body
}
