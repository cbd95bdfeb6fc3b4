/*
 * Runs a table of swipes through `sideAfter` and `firesLeftAction` and compares both answers at
 * once, so each case settles which side rests open and whether the left action runs.
 */
import { expect, it } from 'vitest'
import { firesLeftAction, type Swipe, sideAfter } from './swipeRules'

it.each<Partial<Swipe> & { name: string; side?: string; fires?: boolean }>([
  { name: 'a short pull springs back', travel: -25 },
  { name: 'a short fling opens', travel: -20, velocity: -600, side: 'right' },
  { name: '30 points to the right fire nothing', travel: 30 },
  { name: '33 points to the right fire', travel: 33, fires: true },
  { name: 'an open row stays open after a nudge', from: 'right', travel: 20, side: 'right' },
  { name: 'closing the right panel fires nothing', from: 'right', travel: 96 },
  { name: 'going on past the closed panel fires', from: 'right', travel: 100, fires: true },
  { name: 'an open left panel never fires', from: 'left', travel: 200, side: 'left' },
])('$name', ({ from, travel = 0, velocity = 0, side, fires = false }) => {
  // The fling case reaches (-20 - 600 * 0.05) / 1.1, about -45, which is past -30, so the right
  // side opens.
  const swipe = { from, travel, velocity }
  expect({ side: sideAfter(swipe), fires: firesLeftAction(swipe) }).toEqual({ side, fires })
})
