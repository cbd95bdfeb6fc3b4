/*
 * Lets a component ask for a colour by name instead of reading the palette. The names are resolved
 * into a plain record once per palette, and the hook looks them up in the record of the active
 * one.
 */
import { oncePerObject } from '#/utils/oncePerObject'
import type { ThemePalette } from './palette'
import { useTheme } from './ThemeContext'

/**
 * Several names may share a slot: `danger`, `warning` and `red` all give `Red`. A name added here
 * joins `ColorName` by itself.
 */
const namedColors = oncePerObject((colors: ThemePalette) => ({
  primary: colors.Primary,
  secondary: colors.Secondary,
  tertiary: colors.Tertiary,
  inactive: colors.Inactive,
  success: colors.Success,
  green: colors.Success,
  danger: colors.Red,
  warning: colors.Red,
  red: colors.Red,
  info: colors.Blue,
  link: colors.Blue,
  blue: colors.Blue,
  transparent: 'transparent',
  orange: colors.Orange,
  yellow: colors.Yellow,
  mint: colors.Mint,
  teal: colors.Teal,
  cyan: colors.Cyan,
  indigo: colors.Indigo,
  purple: colors.Purple,
  pink: colors.Pink,
  brown: colors.Brown,
  bloody: colors.Bloody,
  gray1: colors.Gray(1),
  gray2: colors.Gray(2),
  gray3: colors.Gray(3),
  gray4: colors.Gray(4),
  gray5: colors.Gray(5),
  gray6: colors.Gray(6),
}))

export type ColorName = keyof ReturnType<typeof namedColors>

/** The active palette's colour of that name; without a name the colour of ordinary text. */
export function useColor(name?: ColorName): string {
  // Without a name the lookup is skipped, and the undefined that remains falls through to `Font`.
  const { colors } = useTheme()
  return (name && namedColors(colors)[name]) ?? colors.Font
}
