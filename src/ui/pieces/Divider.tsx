/*
 * Draws thin lines between pieces of content, as a border on an otherwise empty view. The variants
 * for screens and lists only add side margins to the same line.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useIsSplitView } from '../contexts/splitView'
import { Spacing } from '../layout/spacing'
import { useTheme } from '../theme/ThemeContext'

interface Props {
  direction?: 'horizontal' | 'vertical'
  /** On both sides of the line. */
  spacing?: number
  /** Keeps the side margins of the screen. */
  withHorizontalSpacing?: boolean
  color?: string
  style?: StyleProp<ViewStyle>
}

/** A hairline. */
export function Divider(props: Props) {
  const { direction = 'horizontal', spacing = 0, withHorizontalSpacing, color, style } = props
  const { border } = useTheme().Mixins
  const isHorizontal = direction === 'horizontal'
  // Later styles win: `withHorizontalSpacing` replaces the side margins that `spacing` gives a
  // vertical line, and `style` can replace everything. A `color` is set for two edges, because the
  // line is the bottom edge when horizontal and a side edge when vertical.
  return (
    <View
      style={[
        isHorizontal ? [styles.horizontal, border.bottom] : border.left,
        isHorizontal ? { marginVertical: spacing } : { marginHorizontal: spacing },
        withHorizontalSpacing && styles.withHorizontalSpacing,
        color !== undefined && { borderBottomColor: color, borderStartColor: color },
        style,
      ]}
    />
  )
}

export const ScreenDivider = () => <Divider withHorizontalSpacing />

/** Stands between the rows of screen lists. */
export function DividerSeparator() {
  // The line starts at the text margin and runs to the far edge, except in a split view, where it
  // stops short of it.
  const isSplitView = useIsSplitView()
  return (
    <View style={[styles.separator, isSplitView && styles.inSplitView]}>
      <Divider />
    </View>
  )
}

const styles = StyleSheet.create({
  horizontal: { flex: 1 },
  withHorizontalSpacing: { marginHorizontal: Spacing.Horizontal },
  separator: { paddingStart: Spacing.Horizontal },
  inSplitView: { marginEnd: Spacing.Large },
})
