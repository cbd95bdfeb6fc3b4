/*
 * Turns lines of data into coordinates and path strings that are ready to draw. The shared value
 * axis comes first, because its label texts decide the gutter, and the gutter decides where the
 * time scale may begin. Only then can points be placed, after which their path and dots are built
 * from the same placed points.
 */
import { scaleLinear } from 'd3-scale'
import { curveBasis, curveLinear, curveMonotoneX, curveStepAfter, line as lineOf } from 'd3-shape'
import { distinctByKey, orderBy } from '#/utils/lists'
import { extentOf, labelWidth, placeLabels, roundDates, valueAxis } from './axes'
import type { ChartPoint, Line, Range } from './types'

const CURVES = { curveBasis, curveLinear, curveMonotoneX, curveStepAfter }
/** Room for a dot, or half a label, at the edges. */
const INSET = 10

export interface PlotInput {
  lines: readonly Line[]
  width: number
  height: number
  timeRange?: Range
  dateTicks?: readonly number[]
  formatDate: (time: number) => string
  /** Left out, the grid has no labels. */
  formatValue?: (value: number) => string
}

/** Where everything of a line chart lies, in points from its top left corner. */
export function layOutPlot(input: PlotInput) {
  const { lines, width, height, formatDate, formatValue } = input
  // The range is turned round because y grows downwards: at a height of 100 the lowest value lies
  // at 90 and the highest at 10.
  const heightOf = (range: Range) => scaleLinear(range, [height - INSET, INSET])

  // Lines with a scale of their own stay out, or their unit would stretch the axis of the others.
  const shared = lines.flatMap(({ data, ownScale }) => (ownScale ? [] : data.map(({ y }) => y)))
  const axis = valueAxis(shared)
  const sharedY = heightOf(axis.range)
  const ticks = axis.ticks.map((value) => ({
    y: sharedY(value),
    text: shared.length > 0 ? formatValue?.(value) : undefined,
  }))
  // Ticks that read the same after formatting, such as 1.2 and 1.4 both shown as "1", share one
  // key; ticks without text are told apart by height.
  const grid = distinctByKey(ticks, ({ text, y }) => text ?? y)
  const gutter = Math.max(0, ...grid.map(({ text }) => (text ? labelWidth(text) + 6 : 0)))

  const times = input.timeRange ?? extentOf(lines.flatMap(({ data }) => data.map(({ x }) => x)))
  // Without any times the domain is a mere placeholder, and no dates are laid out.
  const xOf = scaleLinear(times ?? [0, 0], [gutter + INSET, width - INSET])
  const dates = times ? (input.dateTicks ?? roundDates(times)) : []

  return {
    gutter,
    grid,
    dates: placeLabels(
      dates.map((time) => ({ text: formatDate(time), at: xOf(time) })),
      width,
    ),
    lines: lines.map((line) => {
      const yOf = line.ownScale ? heightOf(valueAxis(line.data.map(({ y }) => y)).range) : sharedY
      const points = line.data.map(({ x, y }) => ({ x: xOf(x), y: yOf(y) }))
      return { ...line, points, path: pathThrough(points, line.curve), dots: dotsAt(points) }
    }),
  }
}

function pathThrough(points: readonly ChartPoint[], curve: Line['curve'] = 'curveMonotoneX') {
  const draw = lineOf<ChartPoint>(
    ({ x }) => x,
    ({ y }) => y,
  )
  // The data may come in any order, but a path must run from left to right. Without points the
  // generator gives null, hence the empty string.
  return draw.curve(CURVES[curve]).digits(1)(orderBy(points, ({ x }) => x)) ?? ''
}

/** Tiny strokes that round caps turn into dots: one shape, however many years it shows. */
function dotsAt(points: readonly ChartPoint[]): string {
  return points.map(({ x, y }) => `M${x.toFixed(1)} ${y.toFixed(1)}h.01`).join('')
}
