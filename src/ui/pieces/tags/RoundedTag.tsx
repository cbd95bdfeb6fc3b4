import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import type { Glyph } from '../../icons/families'
import { Icon } from '../../icons/Icon'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { setOpacity } from '../../theme/colorMath'
import { useTheme } from '../../theme/ThemeContext'
import { type ColorName, useColor } from '../../theme/useColor'

interface Props extends Pick<AccessibilityProps, 'role' | 'aria-selected'> {
  children?: string
  /** Before the text. */
  icon?: Glyph
  color?: ColorName
  size?: 'small' | 'medium' | 'large'
  /** Filled in every palette; otherwise a dark palette shows the outline alone. */
  full?: boolean
  fontColor?: string
  /** Makes a chip of the tag. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const FONT_SIZE = { small: 10, medium: 12, large: 14 }
const TOUCH_MARGIN = { top: 8, bottom: 8 }

/** A small label, also used as a chip that can be pressed. */
export function RoundedTag(props: Props) {
  const { children, icon, color, size = 'small', full, fontColor, onPress, style, ...aria } = props
  const { colors } = useTheme()
  const tagColor = setOpacity(useColor(color), 0.95)
  const isFilled = full || colors.Mode === 'light'
  const box = [
    styles.tag,
    styles[size],
    // The background reaches under the border, whose colour would show twice.
    isFilled
      ? { backgroundColor: tagColor, borderColor: 'transparent' }
      : { borderColor: tagColor },
    style,
  ]
  const ink = fontColor ?? (isFilled ? colors.Appearance : tagColor)
  const label = (
    <Text weight="700" size={FONT_SIZE[size]} style={{ color: ink }}>
      {icon && <Icon {...icon} size={FONT_SIZE[size] - 2} color={ink} />}
      {/* Within a text a phone knows no margins (React Native 0.88). */}
      {icon && ' '}
      {children}
    </Text>
  )
  if (!onPress) return <View style={box}>{label}</View>
  return (
    <OpacityTouchable {...aria} onPress={onPress} hitSlop={TOUCH_MARGIN} style={box}>
      {label}
    </OpacityTouchable>
  )
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', borderWidth: 1 },
  small: { paddingHorizontal: 2.5, paddingVertical: 1.5, borderRadius: Radius.Tiny },
  medium: { paddingHorizontal: 3, paddingVertical: 1, borderRadius: Radius.Tiny },
  large: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: Radius.Small },
})
