/**
 * What the rows of workouts, routines, plan days and generated workouts have in common. The
 * functions that change rows do so in place: callers hand them the draft of a store update.
 */
export interface SupersetRow {
  /** The position in the list plus one. */
  sequence: number
  isSuperset: boolean
  /** true on a superset's first member, false on its last, null between and on plain rows. */
  supersetStarts?: boolean | null
}

export interface RowWithSets extends SupersetRow {
  sets: { sequence: number }[]
}

export interface SupersetIndexInfo {
  startIndex: number
  endIndex: number
  length: number
  /** The number of sets of the member that has most of them. */
  setMaxIndex: number
}

/** The superset that the row belongs to; null for a plain row. */
export function getSupersetIndexFullInfo(
  rows: readonly (SupersetRow & { sets: readonly unknown[] })[],
  index: number,
): SupersetIndexInfo | null {
  const range = supersetAround(rows, index)
  if (!range) return null
  const [startIndex, endIndex] = range
  const members = rows.slice(startIndex, endIndex + 1)
  return {
    startIndex,
    endIndex,
    length: members.length,
    setMaxIndex: Math.max(...members.map(({ sets }) => sets.length)),
  }
}

export function getSupersetExercises<Row extends SupersetRow>(
  rows: readonly Row[],
  index: number,
): Row[] | null {
  const range = supersetAround(rows, index)
  return range && rows.slice(range[0], range[1] + 1)
}

export function getExerciseSupersets<Row extends SupersetRow>(
  rows: readonly Row[],
  index: number,
): Row[] {
  return getSupersetExercises(rows, index) ?? []
}

/** The indexes of the first and the last member. */
function supersetAround(rows: readonly SupersetRow[], index: number): [number, number] | null {
  if (!rows[index]?.isSuperset) return null
  let start = index
  let end = index
  while (isJoined(rows[start - 1], rows[start])) start--
  while (isJoined(rows[end], rows[end + 1])) end++
  return [start, end]
}

/**
 * Whether two neighbours are members of the same superset. A plain row ends a superset whose last
 * mark is missing; otherwise it would lose its sets together with the members.
 */
function isJoined(row: SupersetRow | undefined, next: SupersetRow | undefined) {
  if (!row?.isSuperset || !next?.isSuperset) return false
  return row.supersetStarts !== false && !next.supersetStarts
}

/** The mark of a row at some position of a group that is joined into one superset. */
function getSupersetStarts(
  isSuperset: boolean,
  position: number,
  group: readonly unknown[],
): boolean | null {
  if (!isSuperset) return null
  if (position === 0) return true
  return position === group.length - 1 ? false : null
}

export function markSuperset(members: readonly SupersetRow[]) {
  const isSuperset = members.length > 1
  members.forEach((member, position) => {
    member.isSuperset = isSuperset
    member.supersetStarts = getSupersetStarts(isSuperset, position, members)
  })
}

/** Makes the marks right after rows have gone, also where they were wrong before. */
export function repairSupersets(rows: readonly SupersetRow[]) {
  let members: SupersetRow[] = []
  rows.forEach((row, index) => {
    members.push(row)
    if (isJoined(row, rows[index + 1])) return
    markSuperset(members)
    members = []
  })
}

export function renumber(list: readonly { sequence: number }[]) {
  list.forEach((item, index) => {
    item.sequence = index + 1
  })
}
