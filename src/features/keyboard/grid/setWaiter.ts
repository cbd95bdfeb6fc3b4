import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import type { InputGrid, WorkoutInputHandle } from './inputGrid'

const LOOK_EVERY = 30
const MAX_LOOKS = 50

export type SetWaiter = ReturnType<typeof createSetWaiter>

/**
 * A long list draws only the sets near the screen. This has it draw another one and waits for its
 * cells. What is typed meanwhile is meant for them, and waits too.
 */
export function createSetWaiter(grid: InputGrid, drawSet: (set: ExerciseSetPosition) => void) {
  let timeout: ReturnType<typeof setTimeout> | undefined
  let queued: (() => void)[] = []

  function cancel() {
    clearTimeout(timeout)
    timeout = undefined
    queued = []
  }

  const isWaiting = () => timeout !== undefined

  function afterwards(act: () => void) {
    if (!isWaiting()) act()
    else queued.push(act)
  }

  /** `act` gets no cells when the set never comes. */
  function waitFor(
    set: ExerciseSetPosition,
    act: (cells: WorkoutInputHandle[]) => void,
    looks = 0,
  ) {
    const cells = grid.cellsOf(set)
    if (cells.length === 0 && looks < MAX_LOOKS) {
      drawSet(set)
      clearTimeout(timeout)
      timeout = setTimeout(() => waitFor(set, act, looks + 1), LOOK_EVERY)
      return
    }
    const waiting = queued
    cancel()
    act(cells)
    for (const next of waiting) afterwards(next)
  }

  return { waitFor, isWaiting, afterwards, cancel }
}
