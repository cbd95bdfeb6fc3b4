/*
 * Draws a text button for a navigation header and pulls it towards its end of the header, so that
 * the text and not its padding meets the screen's margin. While it loads, a spinner stands at the
 * same end.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { FOCUS_RING_OUTSIDE, ThemedTouchable } from '../buttons/ThemedTouchable'
import { Spinner } from '../feedback/Spinner'
import { Radius } from '../layout/radius'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type Direction, outward } from './outward'

interface Props {
  title?: string
  onPress?: () => void
  disabled?: boolean
  /** A spinner takes the place of the button. */
  loading?: boolean
  isPreferred?: boolean
  direction?: Direction
  testID?: string
  /** Of the text. */
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** Save, Done, Cancel and the like in a header. */
export function HeaderButton(props: Props) {
  const { title, loading, isPreferred, direction = 'right', style, containerStyle, ...rest } = props
  const { colors, NavigationTheme } = useTheme()
  // A spinner has no padding to make up for, hence the 0.
  if (loading) return <Spinner size="small" style={outward(direction, 0)} />

  // Gives way to the inactive colour when disabled; a colour in `style` comes later and overrides
  // both.
  const active = isIOS ? NavigationTheme.colors.primary : colors.Font
  // `containerStyle` stands before the padding and the offset, so these win where both set the
  // same property.
  return (
    <ThemedTouchable
      iosVariant="opacity"
      {...rest}
      style={[FOCUS_RING_OUTSIDE, containerStyle, TOUCHABLE, outward(direction, isIOS ? 14 : 12)]}
    >
      <Text
        size={17}
        weight={isPreferred ? '600' : undefined}
        numberOfLines={1}
        style={[{ color: rest.disabled ? colors.Inactive : active }, style]}
      >
        {title}
      </Text>
    </ThemedTouchable>
  )
}

/**
 * Outside iOS the padding equals the 12 given to `outward`; change them together or the text
 * leaves the margin.
 */
const TOUCHABLE = isIOS
  ? { paddingHorizontal: 12, paddingVertical: 8, borderRadius: Radius.Small }
  : { padding: 12, borderRadius: Radius.Full }
