/*
 * Runs the stores and `PostUtils` against a test backend, with a reader signed in on the device
 * and an author whose post is read. Calls through `reader` or `author` go straight to the backend
 * and leave the stores as they are, as if made on another device. `cut` makes a matching request
 * fail, and `hold` keeps an answer back until `release`, so that a test can change something in
 * between.
 */
import { beforeEach, expect, it } from 'vitest'
import { range } from '#/utils/lists'
import type { Person } from '../../../server/testing/backend'
import { workout } from '../../../server/testing/fixtures'
import { useUserNotificationsStore } from '../notifications/notificationStore'
import { startTestSession } from '../testSession'
import { useCommentStore } from './commentStore'
import { usePostStore } from './postStore'
import { PostUtils } from './postUtils'

const { signUp, signIn, cut, hold, requests } = await startTestSession()
let author: Person
let reader: Person
let postId: string

const post = () => usePostStore.getState().posts[postId]!
const comments = () => useCommentStore.getState().comments[postId]!.items

// New people for each test keep its posts and likes apart from those of the others, which share
// one backend.
beforeEach(async () => {
  author = await signUp()
  reader = await signUp()
  // The reader sees the post only while this is on; the case 'hidden' below turns it off. With a
  // public profile, storing the workout is enough to make a post.
  await author.account.accountSettingsPublicProfilePut(true)
  await author.workouts.v2WorkoutPost(workout({}))
  signIn(reader)
  await PostUtils.fetchUserPosts(author.id)
  postId = usePostStore.getState().userPosts[author.id]![0]!
})

it.each([
  { name: 'a failed like is undone', presses: [true], fail: ['POST'], likes: 0 },
  { name: 'the last of quick presses counts', presses: [true, false, true], fail: [], likes: 1 },
  {
    name: 'two failures change nothing',
    presses: [true, false],
    fail: ['POST', 'DELETE'],
    likes: 0,
  },
  { name: 'a failed unlike leaves the like', presses: [true, false], fail: ['DELETE'], likes: 1 },
])('$name', async ({ presses, fail, likes }) => {
  for (const method of fail) cut(new RegExp(`${method} .*/likes`))
  const results = presses.map((isLiked) => {
    const request = isLiked ? PostUtils.likePost(postId) : PostUtils.unlikePost(postId)
    // Checked right after the press, before any answer can have arrived: the like has to show at
    // once.
    expect(post().likesCount).toBe(Number(isLiked))
    return request
  })
  const settled = await Promise.allSettled(results)
  expect(settled.filter(({ status }) => status === 'rejected')).toHaveLength(fail.length)
  // When the unlike alone fails, the like before it was confirmed, so one like comes back. When
  // both fail, what was confirmed is still the empty list from before the presses.
  expect(post().likesCount).toBe(likes)
  expect(post().likes).toEqual(await reader.posts.postsPostIdLikesGet(postId))
})

it.each([
  { name: 'deleted', vanish: () => author.posts.postsPostIdDelete(postId) },
  { name: 'hidden', vanish: () => author.account.accountSettingsPublicProfilePut(false) },
])('a post that has been $name leaves the device with what was written about it', async (gone) => {
  await PostUtils.addComment(postId, 'Well done')
  await gone.vanish()
  // The device learns only from this failure that the post is gone; until then it holds the post
  // and the comment.
  await expect(PostUtils.likePost(postId)).rejects.toBeInstanceOf(Response)
  expect(usePostStore.getState().posts).not.toHaveProperty(postId)
  expect(useCommentStore.getState().comments).not.toHaveProperty(postId)
})

it('a deleted comment goes when it is liked', async () => {
  await PostUtils.addComment(postId, 'Well done')
  const { id } = comments()[0]!
  // Goes past the store, so the comment is still held and counted when it is liked.
  await reader.comments.postsPostIdCommentsCommentIdDelete(id, postId)
  await expect(PostUtils.likeComment(postId, id)).rejects.toBeInstanceOf(Response)
  expect(comments()).toEqual([])
  expect(post().commentsCount).toBe(0)
})

