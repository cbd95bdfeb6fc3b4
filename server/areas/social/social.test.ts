/*
 * Checks, against a running test backend, who may see and change posts, and how comments and likes
 * are listed and counted. One backend and three accounts serve both tests, so state carries over:
 * the author's profile is public at first and private once the first test has run. Each request
 * goes through the client of the person making it, and the expectations compare what different
 * people get back.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { type Person, refusal, startTestBackend } from '../../testing/backend'
import { picture, workout } from '../../testing/fixtures'

let backend: Awaited<ReturnType<typeof startTestBackend>>
let author: Person
let follower: Person
let reader: Person
beforeAll(async () => {
  backend = await startTestBackend()
  author = await backend.signUp('author')
  follower = await backend.signUp('follower')
  reader = await backend.signUp('reader')
  // The follower's profile is left as sign-up made it; only the author and the reader are switched
  // to public.
  for (const { account } of [author, reader]) await account.accountSettingsPublicProfilePut(true)
})
afterAll(() => backend.stop())

const feedIds = async ({ posts }: Person) => (await posts.postsFeedGet()).map(({ id }) => id)

it('shares the workouts of public profiles, and with followers those of private ones', async () => {
  await author.workouts.v2WorkoutPost(workout({}, { name: 'Legs' }))
  const [post] = await reader.posts.postsFeedGet()
  expect(post).toMatchObject({ userId: author.id, content: 'Legs', likes: [], commentsCount: 0 })
  const { id } = post!

  await author.account.accountSettingsPublicProfilePut(false)
  // Logged after the profile went private, so no post appears by itself: the author's own feed
  // still holds just the first one.
  const hidden = await author.workouts.v2WorkoutPost(workout({}))
  expect(await feedIds(author)).toEqual([id])
  const requested = await follower.follows.followTargetIdFollowingRequestPost(author.id)
  expect(requested.status).toBe('REQUESTED')
  // A request alone opens nothing; the feed fills only after the author has accepted it.
  expect(await feedIds(follower)).toEqual([])
  await author.follows.followTargetIdFollowingAcceptRequestPut(follower.id)

  const shared = await author.posts.postsWorkoutIdPost(hidden.id)
  // Sharing the same workout again gives back the post that exists instead of a second one.
  expect((await author.posts.postsWorkoutIdPost(hidden.id)).id).toBe(shared.id)
  expect(await feedIds(follower)).toEqual([shared.id, id])
  // The reader does not follow the now private author and is refused everything, even the post
  // that was visible before. The follower may read, but may not delete the post or replace its
  // picture.
  const requests = [
    reader.posts.postsPostIdGet(id),
    reader.posts.postsUserUserIdGet(author.id),
    reader.posts.postsPostIdLikesPost(id),
    reader.comments.postsPostIdCommentsGet(id),
    reader.comments.postsPostIdCommentsPost(id, 'Hi'),
    reader.posts.postsWorkoutIdPost(hidden.id),
    reader.posts.postsPostIdDelete(id),
    follower.posts.postsPostIdDelete(id),
    follower.posts.postsPostIdImagePut(id, picture),
  ]
  expect(await Promise.all(requests.map(refusal))).toEqual(requests.map(() => '403 forbidden'))

  // The post goes with its workout, while the older post stays.
  await author.workouts.workoutDelete(hidden.id)
  expect(await feedIds(follower)).toEqual([id])
})

it('pages comments, newest first, and counts one like per user', async () => {
  await reader.workouts.v2WorkoutPost(workout({}))
  const [post] = await reader.posts.postsUserUserIdGet(reader.id)
  const { id } = post!
  const { comments } = follower
  expect(await comments.postsPostIdCommentsGet(id)).toEqual({
    items: [],
    currentPage: 1,
    resultsPerPage: 20,
    totalPages: 1,
    totalResults: 0,
    empty: true,
  })
  for (const text of ['one', 'say "two"', 'three']) {
    await comments.postsPostIdCommentsPost(id, text)
  }
  // Page 1 with two results per page: three comments make two pages, and the newest two come
  // first.
  const page = await comments.postsPostIdCommentsGet(id, undefined, undefined, 1, 2)
  expect(page.items.map(({ content }) => content)).toEqual(['three', 'say "two"'])
  expect(page).toMatchObject({ totalPages: 2, totalResults: 3, empty: false })

  const commentId = page.items[0]!.id
  const likes = [{ userId: author.id }]
  await author.comments.postsPostIdCommentsCommentIdLikesPost(commentId, id)
  expect(await author.comments.postsPostIdCommentsCommentIdLikesPost(commentId, id)).toEqual(likes)
  // A like on a comment does not count as one on its post.
  expect(await author.posts.postsPostIdLikesGet(id)).toEqual([])
  const earlier = await reader.posts.postsPostIdLikesPost(id)
  // The reader liked first and the author second, so the newest like leads the list.
  expect(await author.posts.postsPostIdLikesPost(id)).toEqual([...likes, ...earlier])
  expect(await author.posts.postsPostIdLikesDelete(id)).toEqual(earlier)

  // Owning the post is not enough to delete somebody else's comment on it.
  const foreign = reader.comments.postsPostIdCommentsCommentIdDelete(commentId, id)
  expect(await refusal(foreign)).toBe('403 forbidden')
  await comments.postsPostIdCommentsCommentIdDelete(commentId, id)
  expect(await reader.posts.postsPostIdGet(id)).toMatchObject({ commentsCount: 2 })
})
