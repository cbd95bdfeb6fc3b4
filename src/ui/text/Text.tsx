import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native'
import { Spacing } from '../layout/spacing'
import * as Colors from '../theme/colors'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { type TextVariant, tabularDigits, typography } from './typography'

const textColors = createStyleSheet((colors) => ({
  font: { color: colors.Font },
  inactive: { color: colors.Inactive },
  primary: { color: colors.Primary },
  secondary: { color: colors.Secondary },
  gray1: { color: colors.Gray(1) },
  gray2: { color: colors.Gray(2) },
  appearance: { color: colors.Appearance },
  white: { color: Colors.WHITE },
  black: { color: Colors.BLACK },
  error: { color: colors.Red },
  positive: { color: colors.Success },
  negative: { color: colors.Red },
}))

export type TextColorName = Exclude<keyof ReturnType<typeof textColors>, 'font'>

type Digits = 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900

export interface ThemedTextProps extends TextProps {
  variant?: TextVariant
  weight?: Digits | `${Digits}` | 'bold'
  color?: TextColorName
  /** Replaces the font size of the variant. */
  size?: number
  /** Digits of equal width, for figures that change or stand in columns. */
  tabular?: boolean
}

/**
 * Text in the active palette. Inside another `Text` it starts afresh with its own size and colour;
 * a part that is to keep the outer ones is a `Text.Native`.
 */
function ThemedText(props: ThemedTextProps) {
  const { variant = 'body', weight, color, size, tabular, style, ...rest } = props
  const colors = useStyles(textColors)
  return (
    <NativeText
      {...rest}
      style={[
        styles.text,
        typography[variant],
        resized(variant, size, style),
        weight !== undefined && { fontWeight: weight },
        tabular && tabularDigits,
        colors[color ?? 'font'],
        style,
      ]}
    />
  )
}

/** Another font size brings its line height along, or large text would overlap itself. */
function resized(
  variant: TextVariant,
  size: number | undefined,
  style: TextProps['style'],
): TextStyle | undefined {
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? size
  if (fontSize === undefined) return undefined
  const base = typography[variant]
  return { fontSize, lineHeight: Math.round((fontSize * base.lineHeight) / base.fontSize) }
}

/** The line under a screen's large title. */
function HeaderNote({ style, ...rest }: ThemedTextProps) {
  return (
    <ThemedText
      variant="footnote"
      weight="600"
      color="inactive"
      numberOfLines={1}
      {...rest}
      style={[styles.headerNote, style]}
    />
  )
}

const styles = StyleSheet.create({
  // Or English names would stand on the left of an Arabic screen (react-native-web 0.21).
  text: { textAlign: 'start' },
  headerNote: { marginHorizontal: Spacing.Horizontal, marginBottom: Spacing.Base },
})

export const Text = Object.assign(ThemedText, { Native: NativeText, HeaderNote })
