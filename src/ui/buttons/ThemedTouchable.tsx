import { isIOS } from '#/platform/flags'
import { useTheme } from '../theme/ThemeContext'
import { OpacityTouchable } from './OpacityTouchable'
import { Touchable } from './Touchable'
import type { TouchableProps } from './touchableProps'

export interface ThemedTouchableProps
  extends Omit<TouchableProps, 'pressedStyle' | 'isRippleBehindContent' | 'yieldsToGestures'> {
  /** On iOS a press colours the background or fades the content. */
  iosVariant?: 'highlight' | 'opacity'
  /** iOS: the background at rest. */
  backgroundColor?: string
  /** iOS: the background while pressed. */
  highlightColor?: string
  /** Not iOS: "gesture" in what can be swiped or dragged, or that would press it as well. */
  androidComponentType?: 'gesture'
}

export function ThemedTouchableIos(props: ThemedTouchableProps) {
  const {
    iosVariant,
    backgroundColor,
    highlightColor,
    rippleColor,
    androidComponentType,
    ...rest
  } = props
  const { colors } = useTheme()
  if (iosVariant === 'opacity') return <OpacityTouchable {...rest} />
  return (
    <Touchable
      {...rest}
      style={[rest.style, backgroundColor !== undefined && { backgroundColor }]}
      pressedStyle={{ backgroundColor: highlightColor ?? colors.Highlight }}
    />
  )
}

export function ThemedTouchableAndroid(props: ThemedTouchableProps) {
  const {
    iosVariant,
    backgroundColor,
    highlightColor,
    rippleColor,
    androidComponentType,
    ...rest
  } = props
  const { colors } = useTheme()
  return (
    <Touchable
      rippleColor={rippleColor || colors.Gray(2)}
      yieldsToGestures={androidComponentType === 'gesture'}
      {...rest}
      style={[FOCUS_RING_INSIDE, rest.style]}
    />
  )
}

// Rows and cards often fill what holds them, which would cut a ring around them off.
const FOCUS_RING_INSIDE = { outlineOffset: -2 }
/** For what stands free. */
export const FOCUS_RING_OUTSIDE = { outlineOffset: 2 }

/** What rows, cards and buttons are pressed by, with the press feedback of the platform. */
export const ThemedTouchable = isIOS ? ThemedTouchableIos : ThemedTouchableAndroid
