/*
 * Checks which colour a level takes from its scale, including levels that are missing, zero or
 * above 100.
 */
import { expect, it } from 'vitest'
import { levelColor } from './levelColor'

const fading = ['#000', 'rgba(200,100,0,0.6)']

// Level 75 of three colours stands at 0.75 * 2 = 1.5, halfway from black to a blue of 200, hence
// 100.
it.each([
  { level: undefined, muscleColors: fading, color: 'gray' },
  { level: 0, muscleColors: ['red'], color: 'gray' },
  { level: 5, muscleColors: ['red'], color: 'red' },
  { level: 50, muscleColors: fading, color: 'rgba(100,50,0,0.8)' },
  { level: 100, muscleColors: fading, color: 'rgba(200,100,0,0.6)' },
  { level: 250, muscleColors: fading, color: 'rgba(200,100,0,0.6)' },
  { level: 75, muscleColors: ['red', '#000', '#0000C8'], color: 'rgba(0,0,100,1)' },
])('colours level $level of $muscleColors', ({ level, muscleColors, color }) => {
  expect(levelColor(level, { muscleColors, inactiveMuscleColor: 'gray' })).toBe(color)
})
