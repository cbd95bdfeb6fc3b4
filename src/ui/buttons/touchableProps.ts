import type { ComponentProps } from 'react'
import type { Pressable, StyleProp, ViewStyle } from 'react-native'

type PressableProps = ComponentProps<typeof Pressable>

type PressCallback =
  'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut' | 'onHoverIn' | 'onHoverOut'

/** What each platform's touchable understands. */
export interface TouchableProps
  extends Omit<PressableProps, PressCallback | 'style' | 'android_ripple'>,
    Partial<Record<PressCallback, () => void>> {
  style?: StyleProp<ViewStyle>
  'aria-pressed'?: boolean
  /** Comes on top while the finger is down. */
  pressedStyle?: StyleProp<ViewStyle>
  /** A wave of this colour runs from the finger over the content. Not on iOS. */
  rippleColor?: string
  isRippleBehindContent?: boolean
  /** Gives way to a gesture around it, as in a row that can be swiped. Always so on iOS. */
  yieldsToGestures?: boolean
}
