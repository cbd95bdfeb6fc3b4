/*
 * Checks which tab ends up selected after the number of items has changed from four.
 */
import { expect, it } from 'vitest'
import { selectedTab } from './selectedTab'

it.each([
  { name: 'goes to an added tab', selected: 0, count: 5, hasAddTab: true, result: 4 },
  { name: 'stays without an add tab', selected: 0, count: 5, hasAddTab: false, result: 0 },
  { name: 'stays when several arrive', selected: 1, count: 6, hasAddTab: true, result: 1 },
  { name: 'stays when a later tab goes', selected: 2, count: 3, hasAddTab: false, result: 2 },
  { name: 'leaves a removed last tab', selected: 3, count: 3, hasAddTab: true, result: 2 },
  { name: 'comes back when several go', selected: 3, count: 1, hasAddTab: false, result: 0 },
  { name: 'waits at the start without data', selected: 3, count: 0, hasAddTab: true, result: 0 },
])('the selection $name', ({ result, ...change }) => {
  // With four items before, a count of 5 is exactly one more and selects index 4 if there is an
  // add tab; 6 is two more, so index 1 stays.
  expect(selectedTab({ ...change, before: 4 })).toBe(result)
})
