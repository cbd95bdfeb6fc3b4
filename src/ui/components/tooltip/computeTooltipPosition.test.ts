/*
 * Checks the side, the place and the pointer of the bubble for anchors in the middle, at both
 * edges and beyond the screen.
 */
import { expect, it } from 'vitest'
import { computeTooltipPosition } from './computeTooltipPosition'

it.each([
  { name: 'below an anchor at the top', at: [180, 100], bubble: [100, 150], pointer: 91 },
  { name: 'above one at the bottom', at: [180, 700], bubble: [100, 630], pointer: 91 },
  { name: 'within the first edge', at: [0, 100], bubble: [10, 150], pointer: 8 },
  { name: 'within the last edge', at: [340, 100], bubble: [190, 150], pointer: 161 },
  { name: 'in sight of one scrolled off', at: [180, 900], bubble: [100, 730], pointer: 91 },
])('the bubble lies $name', ({ at: [start = 0, top = 0], bubble, pointer }) => {
  // For the anchor at 0 the centre is 20: the bubble would start at -80 and is held at 10, the
  // pointer would be at 1 and is held at 8.
  const place = computeTooltipPosition(
    { start, top, width: 40, height: 40 },
    { width: 200, height: 60 },
    { width: 400, height: 800 },
  )
  expect([place.bubble.start, place.bubble.top]).toEqual(bubble)
  expect(place.pointerStart).toBe(pointer)
  expect(place.isAbove).toBe(place.bubble.top < top)
})
