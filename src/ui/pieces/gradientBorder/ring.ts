/**
 * Computes a border's outline and the line of its gradient from plain numbers, with the origin at
 * the top left and y growing downwards. The outline joins two closed boxes in one path, and the
 * even-odd rule leaves the inner one unfilled.
 */
export interface Size {
  width: number
  height: number
}

export type Sides = [top: number, right: number, bottom: number, left: number]
export type Corners = [topLeft: number, topRight: number, bottomRight: number, bottomLeft: number]

type Radius = [horizontal: number, vertical: number]

/** The area between the outer and the inner edge of a border, as an SVG path to fill "evenodd". */
export function ringPath({ width, height }: Size, border: Sides, corners: Corners) {
  const [top, right, bottom, left] = border
  const [topLeft, topRight, bottomRight, bottomLeft] = corners
  // The inner curve loses the border's width on each axis: radius 10 beside a left border of 2 and
  // a top border of 4 gives 8 by 6. A border thicker than the radius leaves a sharp corner.
  const inner = (radius: number, besides: number, above: number): Radius => [
    Math.max(radius - besides, 0),
    Math.max(radius - above, 0),
  ]
  return [
    roundedBox(
      [0, width, height, 0],
      corners.map((radius): Radius => [radius, radius]),
    ),
    roundedBox(
      [top, width - right, height - bottom, left],
      [
        inner(topLeft, left, top),
        inner(topRight, right, top),
        inner(bottomRight, right, bottom),
        inner(bottomLeft, left, bottom),
      ],
    ),
  ].join('')
}

/**
 * Runs clockwise from the end of the top left corner; each straight line stops one radius short of
 * the next corner.
 */
function roundedBox([top, right, bottom, left]: Sides, radii: Radius[]) {
  const [topLeft, topRight, bottomRight, bottomLeft] = radii as [Radius, Radius, Radius, Radius]
  const arc = (radius: Radius, x: number, y: number) => `A${radius.join()} 0 0 1 ${x},${y}`
  return [
    `M${left + topLeft[0]},${top}`,
    `H${right - topRight[0]}${arc(topRight, right, top + topRight[1])}`,
    `V${bottom - bottomRight[1]}${arc(bottomRight, right - bottomRight[0], bottom)}`,
    `H${left + bottomLeft[0]}${arc(bottomLeft, left, bottom - bottomLeft[1])}`,
    `V${top + topLeft[1]}${arc(topLeft, left + topLeft[0], top)}Z`,
  ].join('')
}

/** Where a gradient at an angle begins and ends so that its outer colours meet the corners. */
export function gradientLine({ width, height }: Size, degrees: number) {
  const angle = (degrees * Math.PI) / 180
  // The cosine is negated because y grows downwards: 0 degrees gives (0, -1), 90 gives (1, 0).
  const [dx, dy] = [Math.sin(angle), -Math.cos(angle)]
  // Half the box's extent along the direction: 100 by 50 at 90 degrees gives 50, a line from x 0
  // to 100 at y 25.
  const half = (Math.abs(width * dx) + Math.abs(height * dy)) / 2
  return {
    x1: width / 2 - dx * half,
    y1: height / 2 - dy * half,
    x2: width / 2 + dx * half,
    y2: height / 2 + dy * half,
  }
}
