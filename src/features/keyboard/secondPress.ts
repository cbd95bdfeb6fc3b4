/** So soon after a press, and so near to it, the next one is the second half of a double one. */
const INTERVAL = 400
const REACH = 24

interface Place {
  pageX: number
  pageY: number
}

/** Without a finger there is no place. */
export interface FingerPress {
  nativeEvent: Place
}

let onCell = { x: 0, y: 0, time: -INTERVAL }

/** A press on a cell may bring up the keyboard, and with it a key under the finger. */
export function noteCellPress(place?: Place) {
  if (!place) return
  const { pageX, pageY } = place
  onCell = { x: pageX, y: pageY, time: performance.now() }
}

/** It was meant for the cell. Elsewhere a quick thumb already types. */
export function isSecondHalf(place?: Place) {
  if (!place || performance.now() - onCell.time > INTERVAL) return false
  const { pageX, pageY } = place
  return Math.hypot(pageX - onCell.x, pageY - onCell.y) < REACH
}
