/*
 * Translates each of the app's palettes into the theme object that React Navigation expects. One
 * builder maps palette slots to navigation slots, and the table at the end calls it for every
 * palette when the module loads.
 */
import type { Theme } from '@react-navigation/native'
import * as Colors from './colors'
import type { ThemePalette } from './palette'
import { type ThemeName, Themes } from './palettes'

const fonts: Theme['fonts'] = {
  regular: { fontFamily: 'System', fontWeight: '400' },
  medium: { fontFamily: 'System', fontWeight: '500' },
  bold: { fontFamily: 'System', fontWeight: '600' },
  heavy: { fontFamily: 'System', fontWeight: '700' },
}

/**
 * `colors` is spread last, so an override wins over the mapped slot: night gets its `primary` from
 * `Secondary`, while its card, text and border still come from the mapping.
 */
function navigationTheme(palette: ThemePalette, colors?: Partial<Theme['colors']>): Theme {
  return {
    dark: palette.isDark,
    colors: {
      primary: palette.Primary,
      background: palette.Background,
      card: palette.Header,
      text: palette.Font,
      border: palette.Border,
      notification: palette.Secondary,
      ...colors,
    },
    fonts,
  }
}

const { light, lightcyber, dark, night, cyber, darkyellow, black } = Themes
const lightColors = { background: Colors.GRAY_LIGHT_6, card: Colors.WHITE }

/**
 * The `Record<ThemeName, Theme>` type turns a palette added to `Themes` into a type error here
 * until it has an entry.
 */
export const NavigationThemes: Record<ThemeName, Theme> = {
  light: navigationTheme(light, lightColors),
  lightcyber: navigationTheme(lightcyber, lightColors),
  dark: navigationTheme(dark),
  night: navigationTheme(night, { primary: night.Secondary }),
  cyber: navigationTheme(cyber, {
    primary: cyber.Secondary,
    card: cyber.BackgroundSecondary,
    border: Colors.GRAY_DARK_4,
  }),
  darkyellow: navigationTheme(darkyellow),
  black: navigationTheme(black),
}
