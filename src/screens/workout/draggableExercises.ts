/*
 * Turns exercise rows into the items of a drag list, each with the positions of the rows that it
 * stands for.
 */
import type { ReorderableRow } from '#/navigation/params/workout'
import type { Indexes } from '#/workout/rows/moveRows'

interface DragItem {
  key: string
  name: string
  indexes: Indexes
}

/** A superset is dragged as one, unless its members are what is being reordered. */
export function getDraggableListForExercises(
  rows: readonly ReorderableRow[],
  membersOnly: boolean | undefined,
  nameOf: (exerciseId: string) => string,
): DragItem[] {
  const items: DragItem[] = []
  for (const [index, { key, exerciseId, isSuperset, supersetStarts }] of rows.entries()) {
    if (membersOnly && !isSuperset) continue
    const name = nameOf(exerciseId)
    // A row that starts a superset opens its own item, which keeps two adjacent supersets apart.
    const block = !membersOnly && isSuperset && !supersetStarts && items.at(-1)
    if (block) {
      block.name += `\n${name}`
      // The first index stays and the last moves on: rows 0, 1 and 2 give [0], [0, 1] and [0, 2].
      block.indexes = [block.indexes[0], index]
    } else {
      items.push({ key, name, indexes: [index] })
    }
  }
  return items
}
