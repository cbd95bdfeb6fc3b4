/*
 * Joins the handlers for comments and follows with those for posts into one object for the social
 * area. Reading and liking a single post pass through visiblePost, which refuses users who may not
 * see it, while deleting a post or changing its picture is left to its author. Listing, sharing
 * and building DTOs happen in posts.
 */
import type { Context } from '../../context/context'
import type { ServerHandlers } from '../../sync/storedList'
import { found, Refusal } from '../../utils/refusal'
import { deleteImage, imageUrl, saveImage } from '../images/images'
import { findWorkout } from '../workouts/workouts'
import { commentHandlers } from './commentHandlers'
import { followHandlers } from './followHandlers'
import { like, likesOf, unlike } from './likes'
import {
  feed,
  findPost,
  postsOf,
  type StoredPost,
  sharePost,
  toPostDto,
  visiblePost,
} from './posts'

export const socialHandlers = {
  ...commentHandlers,
  ...followHandlers,

  postsFeedGet: (_, context) => feed(context),

  postsUserUserIdGet: ({ userId }, context) => postsOf(context, userId),

  postsPostIdGet: ({ postId }, context) => toPostDto(context, visiblePost(context, postId)),

  postsPostIdPut: ({ postId }, context) => toPostDto(context, visiblePost(context, postId)),

  postsWorkoutIdPost({ workoutId }, context) {
    const { userId } = found(findWorkout(context.database, workoutId))
    // sharePost does not ask whose workout it is, so the check has to stand here. A workout shared
    // before gives back its existing post.
    if (userId !== context.user.id) throw new Refusal('forbidden')
    return toPostDto(context, sharePost(context, workoutId))
  },

  postsPostIdDelete({ postId }, context) {
    const post = findPost(context.database, postId)
    // A post already gone is no error, so the request can be repeated.
    if (!post) return
    requireAuthor(context, post)
    context.database.run`DELETE FROM posts WHERE id = ${postId}`
  },

  postsPostIdImagePut({ postId, image: content }, context) {
    const post = found(findPost(context.database, postId))
    requireAuthor(context, post)
    const image = saveImage(context, content, post.userId)
    context.database.run`UPDATE posts SET image = ${image} WHERE id = ${postId}`
    // The old picture goes last, when the post already points to the new one.
    deleteImage(context, post.image)
    return imageUrl(context, image)
  },

  postsPostIdLikesGet: ({ postId }, context) =>
    likesOf(context.database, { postId: visiblePost(context, postId).id }),

  postsPostIdLikesPost: ({ postId }, context) =>
    like(context, { postId: visiblePost(context, postId).id }),

  postsPostIdLikesDelete: ({ postId }, context) =>
    unlike(context, { postId: visiblePost(context, postId).id }),
} satisfies Partial<ServerHandlers>

function requireAuthor({ user }: Context, { userId }: StoredPost) {
  if (userId !== user.id) throw new Refusal('forbidden')
}
