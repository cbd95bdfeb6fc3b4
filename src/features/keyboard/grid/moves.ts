import { type ExerciseSetPosition, getNextExerciseSet, inWorkOrder } from '#/workout/rows/workOrder'
import type { InputPosition, TrackedPosition } from '../types'
import type { InputGrid, WorkoutInputHandle } from './inputGrid'
import type { SetWaiter } from './setWaiter'

export interface GridShape {
  /** The exercises as they are now, with one entry in `sets` for each set that has cells. */
  getExercises(): Parameters<typeof getNextExerciseSet>[0]
  /**
   * Whether a set has all it needs. Only arrows lead there: whoever types without looking would change
   * what it holds.
   */
  isDone?(set: ExerciseSetPosition): boolean
  /** Whether a set was begun and still lacks a value. */
  isHalfTyped?(set: ExerciseSetPosition): boolean
  /** The place among its tracked cells at which a set begins, if that is not the first. */
  placeToBegin?(set: ExerciseSetPosition): number
  /** Whether a move backwards may leave its set. */
  autoNavigation?: boolean
}

type Cells = WorkoutInputHandle[]

const isTracked = (cell: WorkoutInputHandle) => cell.isTracked()
const isUsed = (cell: WorkoutInputHandle) => !cell.isUnused()
const isOpen = (cell: WorkoutInputHandle) => cell.isTracked() && cell.isEmpty()
const inColumn = (cells: Cells, inputIndex: number) =>
  cells.find(({ position }) => position.inputIndex === inputIndex)

