export interface ChartPoint {
  /** A time in milliseconds. */
  x: number
  y: number
}

/** Near the points, or through them without overshooting. */
export type SmoothCurve = 'curveBasis' | 'curveMonotoneX'

export type Range = readonly [from: number, to: number]

export interface Line {
  /** In any order. */
  data: readonly ChartPoint[]
  color: string
  /** Names the line for screen readers. */
  title?: string
  /** `curveStepAfter` holds each value until the next one. */
  curve?: SmoothCurve | 'curveLinear' | 'curveStepAfter'
  width?: number
  /** Marks every point. */
  dotColor?: string
  /** Fills the height by itself, whatever the axis says: for a line in another unit. */
  ownScale?: boolean
  formatLabel?: (value: number) => string
}
