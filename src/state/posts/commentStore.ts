/*
 * Keeps the loaded comments of each post together with the paging of the last answer, and persists
 * them. Changes to a post's comments go through `change`, which replaces the entry with a copy.
 * `PostUtils.browseComments` works out the next page from the paging, so removing a comment has to
 * correct that as well as the list.
 */
import { create } from 'zustand'
import type { CommentDto, CommentDtoPaged } from '#/api'
import { logger } from '#/services/logging/logger'
import { changeRecord, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { merge } from '#/utils/lists'
import { withoutKey } from '#/utils/records'

/**
 * Both the page size asked of the backend and the divisor in `remove`, which counts complete pages
 * rightly only while the two are the same.
 */
export const COMMENTS_PER_PAGE = 10

interface CommentStore {
  /** By post: all comments loaded so far, with the paging of the last answer. */
  comments: Record<string, CommentDtoPaged>
  setAll(postId: string, page: CommentDtoPaged): void
  append(postId: string, page: CommentDtoPaged): void
  updateComment(postId: string, id: string, changes: Partial<CommentDto>): void
  insert(postId: string, comment: CommentDto): void
  remove(postId: string, id: string): void
  forget(postId: string): void
  reset(): void
}

/** Screens read it; `PostUtils` writes it. */
export const useCommentStore = create<CommentStore>()((set, get) => {
  // Fields that `changes` leaves out, such as the paging on an insert, stay as held. A post
  // without an entry starts from an empty list.
  function change(postId: string, changes: (held: CommentDtoPaged) => CommentDtoPaged) {
    const { comments } = get()
    const held = comments[postId] ?? { items: [] }
    set({ comments: { ...comments, [postId]: { ...held, ...changes(held) } } })
  }

  return {
    comments: {},

    setAll: (postId, page) => change(postId, () => page),

    // New comments push older ones onto the next page, which then repeats some that are held.
    // Merging by id shows them once.
    append: (postId, page) =>
      change(postId, ({ items }) => ({ ...page, items: merge(items, page.items, ({ id }) => id) })),

    updateComment(postId, id, changes) {
      // Without this check, `change` would give a forgotten post an entry again.
      if (!findComment(postId, id)) return logger.error(`Comment ${id} is not held`)
      change(postId, ({ items }) => ({
        items: changeRecord(items, id, (comment) => ({ ...comment, ...changes })),
      }))
    },

    insert: (postId, comment) =>
      change(postId, ({ items }) => ({ items: withRecord(items, comment, 'first') })),

    remove: (postId, id) =>
      change(postId, (held) => {
        const items = withoutRecord(held.items, id)
        if (!held.currentPage || held.currentPage === held.totalPages) return { items }
        // The backend's later comments move up, the first of them into a page that was loaded.
        const completePages = Math.floor(items.length / COMMENTS_PER_PAGE)
        // With 20 held from two of three pages, removing one leaves 19, so one complete page. Page
        // 2 is then asked for again and brings the comment that moved up. The minimum keeps
        // comments inserted here from passing for loaded pages.
        return { items, currentPage: Math.min(held.currentPage, completePages) }
      }),

    forget: (postId) => set({ comments: withoutKey(get().comments, postId) }),

    reset: () => set({ comments: {} }),
  }
})

persist(useCommentStore, {
  name: 'comment-storage',
  shapes: { comments: { '*': { items: [{ id: '', user: {}, likes: [{}] }] } } },
})

/**
 * Undefined may also mean that the comment is on a page not loaded yet.
 */
export function findComment(postId: string, id: string): CommentDto | undefined {
  return useCommentStore.getState().comments[postId]?.items.find((comment) => comment.id === id)
}
