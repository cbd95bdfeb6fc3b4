import { type ExerciseSetPosition, getNextExerciseSet } from '#/workout/rows/workOrder'
import type { InputPosition, TrackedPosition } from '../types'
import type { InputGrid, WorkoutInputHandle } from './inputGrid'
import type { RowWaiter } from './rowWaiter'

export interface GridShape {
  /** The exercises as they are now, with one entry in `sets` for each row of cells. */
  getExercises(): Parameters<typeof getNextExerciseSet>[0]
  /** Whether a move backwards may leave its set. */
  autoNavigation?: boolean
}

type Cells = WorkoutInputHandle[]

const isTracked = (cell: WorkoutInputHandle) => cell.isTracked()
const inColumn = (cells: Cells, inputIndex: number) =>
  cells.find(({ position }) => position.inputIndex === inputIndex)

/** The ways of the focus. Which rows exist is told by the exercises, not by what is drawn. */
export function createMoves(grid: InputGrid, waiter: RowWaiter, shape: () => GridShape) {
  function withRow(row: ExerciseSetPosition, act: (cells: Cells) => void) {
    const exists = row.setIndex < (shape().getExercises()[row.exerciseIndex]?.sets.length ?? 0)
    if (exists) waiter.waitFor(row, act)
    else act(grid.cellsOf(row))
  }

  function focusOrHide(cell: WorkoutInputHandle | undefined) {
    if (cell) grid.focus(cell)
    else grid.blur()
  }

  /** The row above or below in the list, whatever the supersets say. */
  function neighbour(row: ExerciseSetPosition, step: -1 | 1) {
    const rows = shape()
      .getExercises()
      .flatMap(({ sets }, exerciseIndex) =>
        sets.map((_, setIndex) => ({ exerciseIndex, setIndex })),
      )
    const order = (other: ExerciseSetPosition) =>
      other.exerciseIndex - row.exerciseIndex || other.setIndex - row.setIndex
    return step === 1
      ? rows.find((other) => order(other) > 0)
      : rows.findLast((other) => order(other) < 0)
  }

  function focusTracked({ place, ...row }: TrackedPosition) {
    withRow(row, (cells) => focusOrHide(cells.filter(isTracked)[place]))
  }

  function next(from: InputPosition) {
    const tracked = grid.cellsOf(from).filter(isTracked)
    const inRow = tracked.find(({ position }) => position.inputIndex > from.inputIndex)
    if (inRow) return grid.focus(inRow)
    const row = getNextExerciseSet(shape().getExercises(), from)
    if (row) focusTracked({ ...row, place: 0 })
    else grid.blur()
  }

  function previous(from: InputPosition) {
    const tracked = grid.cellsOf(from).filter(isTracked)
    const inRow = tracked.findLast(({ position }) => position.inputIndex < from.inputIndex)
    if (inRow) return grid.focus(inRow)
    const above = neighbour(from, -1)
    if (!above) return grid.blur()
    if (!shape().autoNavigation) return
    withRow(above, () => previous({ ...above, inputIndex: Number.POSITIVE_INFINITY }))
  }

  /** At the end of the list the focus stays, unless only disabled cells have led there. */
  function vertical(from: InputPosition, step: -1 | 1, atEnd?: () => void) {
    const row = neighbour(from, step)
    if (!row) return atEnd?.()
    withRow(row, (cells) => {
      const cell = inColumn(cells, from.inputIndex)
      if (cells.length === 0) grid.blur()
      else if (cell?.isDisabled()) vertical(cell.position, step, grid.blur)
      else if (cell) grid.focus(cell)
    })
  }

  function focus(position: InputPosition) {
    withRow(position, (cells) => {
      const cell = inColumn(cells, position.inputIndex)
      if (cell) grid.focus(cell)
    })
  }

  return { withRow, focus, focusTracked, next, previous, vertical }
}
