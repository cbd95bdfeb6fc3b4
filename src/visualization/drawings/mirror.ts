import type { Muscle } from '#/api'
import { oncePerObject } from '#/utils/oncePerObject'
import type { Drawing, HalfPath } from './drawing'

const POINT = /(-?[\d.]+),(-?[\d.]+)/g

/** Both halves in the coordinates of the view box: one path per muscle keeps long lists light. */
export const mirrored = oncePerObject((drawing: Drawing) => {
  const place = (half: HalfPath, side: -1 | 1) =>
    half.replace(POINT, (_, x, y) => `${(drawing.axis + side * Number(x)).toFixed(2)},${y}`)
  const both = (half: HalfPath) => place(half, -1) + place(half, 1)

  return {
    outline: both(drawing.outline),
    hair: drawing.hair && place(drawing.hair, -1),
    lines: both(drawing.lines),
    inactive: both(drawing.inactive),
    muscles: (Object.entries(drawing.muscles) as [Muscle, HalfPath][]).map(([muscle, half]) => ({
      muscle,
      path: both(half),
      isPressable: !drawing.notPressable?.includes(muscle),
    })),
  }
})
