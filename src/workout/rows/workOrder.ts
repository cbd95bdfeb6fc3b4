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
  const last = { exerciseIndex, setIndex: (rows[exerciseIndex]?.sets.length ?? 0) - 1 }
  return getFirstNotCompletedExerciseSet(rows) ?? last
}

/** Members of a superset take turns: A1, B1, A2, B2, A3. */
export function* inWorkOrder(rows: Rows): Generator<ExerciseSetPosition> {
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

/** Where the work goes on after a set; nowhere after the very last one. */
export function getNextExerciseSet(
  rows: Rows,
  { exerciseIndex, setIndex }: ExerciseSetPosition,
  isDone?: (set: ExerciseSetPosition) => boolean,
): ExerciseSetPosition | null {
  let isPassed = false
  for (const position of inWorkOrder(rows)) {
    if (isPassed && !isDone?.(position)) return position
    isPassed ||= position.exerciseIndex === exerciseIndex && position.setIndex === setIndex
  }
  return null
}
