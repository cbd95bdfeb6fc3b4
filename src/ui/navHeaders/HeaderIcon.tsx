import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { OpacityTouchable } from '../buttons/OpacityTouchable'
import { Touchable } from '../buttons/Touchable'
import type { TouchableProps } from '../buttons/touchableProps'
import type { Glyph } from '../icons/families'
import { Icon } from '../icons/Icon'
import { HEADER_ICON_SIZE } from '../layout/measures'
import { useTheme } from '../theme/ThemeContext'
import { type Direction, outward } from './outward'

interface Options extends Omit<TouchableProps, 'style' | 'children'> {
  size?: number
  /** On iOS; elsewhere all icons of a header have the colour of its title. */
  color?: string
  /** Of the icon. */
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  direction?: Direction
}

export type HeaderIconProps = Glyph & Options

/** An icon to press in a header. */
export function HeaderIcon(props: HeaderIconProps) {
  const { name, type, size, color, style, containerStyle, direction = 'right', ...rest } = props
  const { colors, NavigationTheme } = useTheme()
  const glyph = { name, type } as Glyph
  if (isIOS) {
    const iconSize = size ?? 25
    const active = color ?? NavigationTheme.colors.primary
    return (
      <OpacityTouchable {...rest} style={[IOS_TOUCHABLE, outward(direction, 14), containerStyle]}>
        <Icon
          {...glyph}
          size={iconSize}
          color={rest.disabled ? colors.Inactive : active}
          style={[style, { width: iconSize, height: iconSize, textAlign: 'center' }]}
        />
      </OpacityTouchable>
    )
  }
  return (
    <Touchable
      rippleColor={colors.Gray(2)}
      {...rest}
      style={[ANDROID_TOUCHABLE, outward(direction, 8), containerStyle]}
    >
      <Icon
        {...glyph}
        size={size ?? HEADER_ICON_SIZE}
        color={rest.disabled ? colors.Inactive : colors.Font}
        style={style}
      />
    </Touchable>
  )
}

const IOS_TOUCHABLE = { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 6 }
const ANDROID_TOUCHABLE = { padding: 8, borderRadius: 20 }
