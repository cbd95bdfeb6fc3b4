/*
 * Gives the sliders their colours from the theme; a caller can replace only that of the filled
 * track.
 */
import { useTheme } from '../../theme/ThemeContext'
import type { SliderProps } from './sliderProps'

export function useSliderColors({ minimumTrackTintColor }: SliderProps) {
  const { colors } = useTheme()
  return {
    minimumTrackTintColor: minimumTrackTintColor ?? colors.SecondaryFill,
    maximumTrackTintColor: colors.Gray(3),
    thumbTintColor: colors.isDark ? colors.Font : colors.Gray(1),
  }
}
