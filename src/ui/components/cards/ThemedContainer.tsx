/*
 * Draws an optional heading above a box that is a `Touchable` when `onPress` is given and a plain
 * `View` otherwise. The heading stays outside the box, so it neither takes the press nor fades
 * with it. `disabled` and the pressed look have no effect on the plain view.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '../../buttons/Touchable'
import { ThemedBorderContainer } from '../../layout/measures'
import { Spacing } from '../../layout/spacing'
import { Text } from '../../text/Text'
import { WHITE } from '../../theme/colors'
import { useTheme } from '../../theme/ThemeContext'

interface Props {
  header?: string
  /** A lighter grey in dark palettes, for a box on a sheet. */
  background?: 'secondary'
  onPress?: () => void
  /** Counts only beside `onPress`. */
  onLongPress?: () => void
  disabled?: boolean
  /** A press colours the box instead of fading it. */
  highlight?: boolean
  /**
   * Leaves a press without a change of look, unless `highlight` is set as well.
   */
  disableOpacity?: boolean
  style?: StyleProp<ViewStyle>
  rootStyle?: StyleProp<ViewStyle>
}

/** The rounded box around a chart, a figure or a few lines. */
export function ThemedContainer(props: PropsWithChildren<Props>) {
  const { header, background, onPress, disabled, highlight, disableOpacity, children } = props
  const { colors } = useTheme()
  // Used only when `Mode` is `dark`; the box is white otherwise, whatever `background` says.
  const gray = colors.Gray(background === 'secondary' ? 5 : 6)
  const box = [styles.box, { backgroundColor: colors.Mode === 'dark' ? gray : WHITE }, props.style]
  // `highlight` is asked first and so beats `disableOpacity`. With neither, the box fades to half;
  // with `disableOpacity` alone this is false, which adds no style.
  const pressed = highlight
    ? { backgroundColor: colors.Highlight }
    : !disableOpacity && styles.faded
  return (
    <View style={[styles.root, props.rootStyle]}>
      {header ? (
        <Text role="heading" aria-level={2} variant="title3" weight="bold" style={styles.header}>
          {header}
        </Text>
      ) : null}
      {onPress ? (
        <Touchable
          disabled={disabled}
          style={box}
          pressedStyle={pressed}
          onPress={onPress}
          onLongPress={props.onLongPress}
        >
          {children}
        </Touchable>
      ) : (
        <View style={box}>{children}</View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  root: { marginHorizontal: Spacing.Horizontal },
  header: { marginTop: 5, marginBottom: 8 },
  box: { ...ThemedBorderContainer, marginBottom: 10, elevation: 3 },
  faded: { opacity: 0.5 },
})
