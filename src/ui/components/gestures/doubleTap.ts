/** So soon after a tap the next one is the second half of a double tap. */
export const INTERVAL_MS = 400
const REACH = 24

interface Place {
  x: number
  y: number
}

/** The screen that the user has in front, and since when. */
export interface FrontScreen {
  key?: string
  since: number
}

/** Whether the next tap is so near to the first one, and so soon, that both are one double tap. */
export const isDoubleTap = (first: Place, next: Place, passed: number) =>
  passed < INTERVAL_MS && Math.hypot(next.x - first.x, next.y - first.y) < REACH
