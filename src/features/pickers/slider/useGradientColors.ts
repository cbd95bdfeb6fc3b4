/*
 * Chooses between two constant lists of seven colours by the theme, so the same theme gives the
 * same array each time. The slider derives its stops from the list's length.
 */
import { useTheme } from '#/ui'

const LIGHT = [
  'rgb(206, 206, 206)',
  'rgb(51, 228, 228)',
  'rgb(225, 225, 28)',
  'rgb(218, 111, 23)',
  'rgb(207, 10, 10)',
  'rgb(113, 24, 203)',
  'rgb(75, 32, 141)',
] as const

const DARK = [
  'rgb(180, 180, 180)',
  'rgb(66, 211, 211)',
  'rgb(216, 216, 12)',
  'rgb(216, 103, 11)',
  'rgb(207, 10, 10)',
  'rgb(87, 2, 173)',
  'rgb(50, 7, 113)',
] as const

/** The colours of effort, from none to all. */
export const useGradientColors = () => (useTheme().colors.isDark ? DARK : LIGHT)
