import { clamp } from '#/utils/clamp'

export interface Size {
  width: number
  height: number
}

/** `start` counts from the edge at which the lines of the language begin. */
export interface Area extends Size {
  start: number
  top: number
}

export const POINTER = { width: 18, height: 12 }
export const SCREEN_MARGIN = 10
/** The pointer reaches two points into the anchor. */
const GAP = POINTER.height - 2
/** Keeps the pointer off the bubble's round corners. */
const CORNER = 8

/** Puts the bubble on the side of the anchor that has more room, and its pointer between the two. */
export function computeTooltipPosition(anchor: Area, bubble: Size, screen: Size) {
  const center = anchor.start + anchor.width / 2
  const bottom = anchor.top + anchor.height
  const isAbove = anchor.top > screen.height - bottom
  const start = clamp(
    center - bubble.width / 2,
    SCREEN_MARGIN,
    screen.width - SCREEN_MARGIN - bubble.width,
  )
  const top = clamp(
    isAbove ? anchor.top - GAP - bubble.height : bottom + GAP,
    SCREEN_MARGIN,
    screen.height - SCREEN_MARGIN - bubble.height,
  )
  // Counted from the bubble's own edge.
  const pointerStart = clamp(
    center - start - POINTER.width / 2,
    CORNER,
    bubble.width - CORNER - POINTER.width,
  )
  return { isAbove, bubble: { start, top }, pointerStart }
}
