import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { OpacityTouchable } from '../buttons/OpacityTouchable'
import { Touchable } from '../buttons/Touchable'
import { Spinner } from '../feedback/Spinner'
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
  if (loading) return <Spinner size="small" style={outward(direction, 0)} />

  const active = isIOS ? NavigationTheme.colors.primary : colors.Font
  const label = (
    <Text
      size={17}
      weight={isPreferred ? '600' : undefined}
      numberOfLines={1}
      style={[{ color: rest.disabled ? colors.Inactive : active }, style]}
    >
      {title}
    </Text>
  )
  if (isIOS) {
    return (
      <OpacityTouchable {...rest} style={[containerStyle, IOS_TOUCHABLE, outward(direction, 14)]}>
        {label}
      </OpacityTouchable>
    )
  }
  return (
    <Touchable
      rippleColor={colors.Gray(2)}
      {...rest}
      style={[containerStyle, ANDROID_TOUCHABLE, outward(direction, 12)]}
    >
      {label}
    </Touchable>
  )
}

const IOS_TOUCHABLE = { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 6 }
const ANDROID_TOUCHABLE = { padding: 12, borderRadius: 30 }
