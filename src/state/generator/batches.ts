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

/** The rows from `start` on, as long as they are of its type. */
export function typeGroupAt(rows: readonly CycleSet[], start: number): CycleSet[] {
  const end = rows.findIndex(({ type }, index) => index > start && type !== rows[start]?.type)
  return rows.slice(start, end === -1 ? undefined : end)
}

/** The type group, cut into runs of equal rows. */
function getBatchedSets(rows: readonly CycleSet[], start: number) {
  const batches: [CycleSet, ...CycleSet[]][] = []
  for (const row of typeGroupAt(rows, start)) {
    const batch = batches.at(-1)
    if (batch && isSameSet(batch[0], row)) batch.push(row)
    else batches.push([row])
  }
  return batches
}

export function mergeCycleSet(rows: CycleSet[], start: number) {
  const batches = getBatchedSets(rows, start)
  const merged = batches.map((batch) => ({
    ...batch[0],
    sets: sum(batch, ({ sets = 1, isSplit }) => (isSplit ? 1 : sets)),
    isSplit: false,
  }))
  rows.splice(start, batches.flat().length, ...merged)
}

/** A row of no sets goes, unless the exercise would be left without any. */
export function splitCycleSet(rows: CycleSet[], start: number) {
  const group = typeGroupAt(rows, start)
  const copies = group.flatMap((row) => range(row.sets ?? 1).map(() => row))
  const kept = copies.length === 0 && group.length === rows.length ? group.slice(0, 1) : copies
  rows.splice(start, group.length, ...kept.map((row) => ({ ...row, sets: 1, isSplit: true })))
}
