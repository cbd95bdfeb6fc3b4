/**
 * Each set of a workout with its own of the routine, in their order. Where one of them has more sets,
 * `isOwn` tells which have none in the other.
 */
export function pairSets<Set, Planned>(
  sets: readonly Set[],
  planned: readonly Planned[],
  isOwn: (planned: Planned, set: Set) => boolean,
): [Set, Planned][] {
  if (sets.length > planned.length) {
    const pairs = pairSets(planned, sets, (set, one) => isOwn(one, set))
    return pairs.map(([one, set]) => [set, one])
  }
  const left = [...planned]
  return sets.map((set, index) => {
    const others = left.length - (sets.length - index)
    const own = left.slice(0, others + 1).findIndex((one) => isOwn(one, set))
    left.splice(0, Math.max(0, own))
    return [set, left.shift()!]
  })
}
