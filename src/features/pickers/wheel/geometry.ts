export type WheelItem = number | string

/** Each time this many points per second carry a fling one row further. */
const SPEED_PER_ROW = 400

export function withinRows(row: number, count: number) {
  'worklet'
  return Math.max(Math.min(row, count - 1), 0)
}

/** Where a wheel comes to rest. `velocity` counts downwards, which leads to earlier rows. */
export function restingRow(row: number, velocity: number, count: number) {
  'worklet'
  const flung = Math.round(Math.abs(velocity) / SPEED_PER_ROW)
  return withinRows(velocity > 0 ? row - flung : row + flung, count)
}

/** The row of a value. A number that has none gets the nearest, anything else the first. */
export function nearestRow(items: readonly WheelItem[], value: WheelItem | undefined) {
  if (typeof value !== 'number') return Math.max(items.indexOf(value ?? ''), 0)
  const distances = items.map((item) => Math.abs(Number(item) - value))
  return Math.max(distances.indexOf(Math.min(...distances)), 0)
}
