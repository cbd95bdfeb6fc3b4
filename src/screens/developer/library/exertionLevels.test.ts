/*
 * Checks levelAt near both ends, where 100 percent stays level 9.
 */
import { expect, test } from 'vitest'
import { levelAt } from './exertionLevels'

test.each([
  [9, 0],
  [85, 8],
  [100, 9],
])('%i percent of the track is level %i', (percent, level) => expect(levelAt(percent)).toBe(level))
