/**
 * What tells two versions of a list apart. Records are replaced, never changed, so the thousands
 * before and after an edit cost one comparison each.
 */
export function listChanges<T>(
  before: readonly T[],
  after: readonly T[],
  idOf: (record: T) => string,
) {
  let start = 0
  let [endBefore, endAfter] = [before.length, after.length]
  const shorter = Math.min(endBefore, endAfter)
  // `===` may look at what kind of object each record is, which takes several times as long.
  while (start < shorter && Object.is(before[start], after[start])) start++
  for (
    let left = shorter - start;
    left > 0 && Object.is(before[endBefore - 1], after[endAfter - 1]);
    left--
  ) {
    endBefore--
    endAfter--
  }

  const left = new Map(before.slice(start, endBefore).map((old) => [idOf(old), old]))
  const written = after.slice(start, endAfter).filter((record) => {
    const old = left.get(idOf(record))
    left.delete(idOf(record))
    return old !== record
  })
  return { written, removed: [...left.values()] }
}
