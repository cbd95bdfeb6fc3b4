/*
 * Draws an icon as a button in a header. What it doesn't use itself goes on to the touchable,
 * while size, colour and offset depend on the platform. The offset is exported because a menu
 * wrapped around the icon may have to take it over.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import {
  FOCUS_RING_OUTSIDE,
  ThemedTouchable,
  type ThemedTouchableProps,
} from '../buttons/ThemedTouchable'
import type { Glyph } from '../icons/families'
import { Icon } from '../icons/Icon'
import { HEADER_ICON_SIZE } from '../layout/measures'
import { Radius } from '../layout/radius'
import { useTheme } from '../theme/ThemeContext'
import { type Direction, outward } from './outward'

interface Options extends Omit<ThemedTouchableProps, 'style' | 'children'> {
  size?: number
  /** On iOS; elsewhere all icons of a header have the colour of its title. */
  color?: string
  /** Of the icon. */
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  direction?: Direction
}

export type HeaderIconProps = Glyph & Options

export function HeaderIcon(props: HeaderIconProps) {
  const { name, type, color, style, containerStyle, direction = 'right', ...others } = props
  // `disabled` stays in `rest`: it reaches the touchable and also decides the colour of the icon.
  const { size = isIOS ? 25 : HEADER_ICON_SIZE, ...rest } = others
  const { colors, NavigationTheme } = useTheme()
  // A disabled icon ignores this, and with it a `color` that was passed.
  const active = isIOS ? (color ?? NavigationTheme.colors.primary) : colors.Font
  // `containerStyle` comes last, so a caller can undo the offset, as a section header does. The
  // touch margin stands before `rest` and can be replaced as well.
  return (
    <ThemedTouchable
      iosVariant="opacity"
      hitSlop={TOUCH_MARGIN}
      {...rest}
      style={[FOCUS_RING_OUTSIDE, TOUCHABLE, outward(direction, ICON_OFFSET), containerStyle]}
    >
      <Icon
        {...({ name, type } as Glyph)}
        size={size}
        color={rest.disabled ? colors.Inactive : active}
        style={[style, isIOS && { width: size, height: size, textAlign: 'center' }]}
      />
    </ThemedTouchable>
  )
}

/**
 * Outside iOS it equals the padding of the touchable, which brings the edge of the icon to the
 * margin.
 */
export const ICON_OFFSET = isIOS ? 14 : 8

/** Brings the icon to 44 points. */
const TOUCH_MARGIN = 2

const TOUCHABLE = isIOS
  ? { paddingHorizontal: 12, paddingVertical: 8, borderRadius: Radius.Small }
  : { padding: 8, borderRadius: Radius.Full }
