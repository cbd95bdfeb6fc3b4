/**
 * The sets of a workout with those of its routine, in their order. Where one side has more of them, `isOwn` tells
 * which stand alone; as many on both sides belong together place by place.
 */
export function pairSets<Done, Planned>(
  done: readonly Done[],
  planned: readonly Planned[],
  isOwn: (planned: Planned, done: Done) => boolean,
): [Done, Planned][] {
  if (done.length > planned.length) {
    const pairs = pairSets(planned, done, (set, target) => isOwn(target, set))
    return pairs.map(([target, set]) => [set, target])
  }
  const left = [...planned]
  return done.map((set, index) => {
    const others = left.length - (done.length - index)
    const own = left.slice(0, others + 1).findIndex((target) => isOwn(target, set))
    left.splice(0, Math.max(0, own))
    return [set, left.shift()!]
  })
}
