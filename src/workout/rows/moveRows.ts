import {
  getSupersetIndexFullInfo,
  markSuperset,
  renumber,
  type SupersetRow,
} from '../arithmetic/supersets'

/** A single row, or a block from its first to its last row. */
export type Indexes = readonly [first: number, last?: number]

interface DragEntry<Row> {
  exercise: Row
  index: number
}

/** What is dragged as one: a plain row, or a superset with all its members. */
export interface SupersetDragItem<Row> {
  entity: DragEntry<Row> | DragEntry<Row>[]
  key: string
  indexes: Indexes
}

/**
 * Moving up, the block begins where the target began; moving down, it ends where the target ended.
 */
export function rangeSwapArray(list: unknown[], fromIndexes: Indexes, toIndexes: Indexes) {
  const [first, last = first] = fromIndexes
  const [toFirst, toLast = toFirst] = toIndexes
  if (first === toFirst && last === toLast) return
  const block = list.splice(first, last - first + 1)
  list.splice(toLast < last ? toFirst : toLast - (last - first), 0, ...block)
}

export function rangeSwapExercises(rows: SupersetRow[], fromIndexes: Indexes, toIndexes: Indexes) {
  rangeSwapArray(rows, fromIndexes, toIndexes)
  renumber(rows)
}

/** Moves a member within its superset; both positions are indexes of the whole list. */
export function reorderSuperset(
  rows: (SupersetRow & { sets: unknown[] })[],
  supersetIndex: number,
  from: number,
  to: number,
) {
  const superset = getSupersetIndexFullInfo(rows, supersetIndex)
  if (!superset) return
  rangeSwapExercises(rows, [from], [to])
  markSuperset(rows.slice(superset.startIndex, superset.endIndex + 1))
}

export function mapSupersetsToNestedArray<Row extends SupersetRow & { key: string }>(
  rows: readonly Row[],
): SupersetDragItem<Row>[] {
  const items: SupersetDragItem<Row>[] = []
  let members: DragEntry<Row>[] = []
  rows.forEach((exercise, index) => {
    const { key, isSuperset, supersetStarts } = exercise
    if (!isSuperset) {
      items.push({ entity: { exercise, index }, key, indexes: [index] })
      return
    }
    members.push({ exercise, index })
    if (supersetStarts !== false) return
    items.push({ entity: members, key, indexes: [index - members.length + 1, index] })
    members = []
  })
  return items
}
