/**
 * Turns a record of parameters into the text after a URL's question mark. `querystring` and `part`
 * call each other for nested records: the key is handed on unencoded as the prefix and encoded
 * only where a value is written, so its brackets are never encoded twice.
 */
export type Query = Record<string, unknown>

/** @public */
export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' }

/** Lists repeat their key, nested records give `key[inner]`. Keys keep their order. */
export function querystring(params: Query, prefix = ''): string {
  return Object.entries(params)
    .map(([key, value]) => part(prefix ? `${prefix}[${key}]` : key, value))
    .filter((text) => text.length > 0)
    .join('&')
}

function part(key: string, value: unknown): string {
  const name = encodeURIComponent(key)
  if (Array.isArray(value)) {
    return `${name}=${value.map((element) => encodeURIComponent(String(element))).join(`&${name}=`)}`
  }
  if (value instanceof Date) return `${name}=${encodeURIComponent(value.toISOString())}`
  // Lists and dates are objects too, so their cases have to come first. An empty record gives an
  // empty text, which the caller filters out.
  if (value instanceof Object) return querystring(value as Query, key)
  return `${name}=${encodeURIComponent(String(value))}`
}
