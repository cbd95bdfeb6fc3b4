type Check = (value: unknown) => boolean

/**
 * What a stored value has to look like, told by an example: `''` is any text, `[{ id: '' }]` a list
 * of records with an id, `{ '*': 0 }` a map of numbers. It names only what the code relies on.
 */
export type Shape<T> = Check | Example<NonNullable<T>>

type Example<T> = T extends readonly (infer Item)[]
  ? readonly [Shape<Item>]
  : T extends object
    ? { [Field in keyof T]?: Shape<T[Field]> }
    : T

export type Fields = Record<string, unknown>

export const maybe =
  (shape: unknown): Check =>
  (value) =>
    value === null || value === undefined || fits(value, shape)

export const oneOf =
  (...allowed: unknown[]): Check =>
  (value) =>
    allowed.includes(value)

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export function fits(value: unknown, shape: unknown): boolean {
  if (typeof shape === 'function') return shape(value)
  if (Array.isArray(shape)) return Array.isArray(value) && value.every(isItem(shape))
  if (!isFields(shape)) return typeof value === typeof shape
  if (!isFields(value)) return false
  if ('*' in shape) return Object.values(value).every((entry) => fits(entry, shape['*']))
  for (const field in shape) if (!fits(value[field], shape[field])) return false
  return true
}

const isItem =
  ([shape]: unknown[]): Check =>
  (item) =>
    shape === undefined ? item !== null : fits(item, shape)

/**
 * The good rest of a stored value: a list or a map loses the entries that don't fit, anything else
 * falls back to `initial`, which is also the example wherever `shape` is silent.
 */
export function repair(value: unknown, initial: unknown, shape: unknown, onFault: () => void) {
  const kept = <T>(all: T[], isGood: (entry: T) => boolean) => {
    const good = all.filter(isGood)
    if (good.length < all.length) onFault()
    return good
  }
  const example = shape ?? exampleOf(initial)
  if (Array.isArray(example) && Array.isArray(value)) return kept(value, isItem(example))
  if (isFields(example) && isFields(value) && '*' in example) {
    const isEntry = ([, entry]: [string, unknown]) => fits(entry, example['*'])
    return Object.fromEntries(kept(Object.entries(value), isEntry))
  }
  if (isFields(example) && isFields(value) && isFields(initial)) {
    const repaired: Fields = { ...initial }
    for (const [field, stored] of Object.entries(value)) {
      repaired[field] = repair(stored, own(initial, field), own(example, field), onFault)
    }
    return repaired
  }
  if (fits(value, example)) return value
  onFault()
  return initial
}

const own = (fields: Fields, field: string) =>
  Object.hasOwn(fields, field) ? fields[field] : undefined

/** An initial value tells the kind of a field, but not whether a text or a number may be null. */
function exampleOf(initial: unknown) {
  if (initial === null || initial === undefined) return () => true
  if (typeof initial === 'function') return () => false
  if (Array.isArray(initial)) return []
  return isFields(initial) ? {} : maybe(initial)
}