/** The ways of the focus. Which sets exist is told by the exercises, not by what is drawn. */
export function createMoves(grid: InputGrid, waiter: SetWaiter, shape: () => GridShape) {
  function withSet(set: ExerciseSetPosition, act: (cells: Cells) => void) {
    const exists = set.setIndex < (shape().getExercises()[set.exerciseIndex]?.sets.length ?? 0)
    if (exists) waiter.waitFor(set, act)
    else act(grid.cellsOf(set))
  }

  function leadTo(cell?: WorkoutInputHandle) {
    if (cell) grid.leadTo(cell)
    else grid.blur()
  }

  function begin(set: ExerciseSetPosition) {
    withSet(set, (cells) => {
      const tracked = cells.filter(isTracked)
      const first = tracked[shape().placeToBegin?.(set) ?? 0]
      // Whoever has typed the weight already goes on with the repetitions.
      const isBegun = shape().isDone && !first?.isEmpty()
      leadTo((isBegun && tracked.find(isOpen)) || first)
    })
  }

  /** The set above or below in the list, whatever the supersets say. */
  function neighbour(set: ExerciseSetPosition, step: -1 | 1) {
    const all = shape()
      .getExercises()
      .flatMap(({ sets }, exerciseIndex) =>
        sets.map((_, setIndex) => ({ exerciseIndex, setIndex })),
      )
    const order = (other: ExerciseSetPosition) =>
      other.exerciseIndex - set.exerciseIndex || other.setIndex - set.setIndex
    return step === 1
      ? all.find((other) => order(other) > 0)
      : all.findLast((other) => order(other) < 0)
  }

  function focusTracked({ place, ...set }: TrackedPosition) {
    withSet(set, (cells) => {
      const tracked = cells.filter(isTracked).slice(place)
      leadTo(tracked.find(isUsed) ?? tracked[0])
    })
  }

  function nextInSet(from: InputPosition) {
    const tracked = grid.cellsOf(from).filter(isTracked)
    return tracked.find(({ position }) => position.inputIndex > from.inputIndex)
  }

  function next(from: InputPosition, byArrow: boolean) {
    const inSet = nextInSet(from)
    if (inSet) return grid.leadTo(inSet)
    const isDone = byArrow ? undefined : shape().isDone
    const set = getNextExerciseSet(shape().getExercises(), from, isDone)
    if (!set) grid.blur()
    else if (byArrow) withSet(set, (cells) => leadTo(cells.find(isTracked)))
    else begin(set)
  }

  function cellIn({ exerciseIndex, setIndex }: ExerciseSetPosition) {
    const cell = grid.getFocusedInput()
    const at = cell?.position
    return at?.exerciseIndex === exerciseIndex && at.setIndex === setIndex ? cell : null
  }

  /** As ✓ does in the last cell, whichever has the focus, also if that stands in another set that is done. */
  function passTicked(set: ExerciseSetPosition) {
    const at = grid.getFocusedInput()?.position
    const isBehind = at && (cellIn(set) || shape().isDone?.(at))
    if (isBehind) next({ ...set, inputIndex: Number.POSITIVE_INFINITY }, false)
  }

  function previous(from: InputPosition, byArrow: boolean) {
    const cells = grid.cellsOf(from).filter((cell) => isTracked(cell) && (byArrow || isUsed(cell)))
    const inSet = cells.findLast(({ position }) => position.inputIndex < from.inputIndex)
    // Whoever erases goes on where the value ends.
    if (inSet) return grid.leadTo(inSet, byArrow)
    const above = neighbour(from, -1)
    if (!above) return grid.blur()
    if (!shape().autoNavigation || (!byArrow && shape().isDone?.(above))) return
    withSet(above, () => previous({ ...above, inputIndex: Number.POSITIVE_INFINITY }, byArrow))
  }

  /** At the end of the list the focus stays, unless only disabled cells have led there. */
  function vertical(from: InputPosition, step: -1 | 1, atEnd?: () => void) {
    const set = neighbour(from, step)
    if (!set) return atEnd?.()
    withSet(set, (cells) => {
      const cell = inColumn(cells, from.inputIndex)
      if (cells.length === 0) grid.blur()
      else if (cell?.isDisabled()) vertical(cell.position, step, grid.blur)
      else if (cell) grid.leadTo(cell)
    })
  }

  function focus(position: InputPosition) {
    withSet(position, (cells) => {
      const cell = inColumn(cells, position.inputIndex)
      if (cell) grid.leadTo(cell)
    })
  }

  let known: ReturnType<GridShape['getExercises']> = []
  function noteSets() {
    known = shape().getExercises()
  }

  /**
   * To the next empty set of an exercise that has got more, unless the focus is there already. What is missing
   * in a set of the same exercise that was begun comes first.
   */
  function focusAdded() {
    const cell = grid.getFocusedInput()
    if (!cell) return
    const here = cell.position
    const rows = shape().getExercises()
    const countKnown = (exerciseIndex: number) => known[exerciseIndex]?.sets.length ?? 0
    const hasMore = ({ exerciseIndex }: ExerciseSetPosition) =>
      rows[exerciseIndex]?.sets.length !== countKnown(exerciseIndex)
    const isEmpty = (set: ExerciseSetPosition) => {
      const cells = grid.cellsOf(set).filter(isTracked)
      return cells.length > 0 && cells.every((each) => each.isEmpty())
    }
    const isNext = (set: ExerciseSetPosition) => {
      const { exerciseIndex, setIndex } = set
      if (setIndex >= countKnown(exerciseIndex)) return true
      const isBehind = exerciseIndex === here.exerciseIndex && setIndex < here.setIndex
      return hasMore(set) && !isBehind && isEmpty(set)
    }
    if (isNext(here)) return
    if (rows.length === known.length && hasMore(here) && shape().isHalfTyped?.(here)) {
      const missing = grid.cellsOf(here).find(isOpen)
      if (missing && !cell.isEmpty()) grid.leadTo(missing)
      return
    }
    const next = [...inWorkOrder(rows)].find(isNext)
    if (next) begin(next)
  }

  return {
    ...{ withSet, focus, focusTracked, noteSets, focusAdded },
    ...{ cellIn, nextInSet, next, previous, vertical, passTicked },
  }
}
