import type { StateCreator } from 'zustand'
import { errorReporter } from '#/services/logging/errorReporter'
import { merge, orderByDescending } from '#/utils/lists'
import {
  ask,
  changeRecord,
  indexById,
  withChangesSince,
  withoutRecord,
  withRecord,
} from './records'

export interface PupilPage<T> {
  /** Newest first, each once. */
  items: T[]
  /** The next one to ask for, counted from 1. */
  currentPage: number
  /** 0 until the first answer. */
  totalPages: number
  isLoading: boolean
}

export interface PupilPages<T> {
  pages: Record<string, PupilPage<T>>
  /** The same object for every pupil of whom nothing is held, so it can serve as a selector. */
  getOrDefault(pupilId: string): PupilPage<T>
  hasMoreData(pupilId: string): boolean
  /** Loads the next page, unless one is under way or all are held. Never rejects. */
  fetch(pupilId: string): Promise<void>
  /** Takes in what has happened to the newest since they were loaded. Never rejects. */
  refresh(pupilId: string): Promise<void>
  /** For a record that the backend has stored; so are `update` and `remove`. */
  add(pupilId: string, item: T): void
  update(pupilId: string, item: T): void
  remove(pupilId: string, id: string): void
  forget(pupilId: string): void
  reset(): void
}

interface Source<T> {
  pageSize: number
  load(pupilId: string, page: number): Promise<{ items: T[]; totalPages?: number | null }>
  timeOf(item: T): number
}

/** A store of one kind of the pupils' records, loaded page by page and kept in memory only. */
export function pupilPages<T extends { id: string }>(
  source: Source<T>,
): StateCreator<PupilPages<T>> {
  const nothingLoaded: PupilPage<T> = { items: [], currentPage: 1, totalPages: 0, isLoading: false }
  const sorted = (items: T[]) => orderByDescending(items, source.timeOf)

  return (set, get) => {
    function change(pupilId: string, changes: (page: PupilPage<T>) => Partial<PupilPage<T>>) {
      const page = get().getOrDefault(pupilId)
      set({ pages: { ...get().pages, [pupilId]: { ...page, ...changes(page) } } })
    }

    return {
      pages: {},
      getOrDefault: (pupilId) => get().pages[pupilId] ?? nothingLoaded,

      hasMoreData(pupilId) {
        const { currentPage, totalPages } = get().getOrDefault(pupilId)
        return currentPage <= totalPages
      },

      async fetch(pupilId) {
        const { items: asked, currentPage, isLoading } = get().getOrDefault(pupilId)
        if (isLoading || (currentPage > 1 && !get().hasMoreData(pupilId))) return
        change(pupilId, () => ({ isLoading: true }))
        const answer = await source.load(pupilId, currentPage).catch(errorReporter.capture)
        // Forgotten meanwhile.
        if (!get().pages[pupilId]) return
        const held = indexById(get().getOrDefault(pupilId).items)
        // One was deleted meanwhile: the answer may still hold it, and the others have moved up.
        if (answer && asked.some(({ id }) => !held.has(id))) {
          change(pupilId, () => ({ isLoading: false }))
          return get().fetch(pupilId)
        }
        change(pupilId, ({ items }) => ({
          isLoading: false,
          ...(answer && {
            items: sorted(merge(items, answer.items, ({ id }) => id)),
            currentPage: currentPage + 1,
            totalPages: answer.totalPages ?? 0,
          }),
        }))
      },

      async refresh(pupilId) {
        const { items: held, isLoading, totalPages: pagesBefore } = get().getOrDefault(pupilId)
        if (isLoading) return
        if (pagesBefore === 0) return get().fetch(pupilId)
        change(pupilId, () => ({ isLoading: true }))
        const asked = ask(held)
        const answer = await source.load(pupilId, 1).catch(errorReporter.capture)
        // Forgotten meanwhile.
        if (!get().pages[pupilId]) return
        if (!answer) return change(pupilId, () => ({ isLoading: false }))

        const { items: newest } = answer
        const totalPages = answer.totalPages ?? 0
        const end = totalPages > 1 ? Math.min(...newest.map(source.timeOf)) : 0
        const isLater = (item: T) => source.timeOf(item) < end
        const listed = indexById(newest)
        // If one is gone or all are new, others have come between the newest and the later ones.
        const isJoined =
          held.every((item) => isLater(item) || listed.has(item.id)) && !held.every(isLater)
        const fetched = isJoined ? [...newest, ...held.filter(isLater)] : newest
        change(pupilId, ({ items: now, currentPage: next }) => ({
          isLoading: false,
          items: sorted(withChangesSince(fetched, { asked, now })),
          currentPage: isJoined ? next : 2,
          totalPages,
        }))
      },

      add: (pupilId, item) =>
        change(pupilId, ({ items }) => ({ items: sorted(withRecord(items, item, 'first')) })),

      update: (pupilId, item) =>
        change(pupilId, ({ items }) => ({
          items: sorted(changeRecord(items, item.id, () => item)),
        })),

      remove: (pupilId, id) =>
        change(pupilId, (page) => {
          const items = withoutRecord(page.items, id)
          if (!get().hasMoreData(pupilId)) return { items }
          // The backend's later records move up, the first of them into a page that was loaded.
          const firstIncomplete = Math.floor(items.length / source.pageSize) + 1
          return { items, currentPage: Math.min(page.currentPage, firstIncomplete) }
        }),

      forget(pupilId) {
        const { [pupilId]: _forgotten, ...pages } = get().pages
        set({ pages })
      },

      reset: () => set({ pages: {} }),
    }
  }
}
