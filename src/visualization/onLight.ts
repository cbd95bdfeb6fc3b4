import type { ThemePalette } from '#/ui'
import { GRAY_LIGHT_1, GRAY_LIGHT_3 } from '#/ui/theme/colors'
import type { VisualizationStyle } from './types'

/** A figure on a light page: head, hands and feet stand out from it, and the muscles from the body. */
export const ON_LIGHT = {
  fillColor: GRAY_LIGHT_3,
  contours: GRAY_LIGHT_3,
  inactiveMuscleColor: GRAY_LIGHT_1,
}

/** The body of a figure that stands on the page itself. */
export const bodyOnPage = (colors: ThemePalette): VisualizationStyle =>
  colors.isDark ? { fillColor: colors.Gray(6), contours: colors.Gray(6) } : ON_LIGHT
