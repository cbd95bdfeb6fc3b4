import { isDoubleTap } from '#/ui/components/gestures/doubleTap'

interface Place {
  pageX: number
  pageY: number
}

/** Neither browsers nor screen readers tell the place. */
export interface FingerPress {
  nativeEvent: Place
}

const FAR = { pageX: Number.POSITIVE_INFINITY, pageY: Number.POSITIVE_INFINITY }

let onCell = { x: 0, y: 0, time: -Infinity }

/** A press on a cell may bring up the keyboard, and with it a key under the finger. */
export function noteCellPress({ pageX, pageY }: Place = FAR) {
  onCell = { x: pageX, y: pageY, time: performance.now() }
}

/** Whether a cell has been chosen since by a press on it. */
export const isCellPressedSince = (time: number) => onCell.time > time

/** The second half of a double tap on a cell, which must not press the key that has come up there. */
export function isSecondHalf(place?: Place) {
  if (!place) return false
  const { pageX: x, pageY: y } = place
  return isDoubleTap(onCell, { x, y }, performance.now() - onCell.time)
}
