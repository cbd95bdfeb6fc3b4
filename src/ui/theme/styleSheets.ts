import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { ThemePalette } from './palette'
import { perPalette } from './perPalette'
import { useTheme } from './ThemeContext'

type Style = ViewStyle | TextStyle | ImageStyle
type Styles = Record<string, Style | ((...args: never[]) => Style)>
type StyleFactory<S extends Styles> = (colors: ThemePalette) => S

/**
 * Declares styles that depend on the palette, at module level:
 * `const styles = createStyleSheet((colors) => ({ card: { backgroundColor: colors.Gray(6) } }))`.
 */
export function createStyleSheet<S extends Styles>(factory: StyleFactory<S>) {
  return factory
}

const sheets = new WeakMap<StyleFactory<Styles>, StyleFactory<Styles>>()

/** The styles of a factory for the active palette: the same object for all who draw with it. */
export function useStyles<S extends Styles>(factory: StyleFactory<S>): S {
  const { colors } = useTheme()
  let sheet = sheets.get(factory)
  if (!sheet) {
    // In a browser this also turns the styles into classes, which redraw faster.
    sheet = perPalette((palette) => StyleSheet.create(factory(palette) as Record<string, Style>))
    sheets.set(factory, sheet)
  }
  return sheet(colors) as S
}
