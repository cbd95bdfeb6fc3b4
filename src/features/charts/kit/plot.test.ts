/*
 * Checks the geometry of a plot without drawing it: round value ticks, labels that stay inside and
 * apart, separate scales, step curves and the dates of a period. Most cases build lines of daily
 * points from START and lay them out in a box 120 high.
 */
import dayjs from 'dayjs'
import { expect, it } from 'vitest'
import { DATE_IN_MILIS } from '#/utils/dates'
import { range } from '#/utils/lists'
import { periodAxis } from '../periods'
import { valueAxis } from './axes'
import { layOutPlot } from './plot'
import type { Line } from './types'

const { ONE_DAY } = DATE_IN_MILIS
/**
 * Noon, local time: where the clocks change by an hour, steps of 24 hours still land on the
 * intended day.
 */
const START = new Date(2016, 0, 4, 12).getTime()

/**
 * The overrides come last, so a test can replace even the data, as the step test does.
 */
const daily = (values: number[], line?: Partial<Line>): Line => ({
  color: 'red',
  data: values.map((y, day) => ({ x: START + day * ONE_DAY, y })),
  ...line,
})

const plotOf = (lines: Line[], width = 300) =>
  layOutPlot({
    lines,
    width,
    height: 120,
    formatDate: (time) => dayjs(time).format('DD.MM.YY'),
    formatValue: String,
  })

// A lone value gets room on both sides, a tenth of it but at least 1: 100 spans 90 to 110. Zeros
// span 0 to 1, as the lower end isn't pushed below 0, and whole numbers get no ticks between them.
it.each([
  { name: 'odd ends', values: [63.5, 117], ticks: [60, 80, 100, 120] },
  { name: 'small counts', values: [0, 1], ticks: [0, 1] },
  { name: 'one value', values: [100], ticks: [90, 95, 100, 105, 110] },
  { name: 'only zeros', values: [0, 0], ticks: [0, 1] },
])('has round ticks around $name', ({ values, ticks }) => {
  expect(valueAxis(values).ticks).toEqual(ticks)
})

it.each([0, 1, 2, 9, 45, 400, 3650])('keeps %i days and their labels inside and apart', (days) => {
  for (const width of [140, 300, 720]) {
    // Values grow with the days, up to six digits, so the gutter has to widen for the value labels
    // as well.
    const { dates, lines, gutter } = plotOf([daily(range(days).map((day) => day * 37))], width)
    expect(dates.length > 0).toBe(days > 0)
    // Listed from left to right, the edges are already sorted just when no label overlaps the next
    // or leaves the plot.
    const edges = [0, ...dates.flatMap(({ left, width }) => [left, left + width]), width]
    expect(edges).toEqual(edges.toSorted((a, b) => a - b))
    // Strict bounds: a point on the very edge would have part of its dot cut off.
    const isInside = ({ x = 0, y = 0 }) => x > gutter && x < width && y > 0 && y < 120
    expect(lines[0]!.points.every(isInside)).toBe(true)
  }
})

it('gives a line with a scale of its own the whole height, and no say in the axis', () => {
  const { lines, grid } = plotOf([daily([0, 4000]), daily([10, 14], { ownScale: true })])
  // Both lines run from the bottom to the top of their own range, so 10 to 14 lands on the same
  // points as 0 to 4000. The top label comes from the first line alone.
  expect(lines[1]!.points).toEqual(lines[0]!.points)
  expect(grid.at(-1)?.text).toBe('4000')
})

it('holds a step until the next newer point, in whatever order the points come', () => {
  const { data } = daily([0, 4])
  const [line] = plotOf([daily([], { data: data.toReversed(), curve: 'curveStepAfter' })]).lines
  // The path stays at the older value's height, 110, up to the newer point's x of 290, and rises
  // to 10 there. Points taken in the order given would run from right to left.
  expect(line!.path).toBe('M23,110L290,110L290,10')
})

it.each([
  { days: 30, labelled: [0, 6, 12, 18, 24, 30], dateFormat: 'D MMM' },
  { days: 7, labelled: [0, 2, 4, 7], dateFormat: 'D MMM' },
  { days: 0, labelled: [0], dateFormat: 'D MMM' },
  { days: 400, labelled: [0, 80, 160, 240, 320, 400], dateFormat: 'MMM YYYY' },
])('dates a period of $days days', ({ days, labelled, dateFormat }) => {
  const axis = periodAxis([START, START + days * ONE_DAY])
  // Ticks are read back as whole days from START; rounding absorbs an hour gained or lost to a
  // clock change.
  expect(axis.dateTicks.map((time) => Math.round((time - START) / ONE_DAY))).toEqual(labelled)
  expect(axis.dateFormat).toBe(dateFormat)
})
