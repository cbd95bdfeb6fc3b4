import type { Muscle } from '#/api'

/**
 * Path data of one half of a body, in absolute M, C and Z commands. Its x counts outwards from the
 * midline, so that front and back can share a shape although their boxes differ.
 */
export type HalfPath = string

export interface Body {
  /** Open, from the crown to the crotch. */
  outline: HalfPath
  /** Has no twin, and hangs on the left. */
  hair?: HalfPath
}

export interface Drawing extends Body {
  viewBox: readonly [x: number, y: number, width: number, height: number]
  /** The x of the midline in the view box. */
  axis: number
  /** Fine strokes where no muscle gives the form: jaw, knees, hands and feet. */
  lines: HalfPath
  /** Drawn like a muscle, but never coloured. */
  inactive: HalfPath
  muscles: Partial<Record<Muscle, HalfPath>>
  /** Slivers of muscles that are pressed on the back figure. */
  notPressable?: readonly Muscle[]
}
