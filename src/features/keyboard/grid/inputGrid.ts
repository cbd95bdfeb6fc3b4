import type { View } from 'react-native'
import { shallow } from 'zustand/shallow'
import { createStore } from 'zustand/vanilla'
import { Emitter } from '#/utils/emitter'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import type { InputPosition, KeyPress, WorkoutKeyboardParams } from '../types'

/** What a mounted cell leaves in the grid. */
export interface WorkoutInputHandle {
  position: InputPosition
  /** Whether the moves forwards and backwards stop here. */
  isTracked(): boolean
  /** Whether the moves up and down pass it by. */
  isDisabled(): boolean
  isEmpty(): boolean
  /** Whether no value stands there, in grey either. */
  isBlank(): boolean
  /** Whether nobody types a value there. */
  isUnused(): boolean
  view(): React.ComponentRef<typeof View> | null
  /** Takes the focus, and answers with the keyboard that it needs. */
  enter(): WorkoutKeyboardParams
  /** `next` is the cell that the focus goes to, if it stays in the list. */
  leave(next?: WorkoutInputHandle): void
  press(press: KeyPress): void
}

interface Focus {
  /** The keyboard is open as long as there is one. */
  focused: WorkoutInputHandle | null
  /** Whether the next digit takes the place of the value. */
  replaces: boolean
  /** Outlives the focus, so that the keys stay as they are while they slide out. */
  params: WorkoutKeyboardParams
}

export type InputGrid = ReturnType<typeof createInputGrid>

const setKey = (set: ExerciseSetPosition) => `${set.exerciseIndex}:${set.setIndex}`

/**
 * The mounted cells of one list, and which of them has the focus. The focus changes hands at once
 * and not with the next drawing, so that the fastest key still finds the right cell.
 */
export function createInputGrid() {
  const sets = new Map<string, WorkoutInputHandle[]>()
  const store = createStore<Focus>(() => ({
    focused: null,
    replaces: false,
    params: { keyboardType: 'number-pad' },
  }))
  const events = new Emitter<Record<'open' | 'pressedAgain' | 'tab', WorkoutInputHandle>>()

  /** In the order of their columns; none for a set that is not drawn. */
  const cellsOf = (set: ExerciseSetPosition) => sets.get(setKey(set)) ?? []
  const getFocusedInput = () => store.getState().focused

  /** `replaces`: the next digit takes the place of the value. */
  function leadTo(cell: WorkoutInputHandle, replaces = true) {
    if (getFocusedInput() !== cell) {
      getFocusedInput()?.leave(cell)
      store.setState({ focused: cell, replaces, params: cell.enter() })
    }
    events.emit('open', cell)
  }

  return {
    store,
    events,
    cellsOf,
    getFocusedInput,

    register(cell: WorkoutInputHandle) {
      const key = setKey(cell.position)
      const cells = [...cellsOf(cell.position), cell]
      cells.sort((a, b) => a.position.inputIndex - b.position.inputIndex)
      sets.set(key, cells)
      return () => {
        const others = cellsOf(cell.position).filter((other) => other !== cell)
        if (others.length > 0) sets.set(key, others)
        else sets.delete(key)
        // It doesn't `leave`: its owner would complete whichever set has moved into its place.
        if (getFocusedInput() === cell) store.setState({ focused: null })
      }
    },

    /** For a press on the cell, also on the one that has the focus. */
    focus(cell: WorkoutInputHandle) {
      if (getFocusedInput() === cell) {
        store.setState({ replaces: true })
        events.emit('pressedAgain', cell)
      }
      leadTo(cell)
    },
    /** For every other way to it. */
    leadTo,

    blur() {
      const cell = getFocusedInput()
      if (!cell) return
      store.setState({ focused: null })
      cell.leave()
    },

    update(cell: WorkoutInputHandle, params: WorkoutKeyboardParams) {
      const now = store.getState()
      if (now.focused === cell && !shallow(now.params, params)) store.setState({ params })
    },
  }
}
