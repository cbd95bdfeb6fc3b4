/** The same seed gives the same history. */
export function seededRandom(seed: number) {
  let state = Math.imul(seed, 0x9e3779b1)
  function next() {
    // `>>> 0` keeps the state an unsigned 32-bit integer, so the quotient below is at least 0 and
    // less than 1, and `below(3)` gives 0, 1 or 2.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0
    return state / 2 ** 32
  }
  const below = (limit: number) => Math.floor(next() * limit)
  return {
    below,
    chance: (probability: number) => next() < probability,
    pick: <T>(list: readonly T[]) => list[below(list.length)]!,
  }
}
