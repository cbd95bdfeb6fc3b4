import { isDoubleTap } from '#/ui/components/gestures/doubleTap'

interface Place {
  pageX: number
  pageY: number
}

/** Without a finger there is no place. */
export interface FingerPress {
  nativeEvent: Place
}

let onCell = { x: 0, y: 0, time: -Infinity }

/** A press on a cell may bring up the keyboard, and with it a key under the finger. */
export function noteCellPress(place?: Place) {
  if (!place) return
  const { pageX, pageY } = place
  onCell = { x: pageX, y: pageY, time: performance.now() }
}

/** Whether a finger has chosen a cell since. */
export const isCellPressedSince = (time: number) => onCell.time > time

/** The second half of a double tap on a cell, which must not press the key that has come up there. */
export function isSecondHalf(place?: Place) {
  if (!place) return false
  const { pageX: x, pageY: y } = place
  return isDoubleTap(onCell, { x, y }, performance.now() - onCell.time)
}
