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

interface TrainedRow extends SupersetRow {
  sets: { sequence: number; weight?: unknown; reps?: unknown }[]
}

/**
 * Members of a superset lose the set together, but for what was typed in the others if that `staysInOthers`.
 * A row goes with its only set.
 */
export function removeSetOrSuperset(
  rows: TrainedRow[],
  exerciseIndex: number,
  setIndex: number,
  staysInOthers = false,
) {
  const row = rows[exerciseIndex]
  if (!row) return
  if (row.sets.length === 1) return removeExerciseOrSuperset(rows, exerciseIndex)
  for (const member of row.isSuperset ? getExerciseSupersets(rows, exerciseIndex) : [row]) {
    const { weight = null, reps = null } = member.sets[setIndex] ?? {}
    const isTyped = weight !== null || reps !== null
    if (member !== row && isTyped && staysInOthers) continue
    member.sets.splice(setIndex, 1)
    renumber(member.sets)
  }
  // Members can have fewer sets than the row.
  removeEmptyRows(rows)
}

export function removeEmptyRows(rows: RowWithSets[]) {
  for (let index = rows.length - 1; index >= 0; index--) {
    if (rows[index]?.sets.length === 0) removeExerciseOrSuperset(rows, index)
  }
}
