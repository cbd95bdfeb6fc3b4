import type { StateCreator } from 'zustand'
import { errorReporter } from '#/services/logging/errorReporter'
import { ask, changeRecord, withoutRecord, withRecord } from '#/services/records'
import { joinRecords } from '#/utils/joinRecords'
import { distinctByKey, orderByDescending, range } from '#/utils/lists'
import { withoutKey } from '#/utils/records'

export interface PupilPage<T> {
  /** Newest first, each once. */
  items: T[]
  /** The next page to ask for, counted from 1. */
  currentPage: number
  /** 0 until the first answer. */
  totalPages: number
  isLoading: boolean
  /** Why the last attempt brought nothing. */
  failure?: unknown
}

export interface PupilPages<T> {
  pages: Record<string, PupilPage<T>>
  /** The same object for every pupil of whom nothing is held, so it can serve as a selector. */
  getOrDefault(pupilId: string): PupilPage<T>
  hasMoreData(pupilId: string): boolean
  /** Loads the next page, unless one is under way or all are held. Never rejects. */
  fetch(pupilId: string): Promise<void>
  /** Takes in what has happened to the loaded records since. Never rejects. */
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
    /** Pupils whose records have changed while some of them were loading. */
    const outdated = new Set<string>()

    function change(pupilId: string, changes: (page: PupilPage<T>) => Partial<PupilPage<T>>) {
      const page = get().getOrDefault(pupilId)
      set({ pages: joinRecords(get().pages, { [pupilId]: { ...page, ...changes(page) } }) })
    }

    /** One at a time: a browser has six connections (Chromium 156), and the user needs some. */
    async function loadInTurn(pupilId: string, pages: number[]) {
      const answers = []
      for (const page of pages) answers.push(await source.load(pupilId, page))
      return answers
    }

    /** Of the records that these pages lack, only `others` stay. */
    async function load(pupilId: string, pages: number[], others: T[]) {
      change(pupilId, () => ({ isLoading: true, failure: undefined }))
      const withChangesSince = ask(() => get().getOrDefault(pupilId).items)
      let failure: unknown
      const answers = await loadInTurn(pupilId, pages).catch((reason) => {
        errorReporter.capture(reason)
        failure = reason
      })
      // The pupil has been forgotten meanwhile.
      if (!get().pages[pupilId]) return
      change(pupilId, () => {
        if (!answers) return { isLoading: false, failure }
        const listed = [...answers.flatMap(({ items }) => items), ...others]
        const fetched = distinctByKey(listed, ({ id }) => id)
        return {
          isLoading: false,
          items: sorted(withChangesSince(fetched)),
          currentPage: pages.at(-1)! + 1,
          totalPages: answers.at(-1)?.totalPages ?? 0,
        }
      })
      if (outdated.delete(pupilId)) await get().refresh(pupilId)
    }

    return {
      pages: joinRecords(),
      getOrDefault: (pupilId) => get().pages[pupilId] ?? nothingLoaded,

      hasMoreData(pupilId) {
        const { currentPage, totalPages } = get().getOrDefault(pupilId)
        return currentPage <= totalPages
      },

      async fetch(pupilId) {
        const { items, currentPage, isLoading } = get().getOrDefault(pupilId)
        if (isLoading || (currentPage > 1 && !get().hasMoreData(pupilId))) return
        await load(pupilId, [currentPage], items)
      },

      async refresh(pupilId) {
        const { items, isLoading } = get().getOrDefault(pupilId)
        if (isLoading) return void outdated.add(pupilId)
        const count = Math.ceil(items.length / source.pageSize) || 1
        const pages = range(count).map((index) => index + 1)
        await load(pupilId, pages, [])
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
          if (page.isLoading) outdated.add(pupilId)
          if (!get().hasMoreData(pupilId)) return { items }
          // The backend's later records move up, the first of them into a page that was loaded.
          const firstIncomplete = Math.floor(items.length / source.pageSize) + 1
          return { items, currentPage: Math.min(page.currentPage, firstIncomplete) }
        }),

      forget: (pupilId) => set({ pages: withoutKey(get().pages, pupilId) }),

      reset: () => set({ pages: joinRecords() }),
    }
  }
}
