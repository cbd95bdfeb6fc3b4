/*
 * Renders a title as a text to press, inside a touchable that depends on the platform: an opacity
 * one on iOS, one with a ripple elsewhere. Both pad the text sideways, to give the feedback some
 * room, and take that back with negative margins.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { Radius } from '../layout/radius'
import { Text, type ThemedTextProps } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { OpacityTouchable } from './OpacityTouchable'
import { Touchable } from './Touchable'
import type { TouchableProps } from './touchableProps'

interface Props extends Omit<ThemedTextProps, 'size' | 'onPress' | 'disabled' | 'children'> {
  title: string
  onPress?: () => void
  disabled?: boolean
  /**
   * Has no effect in a header, whose colour comes from the navigation theme, or while the link is
   * disabled.
   */
  secondary?: boolean
  size?: 'default' | 'header' | 'small'
  /** Of the touchable; `style` is that of the text. */
  containerStyle?: StyleProp<ViewStyle>
}

/** A text to press, in a header or between other texts. It takes no more room than plain text. */
export function LinkButton(props: Props) {
  // `testID` is taken out here so that it marks the touchable, which gets the presses, and not the
  // text.
  const { title, onPress, disabled, testID, containerStyle, ...text } = props
  const { secondary, size = 'default', style, ...rest } = text
  const { colors, NavigationTheme } = useTheme()
  const accent = secondary ? colors.Secondary : colors.Primary
  const active = size === 'header' ? NavigationTheme.colors.primary : accent
  const color = disabled ? colors.Inactive : active
  return (
    <LinkTouchable onPress={onPress} disabled={disabled} testID={testID} style={containerStyle}>
      <Text {...rest} style={[sizes[size], { color }, style]}>
        {title}
      </Text>
    </LinkTouchable>
  )
}

function IosLinkTouchable({ style, ...rest }: TouchableProps) {
  return <OpacityTouchable hitSlop={TOUCH_MARGIN} {...rest} style={[styles.ios, style]} />
}

/**
 * The negative margins sit on the outer box, but `style` goes to the touchable within. A
 * `marginHorizontal` in it therefore adds to them, whereas on iOS it replaces them.
 */
function AndroidLinkTouchable({ style, ...rest }: TouchableProps) {
  const { colors } = useTheme()
  return (
    <View style={styles.androidBox}>
      <Touchable
        hitSlop={TOUCH_MARGIN}
        rippleColor={colors.Gray(2)}
        isRippleBehindContent
        {...rest}
        style={[styles.android, style]}
      />
    </View>
  )
}

/**
 * Chosen once, when the module loads. A component picked anew in each render could change its
 * identity and be mounted again.
 */
const LinkTouchable = isIOS ? IosLinkTouchable : AndroidLinkTouchable

/**
 * Together with the vertical padding, the touch area reaches 13 points above and below the text on
 * both: 9 + 4 on iOS, 5 + 8 elsewhere.
 */
const TOUCH_MARGIN = { top: isIOS ? 9 : 5, bottom: isIOS ? 9 : 5 }

const sizes = StyleSheet.create({
  default: { fontSize: 16 },
  header: { fontSize: 17 },
  small: { fontSize: 14, fontWeight: '500' },
})

/**
 * Horizontal padding and margin cancel out, 12 against -12 and 10 against -10. Change them in
 * pairs, or the text no longer lines up with its neighbours.
 */
const styles = StyleSheet.create({
  ios: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    marginHorizontal: -12,
    borderRadius: Radius.Small,
  },
  androidBox: { marginHorizontal: -10, marginVertical: -8 },
  android: { paddingHorizontal: 10, paddingVertical: 8, borderRadius: Radius.Full },
})
