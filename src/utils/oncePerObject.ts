/**
 * Remembers what was worked out from an object for as long as the object is in use. Only for objects
 * that are replaced and never changed, as the records and lists of the stores.
 */
export function oncePerObject<Source extends object, Result>(
  work: (source: Source) => Result,
): (source: Source) => Result {
  const results = new WeakMap<Source, Result>()
  return (source) => {
    if (!results.has(source)) results.set(source, work(source))
    return results.get(source) as Result
  }
}
