/*
 * Pins the texts of goals and rests and the estimated time as tables of inputs with their exact
 * results.
 */
import { beforeAll, expect, it } from 'vitest'
import { i18nInit } from '#/localization/i18n'
import { getEstimatedTime, printReps, printRest } from './goalTexts'

beforeAll(i18nInit)

// A lower bound of null drops out of the text while a 0 stays in it, as the two rows up to 12
// show. Without an upper bound a 0 counts as no bound either, which leaves the bare "AMRAP".
it.each([
  { min: 8, max: 10, unit: 'REPS', text: '8 - 10 reps' },
  { min: 5, max: 5, unit: 'REPS', text: '5 reps' },
  { min: null, max: 12, unit: 'REPS', text: '12 reps' },
  { min: 0, max: 12, unit: 'REPS', text: '0 - 12 reps' },
  { min: 5, max: null, unit: 'REPS', text: '5 - AMRAP' },
  { min: 0, max: undefined, unit: 'REPS', text: 'AMRAP' },
  { min: 60_000, max: 90_000, unit: 'TIME', text: '01:00 - 01:30' },
  { min: 60_000, max: null, unit: 'TIME', text: '01:00 - AMRAP' },
] as const)('reads a goal of $min to $max as $text', ({ min, max, unit, text }) => {
  expect(printReps(min, max, { units: [unit] })).toBe(text)
})

it.each([
  { min: 60_000, max: 90_000, text: '1:00 - 1:30' },
  { min: 90_000, max: 90_000, text: '1:30' },
  { min: null, max: 120_000, text: '2:00' },
  { min: 0, max: 90_000, text: '0:00 - 1:30' },
  { min: 0, max: 0, text: undefined },
])('reads a rest of $min to $max as $text', ({ min, max, text }) => {
  expect(printRest({ minRestTimeMs: min, maxRestTimeMs: max })).toBe(text)
})

// Both sets count 90 000 ms of work, and the first rests for 60 000. The first row thus expects 60
// 000 + 30 000 + 180 000 = 270 000. A timer of 0 falls through to the next rest.
it.each([
  { name: 'the timer first', set: { timer: 30_000, minRestTimeMs: 60_000 }, time: 270_000 },
  { name: 'then the shortest rest', set: { timer: 0, minRestTimeMs: 60_000 }, time: 300_000 },
  { name: 'no rest at all', set: { maxRestTimeMs: 0 }, time: 240_000 },
  { name: 'nothing when one rest is unknown', set: { timer: 0 }, time: undefined },
])('estimates with $name', ({ set, time }) => {
  expect(getEstimatedTime([{ sets: [{ timer: 60_000 }] }, { sets: [set] }])).toBe(time)
})
