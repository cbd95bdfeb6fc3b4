/**
 * A parsed JSON document. Readers take the backend at its word and copy members without checking
 * them; `unknown` would only move this trust into a cast per member.
 */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Json = any

/** A record as it stands in JSON: dates are ISO 8601 texts. */
export type Wire<T> = T extends Date
  ? string
  : T extends Uint8Array
    ? T
    : T extends object
      ? { [Member in keyof T]: Wire<T[Member]> }
      : T

/** False, 0 and the empty text exist. */
export function exists(json: Json, key: string): boolean {
  return json[key] !== null && json[key] !== undefined
}

export function mapValues<T, U>(data: Record<string, T>, fn: (value: T) => U): Record<string, U> {
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, fn(value)]))
}

/** Reads a required date. Null stays null, so that no birth date of 1970 is invented. */
export function readDate(json: Json) {
  return json === null ? json : new Date(json)
}

export function listOf<T>(read: (json: Json) => T) {
  return (json: Json): T[] => json.map((element: Json) => read(element))
}

/** Enumerations pass unchanged in both directions, values that this version doesn't know too. */
export function same<T>(value: T): T {
  return value
}

export function sameTyped<T>(value: T, _ignored: boolean): T {
  return value
}
