/** Where the toast is: 0 above the window, 1 at rest, up to 2 when it is pulled down. */
export const HIDDEN = 0
export const RESTING = 1
const PULLED = 2

/**
 * Follows a finger that has moved `dy` and is now `y` below the top of the window: upwards it lifts
 * the toast out, downwards the toast gives way a little.
 */
export function draggedTo(dy: number, y: number) {
  'worklet'
  // At the very edge `y` is 0 and would leave no number to draw with.
  const slide = RESTING + dy / Math.max(Math.abs(y), 1) / 3
  return Math.min(Math.max(slide, HIDDEN), PULLED)
}
