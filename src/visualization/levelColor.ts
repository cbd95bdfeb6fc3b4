import { mix } from '#/ui/theme/colorMath'
import type { MuscleStyles } from './useMuscleStyles'

export type ColorScale = Pick<MuscleStyles, 'muscleColors' | 'inactiveMuscleColor'>

/** The colours of the scale stand at even steps from level 0 to level 100. */
export function levelColor(level: number | undefined, scale: ColorScale) {
  const { muscleColors, inactiveMuscleColor } = scale
  if (!level || level < 0) return inactiveMuscleColor
  const position = Math.min(level / 100, 1) * (muscleColors.length - 1)
  const step = Math.floor(position)
  const from = muscleColors[step] ?? inactiveMuscleColor
  const to = muscleColors[step + 1]
  return to ? mix(from, to, position - step) : from
}
