/*
 * Fills the gaps in a figure's style with colours of the theme, so that drawing code gets a value
 * for each field.
 */
import { useTheme } from '#/ui/theme/ThemeContext'
import type { VisualizationStyle } from './types'

export type MuscleStyles = ReturnType<typeof useMuscleStyles>

/** An empty colour counts as not given; a width of 0 counts. */
export function useMuscleStyles(style: VisualizationStyle = {}) {
  const theme = useTheme().colors.Visualization
  // Resolved first because it is also the low end of the default scale: overriding it shifts that
  // scale too.
  const inactiveMuscleColor = style.inactiveMuscleColor || theme.Inactive
  return {
    inactiveMuscleColor,
    muscleColors: style.muscleColors ?? [inactiveMuscleColor, theme.InvolvementFullColor],
    strokeContours: style.contours || theme.BodyContours,
    contoursStrokeWidth: style.contoursWidth ?? 3,
    backgroundFillColor: style.fillColor || 'none',
  }
}
