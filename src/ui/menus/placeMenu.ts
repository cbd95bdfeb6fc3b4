import { clamp } from '#/utils/clamp'

interface Size {
  width: number
  height: number
}

/** `start` counts from where lines begin: from the right on an Arabic screen. */
export interface Area extends Size {
  start: number
  top: number
}

interface Situation {
  /** What the menu belongs to; without a size, the place of a click. */
  anchor: Area
  menu: Size
  /** The height of the tallest of the submenus so far. It decides, so that none changes sides. */
  tallest: number
  /** Where menus may be. */
  room: Area
}

const GAP = 6

/** Below what the menu belongs to, else above it, and never outside of the room. */
export function placeMenu({ anchor, menu, tallest, room }: Situation) {
  const gap = anchor.height > 0 ? GAP : 0
  const below = anchor.top + anchor.height + gap
  const above = anchor.top - gap
  const fitsBelow = below + tallest <= room.top + room.height
  const fitsAbove = above - tallest >= room.top

  const fitsFromStart = anchor.start + menu.width <= room.start + room.width
  return {
    top: clamp(
      fitsBelow || !fitsAbove ? below : above - menu.height,
      room.top,
      room.top + room.height - menu.height,
    ),
    start: clamp(
      fitsFromStart ? anchor.start : anchor.start + anchor.width - menu.width,
      room.start,
      room.start + room.width - menu.width,
    ),
  }
}
