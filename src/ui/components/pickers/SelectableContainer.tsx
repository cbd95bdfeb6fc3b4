/*
 * Makes a checkbox of whatever it is given as children. The owner holds the choice: a press only
 * calls `onPress`, and the fill follows `selected`. One color serves the outline, the fill and, at
 * 0.4 opacity, the pressed state.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { Touchable } from '../../buttons/Touchable'
import { Radius } from '../../layout/radius'
import { setOpacity } from '../../theme/colorMath'
import { useTheme } from '../../theme/ThemeContext'

interface Props {
  selected?: boolean
  /**
   * Without it the box cannot be pressed, but still shows whether it is selected.
   */
  onPress?: () => void
  color?: string
  style?: StyleProp<ViewStyle>
  /** Of the box around the children. */
  containerStyle?: StyleProp<ViewStyle>
}

/** An outline around anything, which fills when it is selected. */
export function SelectableContainer(props: PropsWithChildren<Props>) {
  const { colors } = useTheme()
  const {
    selected = false,
    onPress,
    color = colors.Primary,
    style,
    containerStyle,
    children,
  } = props
  // `style` comes before the outline, so it can place the box but not change its border or radius.
  // `containerStyle` comes last and does override the margins inside.
  return (
    <Touchable
      role="checkbox"
      aria-checked={selected}
      disabled={!onPress}
      onPress={() => {
        systemKeyboard.dismiss()
        onPress?.()
      }}
      style={[
        style,
        styles.outline,
        { borderColor: color },
        selected && { backgroundColor: color },
      ]}
      pressedStyle={{ backgroundColor: setOpacity(color, 0.4) }}
    >
      <View style={[styles.inside, containerStyle]}>{children}</View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  outline: {
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: Radius.Small,
    borderWidth: 1.5,
  },
  inside: { marginVertical: 8, marginHorizontal: 14 },
})
