/*
 * Checks `placeMenu` with plain numbers, without rendering anything. The table goes through the
 * choices of side and the clamping, all with a menu of 200 by 300, and the last test covers a menu
 * lower than the tallest one.
 */
import { expect, it } from 'vitest'
import { placeMenu } from './placeMenu'

/**
 * It ends at 382 across and at 836 down; a menu that would pass either is moved.
 */
const room = { start: 8, top: 8, width: 374, height: 828 }
const row = { start: 16, width: 358, height: 60 }
const button = { start: 334, width: 40, height: 40 }
const click = { width: 0, height: 0 }

it.each([
  { name: 'below a row', anchor: { ...row, top: 100 }, at: { start: 16, top: 166 } },
  { name: 'above a row at the bottom', anchor: { ...row, top: 700 }, at: { start: 16, top: 394 } },
  {
    name: 'in line with the end of a button in the corner',
    anchor: { ...button, top: 50 },
    at: { start: 174, top: 96 },
  },
  {
    name: 'where the mouse is',
    anchor: { ...click, start: 50, top: 50 },
    at: { start: 50, top: 50 },
  },
  {
    name: 'before the mouse in the last corner',
    anchor: { ...click, start: 380, top: 830 },
    at: { start: 180, top: 530 },
  },
  {
    name: 'over a card that leaves no room around it',
    anchor: { start: 16, width: 358, top: 100, height: 700 },
    at: { start: 16, top: 536 },
  },
])('puts the menu $name', ({ anchor, at }) => {
  const menu = { width: 200, height: 300 }
  expect(placeMenu({ anchor, menu, tallest: 300, room })).toEqual(at)
})

it('keeps a small submenu on the side of the menu that it replaces', () => {
  // Below would begin at 666: the menu's own 100 would fit there, the tallest 300 would not. So it
  // goes above, to 600 - 6 - 100 = 494.
  const anchor = { ...row, top: 600 }
  const menu = { width: 200, height: 100 }
  expect(placeMenu({ anchor, menu, tallest: 300, room }).top).toBeLessThan(anchor.top)
})
