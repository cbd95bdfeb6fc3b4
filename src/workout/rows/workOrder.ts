import { getSupersetIndexFullInfo, type SupersetRow } from '../arithmetic/supersets'

export interface ExerciseSetPosition {
  exerciseIndex: number
  setIndex: number
}

type Rows<Set = unknown> = readonly (SupersetRow & { sets: readonly Set[] })[]
type LoggedRows = Rows<{ wasDone?: boolean }>

export function getFirstNotCompletedExerciseSet(rows: LoggedRows): ExerciseSetPosition | null {
  for (const position of inWorkOrder(rows)) {
    if (!rows[position.exerciseIndex]?.sets[position.setIndex]?.wasDone) return position
  }
  return null
}

/** Whoever returns to a workout goes on there: at the next set, or where another one is added. */
export function findPlaceToGoOn(rows: LoggedRows): ExerciseSetPosition {
  const exerciseIndex = rows.length - 1
  const last = { exerciseIndex, setIndex: setCount(rows, exerciseIndex) - 1 }
  return getFirstNotCompletedExerciseSet(rows) ?? last
}

export function isFirstNonCompletedSet(exerciseIndex: number, setIndex: number, rows: LoggedRows) {
  const first = getFirstNotCompletedExerciseSet(rows)
  return first?.exerciseIndex === exerciseIndex && first.setIndex === setIndex
}

/** Members of a superset take turns: A1, B1, A2, B2, A3. */
function* inWorkOrder(rows: Rows): Generator<ExerciseSetPosition> {
  for (let index = 0; index < rows.length; index++) {
    const superset = getSupersetIndexFullInfo(rows, index)
    const last = superset?.endIndex ?? index
    const rounds = superset?.setMaxIndex ?? rows[index]?.sets.length ?? 0
    for (let setIndex = 0; setIndex < rounds; setIndex++) {
      for (let exerciseIndex = index; exerciseIndex <= last; exerciseIndex++) {
        if (rows[exerciseIndex]?.sets[setIndex]) yield { exerciseIndex, setIndex }
      }
    }
    index = last
  }
}

/**
 * Where the work goes on after a set. The position may lie beyond the last row or set: there is
 * then no next set. `isLastSet` speaks of the given set.
 */
export function getNextExerciseSet(
  rows: Rows,
  exerciseIndex: number,
  setIndex: number,
): ExerciseSetPosition & { isLastSet: boolean } {
  const isLastSet =
    exerciseIndex === rows.length - 1 && setIndex === setCount(rows, exerciseIndex) - 1
  return { ...nextPosition(rows, exerciseIndex, setIndex), isLastSet }
}

function nextPosition(rows: Rows, exerciseIndex: number, setIndex: number): ExerciseSetPosition {
  const row = rows[exerciseIndex]
  const nextRow = { exerciseIndex: exerciseIndex + 1, setIndex: 0 }
  const isLastOfRow = setIndex >= setCount(rows, exerciseIndex) - 1

  if (!row?.isSuperset) {
    if (!isLastOfRow) return { exerciseIndex, setIndex: setIndex + 1 }
    return setCount(rows, exerciseIndex + 1) > 0 ? nextRow : { exerciseIndex, setIndex }
  }

  if (row.supersetStarts === false) {
    if (isLastOfRow) return nextRow
    const start = rows.findLastIndex(
      ({ supersetStarts }, index) => index <= exerciseIndex && supersetStarts,
    )
    return start === -1
      ? { exerciseIndex, setIndex }
      : { exerciseIndex: start, setIndex: setIndex + 1 }
  }

  const isNextShorter =
    exerciseIndex + 1 < rows.length && setCount(rows, exerciseIndex + 1) <= setIndex
  if (!isNextShorter) return { exerciseIndex: exerciseIndex + 1, setIndex }
  const afterNext = rows[exerciseIndex + 2]
  if (!afterNext) return nextRow
  return { exerciseIndex: exerciseIndex + 2, setIndex: afterNext.isSuperset ? setIndex : 0 }
}

function setCount(rows: Rows, index: number): number {
  return rows[index]?.sets.length ?? 0
}
