/**
 * Remembers what was worked out from a list for as long as the list is in use. Only for lists that
 * are replaced and never changed, as those of the stores.
 */
export function oncePerList<Item, Result extends object>(
  work: (list: readonly Item[]) => Result,
): (list: readonly Item[]) => Result {
  const results = new WeakMap<readonly Item[], Result>()
  return (list) => {
    const known = results.get(list)
    if (known) return known
    const result = work(list)
    results.set(list, result)
    return result
  }
}
