import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { oncePerObject } from '#/utils/oncePerObject'
import type { ThemePalette } from './palette'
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

const sheetsOf = oncePerObject((factory: StyleFactory<Styles>) =>
  // In a browser this also turns the styles into classes, which redraw faster.
  oncePerObject((colors: ThemePalette) =>
    StyleSheet.create(factory(colors) as Record<string, Style>),
  ),
)

/** The styles of a factory for the active palette: the same object for all who draw with it. */
export function useStyles<S extends Styles>(factory: StyleFactory<S>): S {
  const { colors } = useTheme()
  return sheetsOf(factory)(colors) as S
}
