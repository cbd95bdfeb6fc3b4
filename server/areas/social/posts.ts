import type { WorkoutPostDto } from '#/api/generated/social'
import type { Wire } from '#/api/runtime/json'
import { randomId } from '#/utils/ids'
import { findAccount } from '../../context/account'
import type { Context } from '../../context/context'
import type { Events } from '../../context/events'
import type { Database } from '../../database/database'
import { StoredList } from '../../sync/storedList'
import { found, Refusal } from '../../utils/refusal'
import { imageUrl } from '../images/images'
import { notify } from '../notifications/notify'
import { profileOf } from '../profiles/profiles'
import { findWorkout } from '../workouts/workouts'
import { followersOf } from './follows'
import { likesOf } from './likes'

export interface StoredPost {
  id: string
  userId: string
  workoutId: string
  createdAt: number
  /** Name of the stored picture. */
  image: string | null
}

const feedLength = 50

/** Some 300 sets. Each post carries its workout, and everybody fetches the feed. */
const maxFeedWorkoutBytes = 100_000

/** Private profiles show their posts to followers only. */
export function requireFollower({ database, user }: Context, userId: string) {
  if (userId === user.id || found(findAccount(database, userId)).isPublicProfile) return
  if (!followersOf(database, userId).includes(user.id)) throw new Refusal('forbidden')
}

export function findPost(database: Database, id: string): StoredPost | undefined {
  return database.get<StoredPost>`SELECT * FROM posts WHERE id = ${id}`
}

export function visiblePost(context: Context, id: string): StoredPost {
  const post = found(findPost(context.database, id))
  requireFollower(context, post.userId)
  return post
}

/** Newest first, as the following list. */
export function feed(context: Context): StoredList {
  const { database, user } = context
  const rows = database.all<{ id: string }>`
    SELECT posts.id FROM posts JOIN users ON users.id = userId
    WHERE (userId = ${user.id} OR users.body ->> 'isPublicProfile' OR userId IN (
      SELECT followedId FROM follows WHERE followerId = ${user.id} AND status = 'ACCEPTED'
    )) AND (SELECT octet_length(body) FROM workouts WHERE id = workoutId) <= ${maxFeedWorkoutBytes}
    ORDER BY posts.createdAt DESC, posts.rowid DESC LIMIT ${feedLength}`
  return postList(context, rows)
}

export function postsOf(context: Context, userId: string): StoredList {
  requireFollower(context, userId)
  const rows = context.database.all<{ id: string }>`
    SELECT id FROM posts WHERE userId = ${userId} ORDER BY createdAt DESC, rowid DESC`
  return postList(context, rows)
}

const postList = (context: Context, rows: { id: string }[]) =>
  new StoredList(rows, (id) => {
    const post = findPost(context.database, id)
    return post && toPostDto(context, post)
  })

/** The app has no button for it: whoever has a public profile shares every workout. */
export function shareWorkout({ workout, ownerId }: Events['workoutLogged'], context: Context) {
  if (findAccount(context.database, ownerId)?.isPublicProfile) sharePost(context, workout.id)
}

/** A workout has one post. */
export function sharePost(context: Context, workoutId: string): StoredPost {
  const { database, now } = context
  const { userId, workout } = found(findWorkout(database, workoutId))
  const find = () => database.get<StoredPost>`SELECT * FROM posts WHERE workoutId = ${workoutId}`
  const existing = find()
  if (existing) return existing

  const id = randomId()
  database.run`INSERT INTO posts (id, userId, workoutId, createdAt)
    VALUES (${id}, ${userId}, ${workoutId}, ${now})`
  for (const followerId of followersOf(database, userId)) {
    notify(context, {
      type: 'Post',
      from: findAccount(database, userId),
      to: followerId,
      text: 'shared',
      quote: workout.name,
      postId: id,
      link: `feed/posts/${id}/${workoutId}`,
    })
  }
  return find()!
}

export function toPostDto(context: Context, post: StoredPost): Wire<WorkoutPostDto> {
  const { database } = context
  const { id, userId, workoutId, createdAt, image } = post
  const { workout } = findWorkout(database, workoutId)!
  const likes = likesOf(database, { postId: id })
  return {
    id,
    userId,
    user: profileOf(context, userId),
    content: workout.name,
    createdAt: new Date(createdAt).toISOString(),
    workoutId,
    workout,
    commentsCount: database.value<number>`SELECT count(*) FROM comments WHERE postId = ${id}`!,
    imageUri: image && imageUrl(context, image),
    likesCount: likes.length,
    likes,
  }
}
