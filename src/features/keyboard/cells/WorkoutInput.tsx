/*
 * Fits the shared cell to numbers, durations, efforts and bands. `useCell` owns the draft and the
 * focus; the functions here tell it which keyboard to show, how a press changes the draft and what
 * the box reads.
 */
import { readNumber } from '#/workout/arithmetic/numbers'
import { millisToMMSS } from '#/workout/arithmetic/timeMask'
import { isDuration, type WorkoutKeyboardParams } from '../types'
import { type Draft, editValue, type ValueRules } from './editing'
import { InputBaseComponent, minWidthInputTypes } from './InputBaseComponent'
import { type CellProps, useCell } from './useCell'

export interface WorkoutInputProps
  extends CellProps,
    ValueRules,
    Omit<WorkoutKeyboardParams, 'showIncrementButtons' | 'duration'> {
  placeholder?: string | null
  minWidth?: number
}

/**
 * One value of a set, entered on the workout keyboard. Values travel as text; a duration is its
 * milliseconds.
 */
export function WorkoutInput(props: WorkoutInputProps) {
  const { keyboardType, minWidth = minWidthInputTypes[keyboardType] } = props
  const box = useCell(props, {
    params: (draft) => keyboardFor(props, draft),
    edit: (draft, press) => editValue(draft, press, props),
    show: (draft, isTyping) => display(props, draft, isTyping),
  })
  return (
    <InputBaseComponent {...box} minWidth={minWidth} disableCursor={keyboardType === 'timer'} />
  )
}

function keyboardFor(props: WorkoutInputProps, { text }: Draft): WorkoutKeyboardParams {
  const { keyboardType, type, rpe, bands, mode, disableTimerAndStopwatch } = props
  // An empty duration counts as its `initialValue`, and as 0 if that gives no number either. Cells
  // of other types pass no duration at all.
  return {
    keyboardType,
    type,
    rpe,
    bands,
    mode,
    disableTimerAndStopwatch,
    showIncrementButtons: props.incrementBy !== undefined,
    duration: isDuration(keyboardType) ? readNumber(text ?? props.initialValue) || 0 : undefined,
  }
}

function display(props: WorkoutInputProps, { text, mask }: Draft, isTyping: boolean) {
  const { keyboardType, placeholder, initialValue, format } = props
  if (isDuration(keyboardType)) {
    // The mask comes first, so that 75 seconds typed as such don't turn into 1:15 before the next
    // digit.
    return mask ?? millisToMMSS(text || placeholder || initialValue, format)
  }
  if (text === null) return placeholder ?? ''
  // Without the focus, a point with nothing behind it is dropped: "62." reads "62".
  return isTyping ? text : text.replace(/\.$/, '')
}
