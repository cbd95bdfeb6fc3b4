/*
 * Changes the sets of a row, and adds whole rows, in place on the list it is given. Cloning,
 * warm-ups and added sets go through `rowsInStep`, so they reach the members of a superset
 * together, while `setSet` and `copyUp` touch a single set. Insertions that can fall in the middle
 * are followed by `renumber`, and new or cloned sets get a key of their own.
 */
import type { ExerciseDto, ExerciseMetric, SetType, SetUnit } from '#/api'
import { randomId } from '#/utils/ids'
import { getDefaultMetricForExercise } from '../arithmetic/metrics'
import { getSupersetExercises, renumber, type SupersetRow } from '../arithmetic/supersets'

/** Whatever else a set holds is optional: new sets come without it, copies take it along. */
export interface TemplateSet {
  key: string
  sequence: number
  type: SetType
}

interface RowOfTemplates extends SupersetRow {
  sets: TemplateSet[]
}

export interface TemplateRow extends RowOfTemplates {
  key: string
  exerciseId: string
  metric: ExerciseMetric
  units: SetUnit[]
}

export function setSet<Set extends object>(
  rows: { sets: Set[] }[],
  exerciseIndex: number,
  setIndex: number,
  changes: Partial<Set>,
) {
  const sets = rows[exerciseIndex]?.sets
  const set = sets?.[setIndex]
  if (sets && set) sets[setIndex] = { ...set, ...changes }
}

/** Takes over the values of the set above. */
export function copyUp(rows: RowOfTemplates[], exerciseIndex: number, setIndex: number) {
  const sets = rows[exerciseIndex]?.sets
  const set = sets?.[setIndex]
  // For the first set this reads index -1, which is undefined, so nothing is copied.
  const above = sets?.[setIndex - 1]
  if (!sets || !set || !above) return
  const { key, sequence, type } = set
  // The whole set is replaced: D4 under N3 becomes D3, and a value that the set above lacks is
  // gone.
  sets[setIndex] = { ...above, key, sequence, type }
}

/** Warm-up sets stay together at the top of a row. */
export function cloneCurrentSet(rows: RowOfTemplates[], exerciseIndex: number, setIndex: number) {
  for (const { sets } of rowsInStep(rows, exerciseIndex)) {
    const set = sets[setIndex]
    if (!set) continue
    // In W1 W2 N3 the last warm-up is at index 1, so a cloned warm-up goes in at 2.
    const afterWarmups = sets.findLastIndex(isWarmup) + 1
    sets.splice(isWarmup(set) ? afterWarmups : sets.length, 0, { ...set, key: randomId() })
    renumber(sets)
  }
}

export function insertWarmup(rows: RowOfTemplates[], exerciseIndex: number) {
  for (const { sets } of rowsInStep(rows, exerciseIndex)) {
    const firstWorkingSet = sets.findIndex((set) => !isWarmup(set))
    // Without a working set `findIndex` gives -1, which `splice` would count from the end, putting
    // the new warm-up before the last one.
    const position = firstWorkingSet === -1 ? sets.length : firstWorkingSet
    sets.splice(position, 0, { key: randomId(), type: 'WARM_UP', sequence: position + 1 })
    renumber(sets)
  }
}

function createNextSet(row: { sets: readonly TemplateSet[] }): TemplateSet {
  const last = row.sets.at(-1)
  // Only the type is taken over, and an empty row starts with a normal set numbered 1.
  return { key: randomId(), type: last?.type ?? 'NORMAL', sequence: (last?.sequence ?? 0) + 1 }
}

export function addSet(rows: RowOfTemplates[], exerciseIndex: number) {
  for (const row of rowsInStep(rows, exerciseIndex)) row.sets.push(createNextSet(row))
}

export function addExercises(
  rows: TemplateRow[],
  exercises: readonly ExerciseDto[],
  index = rows.length,
) {
  const added = exercises.map(
    (exercise): TemplateRow => ({
      key: randomId(),
      exerciseId: exercise.id,
      metric: getDefaultMetricForExercise(exercise),
      sequence: 0,
      isSuperset: false,
      supersetStarts: null,
      units: [...exercise.units],
      sets: [{ key: randomId(), sequence: 1, type: 'NORMAL' }],
    }),
  )
  rows.splice(index, 0, ...added)
  // Replaces the 0 that the added rows start with, and shifts the numbers of those behind them.
  renumber(rows)
}

/** The row with the members of its superset, which always get and lose sets together. */
function rowsInStep<Row extends SupersetRow>(rows: Row[], index: number): Row[] {
  // A plain row gives a list of one, and an index past the end an empty list, so callers can loop
  // without a check.
  return getSupersetExercises(rows, index) ?? rows.slice(index, index + 1)
}

const isWarmup = ({ type }: TemplateSet) => type === 'WARM_UP'
