import { type ExerciseSetPosition, getNextExerciseSet, inWorkOrder } from '#/workout/rows/workOrder'
import type { InputPosition, TrackedPosition } from '../types'
import type { InputGrid, Typist, WorkoutInputHandle } from './inputGrid'
import type { SetWaiter } from './setWaiter'

export interface GridShape {
  /** The exercises as they are now, with one entry in `sets` for each set that has cells. */
  getExercises(): Parameters<typeof getNextExerciseSet>[0]
  /**
   * Whether a set has all it needs. Only arrows lead there: whoever types without looking would change
   * what it holds.
   */
  isDone?(set: ExerciseSetPosition): boolean
  /** Whether a move backwards may leave its set. */
  autoNavigation?: boolean
}

type Cells = WorkoutInputHandle[]

const isTracked = (cell: WorkoutInputHandle) => cell.isTracked()
const isTyped = (cell: WorkoutInputHandle) => cell.passedBy() !== 'everybody'
const isTypedByAll = (cell: WorkoutInputHandle) => cell.passedBy() === undefined
const inColumn = (cells: Cells, inputIndex: number) =>
  cells.find(({ position }) => position.inputIndex === inputIndex)

/** The ways of the focus. Which sets exist is told by the exercises, not by what is drawn. */
export function createMoves(grid: InputGrid, waiter: SetWaiter, shape: () => GridShape) {
  function withSet(set: ExerciseSetPosition, act: (cells: Cells) => void) {
    const exists = set.setIndex < (shape().getExercises()[set.exerciseIndex]?.sets.length ?? 0)
    if (exists) waiter.waitFor(set, act)
    else act(grid.cellsOf(set))
  }

  /** To the first cell that is typed, or else to the first. */
  function leadTo(cells: Cells, isWanted = isTyped) {
    const cell = cells.find(isWanted) ?? cells[0]
    if (cell) grid.leadTo(cell)
    else grid.blur()
  }

  let skipped: Typist | undefined
  /**
   * Notes whether only the repetitions of a set are typed, and why its weight was passed by. It comes
   * before ✓, which fills that in. ✓ may also have led on to an effort in a cell of its own.
   */
  function noteTypist({ position }: WorkoutInputHandle) {
    const before = grid
      .cellsOf(position)
      .filter((cell) => isTracked(cell) && cell.position.inputIndex < position.inputIndex)
    const { isLedTo, replaces } = grid.store.getState()
    const isSame = skipped && before.length > 0 && isLedTo && replaces
    if (!isSame) skipped = before.map((cell) => cell.passedBy()).find(Boolean)
  }

  /**
   * Whoever types only repetitions does so in the next set of the exercise, too, and in others if a weight
   * stood there and stands there.
   */
  const isTypedNext = (from: ExerciseSetPosition, next: ExerciseSetPosition) =>
    skipped === 'who types repetitions' || (skipped && from.exerciseIndex === next.exerciseIndex)
      ? isTypedByAll
      : isTyped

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
    withSet(set, (cells) => leadTo(cells.filter(isTracked).slice(place)))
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
    if (!set) return grid.blur()
    const isWanted = byArrow ? isTracked : isTypedNext(from, set)
    withSet(set, (cells) => {
      const tracked = cells.filter(isTracked)
      // Whoever has typed the weight already goes on with the repetitions.
      const empty = isDone ? tracked.filter((cell) => cell.isEmpty()) : []
      leadTo(empty.length > 0 ? empty : tracked, isWanted)
    })
  }

  function cellIn({ exerciseIndex, setIndex }: ExerciseSetPosition) {
    const cell = grid.getFocusedInput()
    const at = cell?.position
    return at?.exerciseIndex === exerciseIndex && at.setIndex === setIndex ? cell : null
  }

  /** A tick fills in weights, too. */
  function noteTick(set: ExerciseSetPosition) {
    const cell = cellIn(set)
    if (cell) noteTypist(cell)
  }

  /** As ✓ does in the last cell, whichever has the focus, also if that stands in another set that is done. */
  function passTicked(set: ExerciseSetPosition) {
    const at = grid.getFocusedInput()?.position
    const isBehind = at && (cellIn(set) || shape().isDone?.(at))
    if (isBehind) next({ ...set, inputIndex: Number.POSITIVE_INFINITY }, false)
  }

  function previous(from: InputPosition, byArrow: boolean) {
    const cells = grid.cellsOf(from).filter((cell) => isTracked(cell) && (byArrow || isTyped(cell)))
    const inSet = cells.findLast(({ position }) => position.inputIndex < from.inputIndex)
    // Whoever erases goes on where the value ends.
    if (inSet) return byArrow ? grid.leadTo(inSet) : grid.focus(inSet, false)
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
   * To the next empty set of an exercise that has got more. Whoever adds several of them begins with the
   * one in which they are.
   */
  function focusAdded() {
    const cell = grid.getFocusedInput()
    if (!cell) return
    const here = cell.position
    const rows = shape().getExercises()
    const countKnown = (exerciseIndex: number) => known[exerciseIndex]?.sets.length ?? 0
    const isEmpty = (set: ExerciseSetPosition) => {
      const cells = grid.cellsOf(set).filter(isTracked)
      return cells.length > 0 && cells.every((each) => each.isEmpty())
    }
    const isNext = (set: ExerciseSetPosition) => {
      const { exerciseIndex, setIndex } = set
      if (setIndex >= countKnown(exerciseIndex)) return true
      const hasMore = rows[exerciseIndex]?.sets.length !== countKnown(exerciseIndex)
      const isBehind = exerciseIndex === here.exerciseIndex && setIndex < here.setIndex
      return hasMore && !isBehind && isEmpty(set)
    }
    const next = isNext(here) ? here : [...inWorkOrder(rows)].find(isNext)
    if (!next) return
    skipped = undefined
    if (!cell.isEmpty()) noteTypist(cell)
    const isWanted = isTypedNext(here, next)
    withSet(next, (cells) => leadTo(cells.filter(isTracked), isWanted))
  }

  return {
    ...{ withSet, focus, focusTracked, noteSets, focusAdded },
    ...{ cellIn, noteTypist, nextInSet, next, previous, vertical, noteTick, passTicked },
  }
}
