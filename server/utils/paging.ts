import { clamp } from '#/utils/clamp'

export interface PageArguments {
  /** Counts from 1; 0 and none mean the first page. */
  page?: number
  results?: number
}

export interface Range {
  limit: number
  offset: number
}

export const everything: Range = { limit: -1, offset: 0 }

/** One page of a list, in the shape that all paged answers share. */
export function readPage<T>(
  { page = 1, results = 20 }: PageArguments,
  totalResults: number,
  read: (range: Range) => T[],
) {
  const currentPage = Math.max(page, 1)
  const resultsPerPage = clamp(results, 1, 100)
  const offset = (currentPage - 1) * resultsPerPage
  const items = read({ limit: resultsPerPage, offset })
  return {
    items,
    currentPage,
    resultsPerPage,
    // The app asks on while it knows of no page.
    totalPages: Math.max(Math.ceil(totalResults / resultsPerPage), 1),
    totalResults,
    empty: items.length === 0,
  }
}
