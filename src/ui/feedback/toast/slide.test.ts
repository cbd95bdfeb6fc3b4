/*
 * Checks how `draggedTo` turns a finger's movement and height into the toast's position, limits
 * included.
 */
import { expect, it } from 'vitest'
import { draggedTo } from './slide'

// The first row gives 1 - 30 / 20 / 3 = 0.5; the third would reach 4 and is cut to 2.
it.each([
  { name: 'lifts the toast with the finger', dy: -30, y: 20, slide: 0.5 },
  { name: 'gives way a little downwards', dy: 60, y: 100, slide: 1.2 },
  { name: 'never leaves by the bottom', dy: 900, y: 100, slide: 2 },
  { name: 'stays drawable at the very edge', dy: 0, y: 0, slide: 1 },
  { name: 'is out once the finger is', dy: -40, y: 0, slide: 0 },
])('$name', ({ dy, y, slide }) => {
  expect(draggedTo(dy, y)).toBeCloseTo(slide)
})
