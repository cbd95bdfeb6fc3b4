import { type MouseEvent, useRef } from 'react'
import {
  type GestureResponderEvent,
  type KeyDownEvent,
  Pressable,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native'
import { setOpacity } from '../theme/colorMath'
import { chooseByArrow, isPassedByTab } from './choiceKeys'
import { pressByKey } from './pressByKey'
import { startRipple } from './ripple'
import type { TouchableProps } from './touchableProps'

/** How far a pressed mouse may move before it is a gesture. */
const DRAG_DISTANCE = 10

/**
 * The browser's way to press something: with finger, mouse and keyboard. A right click and the menu
 * key count as a long press.
 */
export function Touchable(props: TouchableProps) {
  const { style, pressedStyle, rippleColor, isRippleBehindContent, yieldsToGestures, ...rest } =
    props
  const { hitSlop, children, onPress, onPressIn, onPressOut, onLongPress, ...others } = rest
  const start = useRef<{ pageX: number; pageY: number }>(null)
  const endRipple = useRef<() => void>(null)

  function pressIn(event: GestureResponderEvent) {
    if (rippleColor) {
      const surface = event.currentTarget as unknown as HTMLElement
      endRipple.current = startRipple(surface, {
        color: rippleColor,
        isBehindContent: isRippleBehindContent,
        at: event.nativeEvent,
      })
    }
    onPressIn?.()
  }

  function pressOut() {
    endRipple.current?.()
    onPressOut?.()
  }

  function press({ nativeEvent }: GestureResponderEvent) {
    const { pageX, pageY } = start.current ?? nativeEvent
    const distance = Math.hypot(nativeEvent.pageX - pageX, nativeEvent.pageY - pageY)
    // Keys and assistive technology press without a place.
    const isByPointer = (nativeEvent as unknown as UIEvent).detail > 0
    const isGesture = isByPointer && distance > DRAG_DISTANCE
    if (!(yieldsToGestures && isGesture)) onPress?.()
  }

  function pressKey(event: KeyDownEvent) {
    pressByKey(event)
    chooseByArrow(event)
  }

  function openContextMenu(event: MouseEvent) {
    // A long touch also asks for the menu, after it has already counted as a long press.
    // `defaultPrevented` would not tell: every gesture around sets it (react-native-gesture-handler 3.3).
    if (event.isPropagationStopped()) return
    event.preventDefault()
    event.stopPropagation()
    onLongPress?.()
  }

  return (
    <Pressable
      role="button"
      tabIndex={isPassedByTab(props) ? -1 : undefined}
      {...others}
      {...(onLongPress && !others.disabled && { onContextMenu: openContextMenu })}
      // Not when it is pressed in, which comes later, and never if the list scrolls meanwhile.
      onPointerDown={({ nativeEvent }) => {
        start.current = nativeEvent
      }}
      onPress={press}
      onPressIn={pressIn}
      onPressOut={pressOut}
      onLongPress={onLongPress}
      onKeyDownCapture={pressKey}
      style={({ pressed, hovered }: { pressed: boolean; hovered?: boolean }) => [
        base,
        style,
        hovered && !others.disabled && (rippleColor ? hoverLayer(rippleColor) : FADED),
        pressed && pressedStyle,
      ]}
    >
      {(state) => (
        <>
          {hitSlop ? <View style={hitArea(hitSlop)} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  )
}

/** Browsers know no touch area beyond a view's edges, so a part of the view reaches out there. */
function hitArea(slop: NonNullable<TouchableProps['hitSlop']>) {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop
  return [styles.hitArea, { top: -top, bottom: -bottom, left: -left, right: -right }]
}

const FADED = { opacity: 0.8 }

/** Lies over the background and under the content, whatever colour they have. */
function hoverLayer(color: string) {
  const shade = setOpacity(color, 0.12)
  return { backgroundImage: `linear-gradient(${shade},${shade})` }
}

const base: TextStyle = {
  // A long press must not select the text under the finger.
  userSelect: 'none',
  // Or what lies behind a disabled button would get its presses (react-native-web 0.21).
  pointerEvents: 'auto',
}

const styles = StyleSheet.create({
  hitArea: { position: 'absolute' },
})
