import { joinRecords } from './joinRecords'
import { distinct, orderBy } from './lists'

/** For copies made member by member: with a new one missing, even an optional one, they don't compile. */
export type WrittenOut<T> = { [Name in keyof Required<T>]: T[Name] }

/**
 * A copy whose entries stand in the order of their values. The language moves keys that are whole
 * numbers to the front, so this is for names.
 */
function sortObjByValBase<T>(
  record: Readonly<Record<string, T>> | null | undefined,
  compare: (a: T, b: T) => number,
): Record<string, T> {
  return Object.fromEntries(Object.entries(record ?? {}).sort(([, a], [, b]) => compare(a, b)))
}

export function sortObjKeysByValueDesc(
  record: Readonly<Record<string, number>> | null | undefined,
): Record<string, number> {
  return sortObjByValBase(record, (a, b) => b - a)
}

export function withoutKey<T>(record: Readonly<Record<string, T>>, key: string): Record<string, T> {
  const { [key]: _removed, ...rest } = record
  return joinRecords(rest)
}

/** The country codes that occur in any of the records, each once, in alphabetical order. */
export function getCountryList(records: readonly { countries?: object | null }[]): string[] {
  const codes = records.flatMap(({ countries }) => Object.keys(countries ?? {}))
  return distinct(orderBy(codes, (code) => code))
}

/** False for lists, dates and everything else that is not a plain record. */
export function isEmptyObject(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false
  const isPlain = [Object.prototype, null].includes(Object.getPrototypeOf(value))
  return isPlain && Object.keys(value).length === 0
}

/**
 * The name of the last member that `read` takes from its argument; with `isDeep` the whole way to
 * it: `nameof<User>((user) => user.address.city, { isDeep: true })` gives "address.city".
 */
export function nameof<T extends object>(read: (probe: T) => unknown, { isDeep = false } = {}) {
  const names: string[] = []
  const probe: T = new Proxy({} as T, {
    get(_, name) {
      names.push(String(name))
      return probe
    },
  })
  read(probe)
  return isDeep ? names.join('.') : (names.at(-1) ?? '')
}

/** Deep equality of plain data. The values of the members named `ignored` are not compared. */
export function isEqualWith(a: unknown, b: unknown, ignored?: string): boolean {
  if (Object.is(a, b)) return true
  if (!isContainer(a) || !isContainer(b) || Array.isArray(a) !== Array.isArray(b)) return false
  const names = Object.keys(a)
  const agrees = (name: string) =>
    Object.hasOwn(b, name) && (name === ignored || isEqualWith(a[name], b[name], ignored))
  return names.length === Object.keys(b).length && names.every(agrees)
}

const isContainer = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null
