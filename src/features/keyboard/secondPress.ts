/** So soon after a press, and so near to it, the next one is the second half of a double one. */
const INTERVAL = 400
const REACH = 24

/** What phones tell of a press. Browsers tell nothing, and have a guard of their own. */
export interface FingerPress {
  nativeEvent: { pageX: number; pageY: number }
}

let onCell = { x: 0, y: 0, time: -INTERVAL }

/** A press on a cell may bring up the keyboard, and with it a key under the finger. */
export function noteCellPress(press?: FingerPress) {
  if (!press) return
  const { pageX, pageY } = press.nativeEvent
  onCell = { x: pageX, y: pageY, time: performance.now() }
}

/** It was meant for the cell. Elsewhere a quick thumb already types. */
export function isSecondHalf(press?: FingerPress) {
  if (!press || performance.now() - onCell.time > INTERVAL) return false
  const { pageX, pageY } = press.nativeEvent
  return Math.hypot(pageX - onCell.x, pageY - onCell.y) < REACH
}
