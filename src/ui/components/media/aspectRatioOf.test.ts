/*
 * Checks that the ratio is width divided by height, and undefined as soon as one side is 0.
 */
import { expect, it } from 'vitest'
import { aspectRatioOf } from './aspectRatioOf'

it.each([
  { width: 1000, height: 500, ratio: 2 },
  { width: 0, height: 500, ratio: undefined },
  { width: 500, height: 0, ratio: undefined },
  { width: 0, height: 0, ratio: undefined },
])('a picture of $width by $height has the ratio $ratio', ({ ratio, ...size }) => {
  expect(aspectRatioOf(size)).toBe(ratio)
})
