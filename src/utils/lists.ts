import { joinRecords } from './joinRecords'

type Comparable = number | string | Date
type SortKey = Comparable | null | undefined
type Amount = number | null | undefined

export function sum(list: readonly Amount[]): number
export function sum<T>(list: readonly T[], value: (item: T) => Amount): number
export function sum<T>(list: readonly T[], value = (item: T) => item as Amount): number {
  let total = 0
  for (const item of list) total += value(item) ?? 0
  return total
}

/** An empty list has no mean: the result is then not a number. */
export function average(list: readonly Amount[]): number
export function average<T>(list: readonly T[], value: (item: T) => Amount): number
export function average<T>(list: readonly T[], value = (item: T) => item as Amount): number {
  return sum(list, value) / list.length
}

/** Of items that share a key, the last one stays. */
export function toMap<T>(list: readonly T[], key: (item: T) => string | number): Record<string, T> {
  return joinRecords(Object.fromEntries(list.map((item) => [key(item), item])))
}

export function distinct<T>(list: readonly T[]): T[] {
  return [...new Set(list)]
}

/** Of items that share a key, the first one stays. */
export function distinctByKey<T>(list: readonly T[], key: (item: T) => unknown): T[] {
  const found = new Map<unknown, T>()
  for (const item of list) {
    if (!found.has(key(item))) found.set(key(item), item)
  }
  return [...found.values()]
}

/** Items with equal keys keep their order; those without a key come last. */
export function orderBy<T>(list: readonly T[], key: (item: T) => SortKey): T[] {
  return sorted(list, key, 1)
}

/** Items with equal keys keep their order; those without a key come last. */
export function orderByDescending<T>(list: readonly T[], key: (item: T) => SortKey): T[] {
  return sorted(list, key, -1)
}

function sorted<T>(list: readonly T[], key: (item: T) => SortKey, direction: 1 | -1): T[] {
  const keyed = list.map((item) => ({ item, key: key(item) ?? null }))
  keyed.sort((a, b) => {
    if (a.key === null || b.key === null) return Number(a.key === null) - Number(b.key === null)
    if (a.key < b.key) return -direction
    return a.key > b.key ? direction : 0
  })
  return keyed.map(({ item }) => item)
}

export function groupBy<T>(
  list: readonly T[],
  key: (item: T) => string | number,
): Record<string, T[]> {
  return joinRecords(Object.fromEntries(groups(list, key)))
}

/** Like `groupBy`, for keys of any type, and in the order in which each key first occurs. */
export function arrGroupBy<T, K>(
  list: readonly T[],
  key: (item: T) => K,
): { key: K; value: T[] }[] {
  return Array.from(groups(list, key), ([key, value]) => ({ key, value }))
}

function groups<T, K>(list: readonly T[], key: (item: T) => K): Map<K, T[]> {
  const found = new Map<K, T[]>()
  for (const item of list) {
    const group = found.get(key(item))
    if (group) group.push(item)
    else found.set(key(item), [item])
  }
  return found
}

/** @public */
export function first<T>(list: readonly T[], test?: (item: T) => boolean): T | undefined {
  return test ? list.find(test) : list[0]
}

export function last<T>(list: readonly T[]): T | undefined {
  return list.at(-1)
}

export function any<T>(list: readonly T[], test?: (item: T) => boolean): boolean {
  return test ? list.some(test) : list.length > 0
}

/** The item with the largest value, not the value; the first of several. */
export function max<T>(list: readonly T[], value: (item: T) => Comparable): T | undefined {
  return extreme(list, value, (a, b) => a > b)
}

/** The item with the smallest value, not the value; the first of several. */
export function min<T>(list: readonly T[], value: (item: T) => Comparable): T | undefined {
  return extreme(list, value, (a, b) => a < b)
}

function extreme<T>(
  list: readonly T[],
  value: (item: T) => Comparable,
  beats: (a: Comparable, b: Comparable) => boolean,
): T | undefined {
  let best: { item: T; value: Comparable } | undefined
  for (const item of list) {
    const own = value(item)
    if (!best || beats(own, best.value)) best = { item, value: own }
  }
  return best?.item
}

export function random<T>(list: readonly T[], fraction = Math.random): T | undefined {
  return list[Math.floor(fraction() * list.length)]
}

/** 0, 1, ... up to `count` - 1. */
export function range(count: number): number[] {
  return Array.from({ length: count }, (_, index) => index)
}

export function chunk<T>(list: readonly T[], size: number): T[][] {
  return range(Math.ceil(list.length / size)).map((index) =>
    list.slice(index * size, (index + 1) * size),
  )
}

/** All of `list`, then those of `other` whose key is not there yet. */
export function merge<T>(list: readonly T[], other: readonly T[], key: (item: T) => unknown): T[] {
  const present = new Set(list.map(key))
  return [...list, ...distinctByKey(other, key).filter((item) => !present.has(key(item)))]
}

export function sumObj(records: readonly Readonly<Record<string, number>>[]) {
  const totals: Record<string, number> = {}
  for (const record of records) {
    for (const [key, value] of Object.entries(record)) totals[key] = (totals[key] ?? 0) + value
  }
  return totals
}

export interface MinMaxRange {
  minValue?: number
  maxValue?: number
  equal?: boolean
}

/** Nothing is known about the range of an empty list. */
export function getMinMaxRange<T>(list: readonly T[], value: (item: T) => number): MinMaxRange {
  if (list.length === 0) return {}
  let minValue = Number.POSITIVE_INFINITY
  let maxValue = Number.NEGATIVE_INFINITY
  for (const item of list) {
    minValue = Math.min(minValue, value(item))
    maxValue = Math.max(maxValue, value(item))
  }
  return { minValue, maxValue, equal: minValue === maxValue }
}

/** The list without the item if it holds it, otherwise with the item at its end. */
export function toggled<T>(list: readonly T[], item: T): T[] {
  return list.includes(item) ? list.filter((other) => other !== item) : [...list, item]
}
