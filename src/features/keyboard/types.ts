import type { ExerciseSetPosition } from '#/workout/rows/workOrder'

/** The cells of a set are numbered from 0; a column has the same number in every set. */
export interface InputPosition extends ExerciseSetPosition {
  inputIndex: number
}

export interface TrackedPosition extends ExerciseSetPosition {
  /** Among the tracked cells of the set, so it is the same whether the rest column shows or not. */
  place: number
}

export type KeyboardType =
  'number-pad' | 'numeric' | 'number-pad-rpe' | 'rpe' | 'band' | 'timer' | 'number-timer' | 'tempo'

export type EffortScale = 'rpe' | 'rir'

/** What the focused cell asks of the keyboard. */
export interface WorkoutKeyboardParams {
  keyboardType: KeyboardType
  /** The scale in which the effort is chosen. Its value is an RPE on both. */
  type?: EffortScale
  rpe?: number | null
  /** The weights of the chosen bands, in kilograms. */
  bands?: readonly number[] | null
  /** "seconds" turns the timer into the wheel of rest times. */
  mode?: 'seconds'
  /** Minus and plus stand in place of the timer's controls. */
  disableTimerAndStopwatch?: boolean
  showIncrementButtons?: boolean
  /** Where timer and wheels start, in milliseconds. */
  duration?: number
}

export type Digit = `${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`

export type PlainKey =
  | Digit
  | '.'
  | 'X'
  | 'Backspace'
  | 'Delete'
  | 'up'
  | 'down'
  | 'left'
  | 'right'
  | 'copy-up'
  | 'hide'
  | 'submit'
  | 'increment'
  | 'decrement'

export type KeyPress =
  | { key: PlainKey }
  | { key: 'time'; millis: number }
  | { key: 'RPE'; rpe: number | null }
  | { key: 'resistance-band'; bands: number[] }

export type PressKey = (press: KeyPress) => void

export const isDigit = (key: string): key is Digit => /^\d$/.test(key)

export const isDuration = (keyboardType: KeyboardType) =>
  keyboardType === 'timer' || keyboardType === 'number-timer'