it('a feed without news leaves its posts the same, so that none is drawn anew', async () => {
  await PostUtils.fetchFeedPosts()
  const shown = post()
  await PostUtils.fetchFeedPosts()
  // Compares the object itself, not its fields, since `useFeedPosts` draws anew when a post is
  // another object.
  expect(post()).toBe(shown)
})

it('a feed that arrives late leaves a like, and brings no deleted post back', async () => {
  await PostUtils.fetchFeedPosts()
  const own = await reader.workouts.v2WorkoutPost(workout({}))
  const { id: ownId } = await reader.posts.postsWorkoutIdPost(own.id)
  await PostUtils.fetchFeedPosts()

  const answer = hold(/GET .*feed/)
  const fetching = PostUtils.fetchFeedPosts()
  // By now the backend has made its answer, without the like and with the reader's own post. Both
  // changes below are newer than the answer that arrives after them.
  await answer.handled
  await PostUtils.likePost(postId)
  await PostUtils.removePost(ownId)
  answer.release()
  await fetching
  expect(post().likes).toEqual([{ userId: reader.id }])
  expect(usePostStore.getState().posts).not.toHaveProperty(ownId)
})

it('pages through every comment once, while comments come and go', async () => {
  for (const number of range(25)) await reader.comments.postsPostIdCommentsPost(postId, `${number}`)
  await PostUtils.browseComments(postId, false)
  // The first page holds 24 down to 15. Removing one leaves nine, less than a complete page, so
  // the current page falls to 0 and the next one asked for is page 1.
  await PostUtils.deleteComment(postId, comments()[0]!.id)
  await PostUtils.deleteComment(postId, comments()[0]!.id)
  await PostUtils.addComment(postId, '23')
  // 25 from the backend, less two deleted, plus one written.
  expect(post().commentsCount).toBe(24)
  // Pages 1, 2 and 3 bring 23 to 14, 13 to 4 and 3 to 0. What page 1 repeats must not show twice.
  for (const _ of range(3)) await PostUtils.browseComments(postId, true)
  expect(comments().map(({ content }) => Number(content))).toEqual(range(24).reverse())

  // Empties the record of requests, so that only those of the next call are seen.
  requests.length = 0
  await PostUtils.browseComments(postId, true)
  expect(requests).toEqual([])
})

it('keeps and counts a comment that is written while the first ones are still arriving', async () => {
  await reader.comments.postsPostIdCommentsPost(postId, 'Earlier')
  const answer = hold(/GET .*comments/)
  const opening = PostUtils.fetchComments(postId)
  // The held answer knows only 'Earlier', and gives a total of 1. The comment written next has to
  // be added to both the list and the total.
  await answer.handled
  await PostUtils.addComment(postId, 'Well done')
  answer.release()
  await opening
  expect(comments().map(({ content }) => content)).toEqual(['Well done', 'Earlier'])
  expect(post().commentsCount).toBe(2)
})

it("keeps the author's notifications in step with the backend", async () => {
  const { fetch, deleteNotification, markAsRead } = useUserNotificationsStore.getState()
  const held = () => useUserNotificationsStore.getState().notifications
  for (const { comments } of [reader, await signUp(), await signUp()]) {
    await comments.postsPostIdCommentsPost(postId, 'Well done')
  }
  // The notifications are the author's, so the device has to change user before they are fetched.
  signIn(author)
  const [first, second, third] = (await fetch()).orderedNotificationIds as [string, string, string]

  cut(/DELETE \/Notification/)
  await expect(deleteNotification(second)).rejects.toThrow('offline')
  // A deletion that fails must leave the list and its order as they were.
  expect(held().map(({ id }) => id)).toEqual([first, second, third])

  // The cut was used up by the request above, so this one reaches the backend.
  await deleteNotification(second)
  const answer = hold(/GET \/Notification/)
  const fetching = fetch()
  await answer.handled
  // The answer held back still has this one as unread, and must not undo the mark when it arrives.
  await markAsRead(first)
  answer.release()
  await fetching
  expect(held()).toMatchObject([
    { id: first, isRead: true },
    { id: third, isRead: false },
  ])
})
