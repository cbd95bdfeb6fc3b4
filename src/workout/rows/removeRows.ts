import {
  getExerciseSupersets,
  type RowWithSets,
  renumber,
  repairSupersets,
  type SupersetRow,
} from '../arithmetic/supersets'

/** A superset left with one member becomes a plain row. */
export function removeExerciseOrSuperset(rows: SupersetRow[], index: number) {
  if (!rows[index]) return
  rows.splice(index, 1)
  repairSupersets(rows)
  renumber(rows)
}

export function removeExerciseOrSupersetByKey(
  rows: (SupersetRow & { key: string })[],
  key: string,
) {
  removeExerciseOrSuperset(
    rows,
    rows.findIndex((row) => row.key === key),
  )
}

/** Members of a superset lose the set together. A row goes with its only set. */
export function removeSetOrSuperset(rows: RowWithSets[], exerciseIndex: number, setIndex: number) {
  const row = rows[exerciseIndex]
  if (!row) return
  if (row.sets.length === 1) return removeExerciseOrSuperset(rows, exerciseIndex)
  for (const { sets } of row.isSuperset ? getExerciseSupersets(rows, exerciseIndex) : [row]) {
    sets.splice(setIndex, 1)
    renumber(sets)
  }
  // Members can have fewer sets than the row.
  removeEmptyRows(rows)
}

export function removeEmptyRows(rows: RowWithSets[]) {
  for (let index = rows.length - 1; index >= 0; index--) {
    if (rows[index]?.sets.length === 0) removeExerciseOrSuperset(rows, index)
  }
}
