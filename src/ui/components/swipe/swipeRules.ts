/** In a right-to-left layout the two change places. */
export type Side = 'left' | 'right'

export const PANEL_WIDTH = 64
/** The row moves a little less than the finger. */
export const FRICTION = 1.1
/** A swipe beyond this fires the left action of a row that doesn't stay open on that side. */
export const FIRING_DISTANCE = 32
const THRESHOLD = 30
/** A fling counts as the way it would go in so many seconds. */
const MOMENTUM = 0.05

export function restingOffset(side: Side | undefined) {
  'worklet'
  if (!side) return 0
  return side === 'left' ? PANEL_WIDTH : -PANEL_WIDTH
}

export interface Swipe {
  /** The side that was open. */
  from?: Side
  /** Of the finger, towards the right. */
  travel: number
  velocity: number
}

/** The side that is open once the finger has gone. */
export function sideAfter({ from, travel, velocity }: Swipe): Side | undefined {
  const reach = (travel + velocity * MOMENTUM) / FRICTION
  if (from === 'right') return reach < THRESHOLD ? from : undefined
  if (from === 'left') return reach > -THRESHOLD ? from : undefined
  if (Math.abs(reach) <= THRESHOLD) return undefined
  return reach > 0 ? 'left' : 'right'
}

export function firesLeftAction({ from, travel }: Swipe) {
  return from !== 'left' && travel + restingOffset(from) > FIRING_DISTANCE
}
