/*
 * Checks which plates loadTheBar picks for one side, when it reports a shortage, and where the
 * sleeve counts as full. Each case overrides only what it needs of a common setup of three pairs
 * and a bar of 20.
 */
import { expect, it } from 'vitest'
import { fitsOnSleeve, initialInventory, loadTheBar } from './loading'
import { kilogramPlates } from './plates'

/**
 * Counts cover both sides, so a 2 is one plate per side.
 */
const owning = (...items: [weight: number, count: number][]) =>
  items.map(([weight, count]) => ({ weight, count }))
const threePairs = owning([20, 2], [10, 2], [5, 2])

// For 60 with a pair of 15 and four of 10, each side may hold 20. The 15 goes on first and neither
// 10 fits after it, though two of them would be exact. Plates are left over, so this is no
// shortage.
it.each([
  { name: 'stays below the target', target: 85, side: [20, 10] },
  { name: 'uses all plates and misses none', target: 90, side: [20, 10, 5] },
  { name: 'misses plates', target: 200, side: [20, 10, 5], isShort: true },
  { name: 'fills the gap with a lighter plate', target: 70, side: [20, 5] },
  { name: 'loads nothing below the bar', target: 10, side: [] },
  { name: 'loads nothing for no number', target: Number.NaN, side: [] },
  { name: 'meets the target with an uneven bar', target: 60.3, barWeight: 20.3, side: [20] },
  { name: 'takes nothing off again', target: 60, inventory: owning([15, 2], [10, 4]), side: [15] },
  {
    name: 'counts whole pairs',
    target: 200,
    inventory: owning([20, 3]),
    side: [20],
    isShort: true,
  },
  { name: 'owns nothing', target: 21, inventory: [], side: [], isShort: true },
  { name: 'passes over an unknown plate', target: 200, inventory: owning([7, 2]), side: [] },
  { name: 'starts without 25 kg', target: 70, inventory: initialInventory('KG'), side: [20, 5] },
])('$name', ({ target, inventory = threePairs, barWeight = 20, side, isShort = false }) => {
  const { takenPlates, missingPlates } = loadTheBar(target, { units: 'KG', inventory, barWeight })
  expect(takenPlates.map(({ weight }) => weight)).toEqual(side)
  expect(missingPlates).toBe(isShort)
})

it('a sleeve that is filled to its very end holds too many', () => {
  const plate = (thickness: number) => ({ ...kilogramPlates[0]!, thickness })
  // The two sums are 89.5 and 90, which pins the strict comparison in fitsOnSleeve.
  expect(fitsOnSleeve([plate(45), plate(44.5)])).toBe(true)
  expect(fitsOnSleeve([plate(45), plate(45)])).toBe(false)
})
