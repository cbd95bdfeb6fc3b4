import { range, sum } from '#/utils/lists'
import type { CycleSet } from './records'

const compared = [
  'minReps',
  'maxReps',
  'intensity',
  'additionalWeight',
  'restTime',
  'type',
  'tempo',
] as const

const isSameSet = (a: CycleSet, b: CycleSet) => compared.every((field) => a[field] === b[field])

/** The sets from `start` on, as long as they are of its type. */
export function typeGroupAt(sets: readonly CycleSet[], start: number): CycleSet[] {
  const end = sets.findIndex(({ type }, index) => index > start && type !== sets[start]?.type)
  return sets.slice(start, end === -1 ? undefined : end)
}

/** The type group, cut into runs of equal sets. */
function getBatchedSets(sets: readonly CycleSet[], start: number) {
  const batches: [CycleSet, ...CycleSet[]][] = []
  for (const set of typeGroupAt(sets, start)) {
    const batch = batches.at(-1)
    if (batch && isSameSet(batch[0], set)) batch.push(set)
    else batches.push([set])
  }
  return batches
}

export function mergeCycleSet(sets: CycleSet[], start: number) {
  const batches = getBatchedSets(sets, start)
  const merged = batches.map((batch) => ({
    ...batch[0],
    sets: sum(batch, ({ sets: count = 1, isSplit }) => (isSplit ? 1 : count)),
    isSplit: false,
  }))
  sets.splice(start, batches.flat().length, ...merged)
}

/** One that counts as no set goes, unless the exercise would be left without any. */
export function splitCycleSet(sets: CycleSet[], start: number) {
  const group = typeGroupAt(sets, start)
  const copies = group.flatMap((set) => range(set.sets ?? 1).map(() => set))
  const kept = copies.length === 0 && group.length === sets.length ? group.slice(0, 1) : copies
  sets.splice(start, group.length, ...kept.map((set) => ({ ...set, sets: 1, isSplit: true })))
}
