/*
 * Holds each post once, by id, while the feed and the lists of users hold only ids. A change to a
 * post therefore shows in every list that names it. The selectors turn ids back into posts when
 * read, and the whole is persisted.
 */
import { create } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import type { WorkoutPostDto } from '#/api'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import { toMap } from '#/utils/lists'
import { withoutKey } from '#/utils/records'

type Posts = Record<string, WorkoutPostDto>

interface PostStore {
  /** A restored post has its `createdAt` as text. */
  posts: Posts
  feed: { ids: string[] }
  userPosts: Record<string, string[]>
  /** Drops all other posts, so that the snapshot does not grow for ever. */
  setFeedPosts(posts: WorkoutPostDto[]): void
  setUserPosts(userId: string, posts: WorkoutPostDto[]): void
  updatePost(id: string, changes: (post: WorkoutPostDto) => Partial<WorkoutPostDto>): void
  insert(post: WorkoutPostDto): void
  remove(id: string): void
  reset(): void
}

const noPosts = { posts: {}, feed: { ids: [] }, userPosts: {} }

/** Screens read it; `PostUtils` writes it. */
export const usePostStore = create<PostStore>()((set, get) => ({
  ...noPosts,

  // Lists in `userPosts` may still name posts dropped here; `pick` passes over them until
  // `setUserPosts` brings them back.
  setFeedPosts: (posts) => set({ posts: byId(posts), feed: { ids: posts.map(idOf) } }),

  // Adds to the held posts, as the feed may need those that are not this user's. A post held
  // already is replaced by the newer one.
  setUserPosts: (userId, added) =>
    set(({ posts, userPosts }) => ({
      posts: { ...posts, ...byId(added) },
      userPosts: { ...userPosts, [userId]: added.map(idOf) },
    })),

  // `changes` is given the post as it is held now, so a count can be raised from its present
  // value.
  updatePost(id, changes) {
    const { posts } = get()
    const post = posts[id]
    if (!post) return logger.error(`Post ${id} is not held`)
    set({ posts: { ...posts, [id]: { ...post, ...changes(post) } } })
  },

  // A post already in the feed moves to the front: inserting c into a, b, c gives c, a, b.
  insert: (post) =>
    set(({ posts, feed }) => ({
      posts: { ...posts, [post.id]: post },
      feed: { ids: [post.id, ...without(feed.ids, post.id)] },
    })),

  remove(id) {
    const posts = withoutKey(get().posts, id)
    const lists = Object.entries(get().userPosts).map(([user, ids]) => [user, without(ids, id)])
    set({ posts, feed: { ids: without(get().feed.ids, id) }, userPosts: Object.fromEntries(lists) })
  },

  reset: () => set(noPosts),
}))

persist(usePostStore, {
  name: 'post-storage',
  shapes: {
    posts: { '*': { id: '', user: {}, workout: {}, likes: [{}] } },
    userPosts: { '*': [''] },
  },
})

export const feedPostsSelector = ({ posts, feed }: Pick<PostStore, 'posts' | 'feed'>) =>
  pick(posts, feed.ids)

/**
 * The selector builds a new array at each call. The shallow comparison looks at the posts in it,
 * so a component is drawn anew only when one of them, or their order, has changed.
 */
export const useFeedPosts = () => usePostStore(useShallow(feedPostsSelector))

/** @public */
export function useUserPosts(userId: string) {
  return usePostStore(useShallow(({ posts, userPosts }) => pick(posts, userPosts[userId] ?? [])))
}

const idOf = ({ id }: WorkoutPostDto) => id
const byId = (posts: WorkoutPostDto[]): Posts => toMap(posts, idOf)
/**
 * An id without a post adds nothing, so the result can be shorter than `ids`.
 */
const pick = (posts: Posts, ids: string[]) => ids.flatMap((id) => posts[id] ?? [])
const without = (ids: string[], id: string) => ids.filter((other) => other !== id)
