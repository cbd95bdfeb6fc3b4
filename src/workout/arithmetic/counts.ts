/*
 * Counts what a workout shows in its summary figures: awards by type, and exercises with supersets
 * taken together. Both work on logged rows alone and look up no exercise.
 */
import type { WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import {
  isRepsOnlyExercise,
  isTimeExercise,
  isVolumedUnit,
  isWeightUnit,
  type UnitsHolder,
} from './exerciseUnits'

export interface Award {
  type: 'vol' | '1rm' | 'weight' | 'reps' | 'time'
  /** The number of rows that earned it. */
  count: number
}

type RecordFlag = 'isVolumeBest' | 'isRepMaxBest' | 'isWeightBest' | 'isRepsBest'

interface LoggedRow extends UnitsHolder {
  sets: readonly Pick<WorkoutSetDto, RecordFlag>[]
}

/** In the order in which the rows earned them. */
export function getAwards(rows: LoggedRow | readonly LoggedRow[]): Award[] {
  const counts = new Map<Award['type'], number>()
  // Wrapping and flattening turns a single row and a list of rows into the same list.
  for (const row of [rows].flat()) {
    // A row adds at most 1 to a type, however many of its sets carry the flag. The map keeps the
    // order of first insertion.
    for (const type of awardsOf(row)) counts.set(type, (counts.get(type) ?? 0) + 1)
  }
  return Array.from(counts, ([type, count]) => ({ type, count }))
}

function awardsOf(row: LoggedRow): Award['type'][] {
  const { units, sets } = row
  // A flag counts only where the row's units fit it. `isRepsBest` serves two awards, and the units
  // decide between repetitions and time.
  const awards: [type: Award['type'], applies: boolean, flag: RecordFlag][] = [
    ['vol', isVolumedUnit(units), 'isVolumeBest'],
    ['1rm', isVolumedUnit(units), 'isRepMaxBest'],
    ['weight', isWeightUnit(units), 'isWeightBest'],
    ['reps', isRepsOnlyExercise(units), 'isRepsBest'],
    ['time', isTimeExercise(row), 'isRepsBest'],
  ]
  return awards
    .filter(([, applies, flag]) => applies && sets.some((set) => set[flag]))
    .map(([type]) => type)
}

/** As the user counts them: a superset is one. */
export function countExercises(
  rows: readonly Pick<WorkoutExerciseDto, 'isSuperset' | 'supersetStarts'>[],
): number {
  let count = 0
  let isInsideSuperset = false
  for (const { isSuperset, supersetStarts } of rows) {
    if (!isSuperset || !isInsideSuperset) count++
    // `supersetStarts` being `false` closes the superset, while a missing value keeps it open.
    // Four superset rows with true, false, true, false therefore count as 2.
    isInsideSuperset = isSuperset && supersetStarts !== false
  }
  return count
}
