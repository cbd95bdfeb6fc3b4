import { Pressable } from 'react-native'
import { Pressable as GesturePressable } from 'react-native-gesture-handler'
import { isIOS } from '#/platform/flags'
import { unlessAstray } from '../components/gestures/guardDoubleTaps'
import { useRowActions } from '../contexts/rowActions'
import { SOLID } from './solid'
import type { TouchableProps } from './touchableProps'

/** The platform's way to press something, without a look of its own. */
export function Touchable(props: TouchableProps) {
  const rowActions = useRowActions()
  const { style, pressedStyle, rippleColor, isRippleBehindContent, yieldsToGestures, ...rest } =
    props
  // A touchable that only opens the menu around it must leave the touch to that menu, and a
  // `GesturePressable` keeps it (test: "what only opens the menu around it").
  const isPressed = rest.onPress || rest.onLongPress || rest.onPressIn || rest.onPressOut
  const Surface = isPressed && (isIOS || yieldsToGestures) ? GesturePressable : Pressable
  return (
    <Surface
      role="button"
      android_ripple={
        rippleColor ? { color: rippleColor, foreground: !isRippleBehindContent } : undefined
      }
      {...rowActions}
      {...rest}
      {...spokenProps(rest)}
      onPress={rest.onPress && unlessAstray(rest.onPress)}
      hitSlop={Surface === GesturePressable ? beyondCorner(rest.hitSlop) : rest.hitSlop}
      style={({ pressed }) => [
        // Keeps the ripple within round corners.
        rippleColor !== undefined && { overflow: 'hidden' },
        SOLID,
        style,
        pressed && pressedStyle,
      ]}
    />
  )
}

/**
 * Screen readers and keyboards press without a finger. Android then names the touchable's corner as the
 * place, which counts as a miss unless the touch area goes beyond it (react-native-gesture-handler 3.3).
 */
function beyondCorner(reach: TouchableProps['hitSlop']) {
  if (typeof reach === 'number') return reach || 1
  // A negative reach, which keeps clear of an edge, stays.
  return { ...reach, top: reach?.top || 1, left: reach?.left || 1 }
}

/**
 * `GesturePressable` ignores the `aria-` properties (react-native-gesture-handler 3.3). Phones have no word
 * for a pressed button, so it counts as selected.
 */
const spokenProps = (props: TouchableProps) => ({
  accessibilityLabel: props['aria-label'] ?? props.accessibilityLabel,
  accessibilityState: {
    busy: props['aria-busy'],
    checked: props['aria-checked'],
    disabled: props.disabled ?? undefined,
    expanded: props['aria-expanded'],
    selected: props['aria-selected'] ?? props['aria-pressed'],
  },
})
