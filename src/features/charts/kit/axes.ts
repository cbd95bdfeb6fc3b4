import { scaleLinear, scaleTime } from 'd3-scale'
import { clamp } from '#/utils/clamp'
import { distinctByKey, getMinMaxRange } from '#/utils/lists'
import type { Range } from './types'

export const LABEL_SIZE = 10
const LABEL_GAP = 8
const VALUE_TICKS = 4
const DATE_TICKS = 6

export function extentOf(values: readonly number[]): Range | undefined {
  const { minValue, maxValue } = getMinMaxRange(values, (value) => value)
  return minValue === undefined || maxValue === undefined ? undefined : [minValue, maxValue]
}

/** A range that holds all values and begins and ends on a round one, with the ticks in it. */
export function valueAxis(values: readonly number[]): { range: Range; ticks: number[] } {
  let [low, high] = extentOf(values) ?? [0, 0]
  if (low === high) {
    const room = Math.max(1, Math.abs(low) / 10)
    low = low < 0 ? low - room : Math.max(0, low - room)
    high += room
  }
  // Counts get no ticks between two whole numbers.
  const count = values.every(Number.isInteger) ? Math.min(VALUE_TICKS, high - low) : VALUE_TICKS
  const scale = scaleLinear().domain([low, high]).nice(count)
  const [from = low, to = high] = scale.domain()
  return { range: [from, to], ticks: scale.ticks(count) }
}

/** Beginnings of days, weeks, months or years, as suits the range. */
export function roundDates(range: Range): number[] {
  if (range[0] === range[1]) return [range[0]]
  return scaleTime().domain(range).ticks(DATE_TICKS).map(Number)
}

/** Text cannot be measured before it is drawn, so this errs on the wide side. */
export function labelWidth(text: string, fontSize = LABEL_SIZE): number {
  const wide = text.match(/[\u2e80-\uffef]/g)?.length ?? 0
  return Math.ceil((text.length * 0.62 + wide * 0.45) * fontSize)
}

interface Label {
  text: string
  /** Where its middle belongs. */
  at: number
}

/** Moves labels in from the edges, and keeps every second, third… one until none touch. */
export function placeLabels(labels: readonly Label[], room: number) {
  const boxes = distinctByKey(labels, ({ text }) => text).map(({ text, at }) => {
    const width = labelWidth(text)
    return { text, width, left: clamp(at - width / 2, 0, room - width) }
  })
  for (let stride = 1; ; stride++) {
    // Counted from the end: the newest date is the one to keep.
    const kept = boxes.filter((_, index) => (boxes.length - 1 - index) % stride === 0)
    const isApart = kept.every(
      ({ left, width }, index) => left + width + LABEL_GAP <= (kept[index + 1]?.left ?? Infinity),
    )
    if (isApart) return kept
  }
}
