/*
 * Sends the requests about posts, comments and likes, and writes the outcome into the two stores.
 * Where an answer could be older than what the user has done meanwhile, `ask` is called before the
 * request, and the function it gives lays those changes over the answer. Requests wrapped in
 * `ofPost` drop the post and its comments when the failure says it is withdrawn. A post's
 * `commentsCount` is kept beside the list of comments, so code that adds or removes one changes
 * both, the count first.
 */
import { Api } from '#/api'
import { imageToFormParam } from '#/auth/imageActions'
import { getCurrentUserId } from '#/auth/userStore'
import type { Photo } from '#/platform/photos/types'
import { isGone } from '#/services/feedback/reportFailure'
import { logger } from '#/services/logging/logger'
import { ask } from '#/services/records'
import { forgetArrived } from '../chat/drafts'
import { COMMENTS_PER_PAGE, findComment, useCommentStore } from './commentStore'
import { setLike } from './likes'
import { feedPostsSelector, usePostStore } from './postStore'

/**
 * These are functions, to be called at each use: a state read before an `await` does not show
 * later writes.
 */
const posts = usePostStore.getState
const comments = useCommentStore.getState

/** Whether its author has deleted or hidden what was asked for. */
export const isWithdrawn = (failure: unknown) =>
  isGone(failure) || (failure instanceof Response && failure.status === 403)

/**
 * Every request about posts, comments and likes. Each rejects when its request fails. What has been
 * deleted or hidden meanwhile leaves the device as soon as the backend says so.
 */
export const PostUtils = {
  async fetchFeedPosts() {
    // Has to come before the request, or a like or removal made while waiting would not be noticed
    // as a change.
    const withChangesSince = ask(() => feedPostsSelector(posts()))
    const fetched = await Api.Posts.postsFeedGet()
    posts().setFeedPosts(withChangesSince(fetched))
    // The answer as it came, without the changes laid over it for the store.
    return fetched
  },

  fetchPost: (postId: string) => ofPost(postId, Api.Posts.postsPostIdGet(postId)),

  async fetchUserPosts(userId: string) {
    const fetched = await Api.Posts.postsUserUserIdGet(userId)
    posts().setUserPosts(userId, fetched)
  },

  async changeImage(postId: string, image: Photo) {
    const imageUri = await Api.Posts.postsPostIdImagePut(postId, imageToFormParam(image))
    posts().updatePost(postId, () => ({ imageUri }))
  },

  async removePost(postId: string) {
    // The post stays on the device until the backend has deleted it, so a failure leaves it in
    // place.
    await Api.Posts.postsPostIdDelete(postId)
    forgetPost(postId)
  },

  /** Leaves only this page in the store. */
  fetchComments: (postId: string, page = 1) => loadComments(postId, page, comments().setAll),

  async browseComments(postId: string, toNextPage: boolean) {
    const { currentPage, totalPages } = comments().comments[postId] ?? {}
    // With page 2 of 3 held, this gives 3 for the next page, or 2 again without `toNextPage`. With
    // nothing loaded it gives 1 either way. After page 3 the next would be 4, and no request is
    // sent.
    const page = Math.max((currentPage ?? 0) + Number(toNextPage), 1)
    if (totalPages && page > totalPages) return logger.debug('No more pages to load')
    await loadComments(postId, page, comments().append)
  },

  async addComment(postId: string, text: string) {
    const comment = await ofPost(postId, Api.PostComment.postsPostIdCommentsPost(postId, text))
    // A page of comments that was faster has brought this one, and counted it.
    if (!findComment(postId, comment.id)) countComments(postId, 1)
    // Must follow the check above, which would otherwise find this comment and leave it uncounted.
    comments().insert(postId, comment)
  },

  async deleteComment(postId: string, commentId: string) {
    // The comment's id goes first. Both are strings, so the types would not show a swap.
    await Api.PostComment.postsPostIdCommentsCommentIdDelete(commentId, postId)
    removeComment(postId, commentId)
  },

  likePost: (postId: string) => setPostLike(postId, true),
  unlikePost: (postId: string) => setPostLike(postId, false),
  likeComment: (postId: string, commentId: string) => setCommentLike({ postId, commentId }, true),
  unlikeComment: (postId: string, commentId: string) =>
    setCommentLike({ postId, commentId }, false),
}

type KeepPage = ReturnType<typeof comments>['append']

async function loadComments(postId: string, page: number, keep: KeepPage) {
  const withChangesSince = ask(() => comments().comments[postId]?.items ?? [])
  const answer = await ofPost(
    postId,
    Api.PostComment.postsPostIdCommentsGet(postId, undefined, undefined, page, COMMENTS_PER_PAGE),
  )
  const items = withChangesSince(answer.items)
  const userId = getCurrentUserId()
  const own = items.flatMap(({ user, content }) => (user.id === userId ? content : []))
  forgetArrived(postId, own)
  // The total in the answer leaves out what changed while it was on its way. If it counts one
  // comment and another was written since, `items` has two against one, and the post gets 1 + 1 =
  // 2.
  const countedSince = items.length - answer.items.length
  keep(postId, { ...answer, items })
  posts().updatePost(postId, () => ({ commentsCount: (answer.totalResults ?? 0) + countedSince }))
}

function ofPost<T>(postId: string, request: Promise<T>): Promise<T> {
  return orForget(request, () => forgetPost(postId))
}

/**
 * The failure is passed on in either case. Others, such as being offline, leave what is held as it
 * is.
 */
async function orForget<T>(request: Promise<T>, forget: () => void): Promise<T> {
  try {
    return await request
  } catch (failure) {
    if (isWithdrawn(failure)) forget()
    throw failure
  }
}

function forgetPost(postId: string) {
  posts().remove(postId)
  comments().forget(postId)
}

function removeComment(postId: string, commentId: string) {
  // Asked before the removal, so that a comment already gone from the list does not lower the
  // count twice.
  if (findComment(postId, commentId)) countComments(postId, -1)
  comments().remove(postId, commentId)
}

function countComments(postId: string, difference: number) {
  posts().updatePost(postId, (post) => ({ commentsCount: post.commentsCount + difference }))
}

/**
 * The likes are read at the press, so a second quick press builds on what the first one shows.
 * After a failure `setLike` restores the confirmed likes first, while the post is still held; only
 * then can `ofPost` drop it.
 */
function setPostLike(id: string, isLiked: boolean) {
  const request = setLike(
    {
      id,
      likes: posts().posts[id]?.likes,
      show: (fields) => posts().updatePost(id, () => fields),
      send: () =>
        isLiked ? Api.Posts.postsPostIdLikesPost(id) : Api.Posts.postsPostIdLikesDelete(id),
    },
    isLiked,
  )
  return ofPost(id, request)
}

function setCommentLike(target: { postId: string; commentId: string }, isLiked: boolean) {
  const { postId, commentId } = target
  const request = setLike(
    {
      id: commentId,
      likes: findComment(postId, commentId)?.likes,
      show: (fields) => comments().updateComment(postId, commentId, fields),
      send: () =>
        isLiked
          ? Api.PostComment.postsPostIdCommentsCommentIdLikesPost(commentId, postId)
          : Api.PostComment.postsPostIdCommentsCommentIdLikesDelete(commentId, postId),
    },
    isLiked,
  )
  // A withdrawal is taken to concern the comment alone, so the post stays.
  return orForget(request, () => removeComment(postId, commentId))
}
