import { type CSSProperties, type PointerEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type KeyProps, useKeyFace } from './keyStyles'

/** How far beyond its key a finger may have slid when it lifts. */
const SLIP = 12

/**
 * A key. It goes by pointers: a browser makes no click of a finger that slides a little, rests for
 * long, or comes down before the other thumb has lifted (test: "two thumbs may overlap").
 */
export function KeyGesture(props: KeyProps) {
  const { label, onPress, disabled, isSelected, testID, children } = props
  const { face, pressedColor } = useKeyFace(props)
  const [isPressed, setPressed] = useState(false)

  // A finger stays with the key on which it came down; a mouse may leave it.
  const held = useRef(new Set<number>())
  const isFollowedByClick = useRef(false)

  function touch({ button, pointerId }: PointerEvent) {
    if (disabled || button !== 0) return
    held.current.add(pointerId)
    setPressed(true)
  }

  function letGo({ pointerId }: PointerEvent) {
    const wasHeld = held.current.delete(pointerId)
    if (wasHeld) setPressed(false)
    return wasHeld
  }

  function release(event: PointerEvent) {
    isFollowedByClick.current = true
    setTimeout(() => {
      isFollowedByClick.current = false
    })
    if (!letGo(event) || disabled) return
    const { currentTarget, clientX: x, clientY: y } = event
    const { left, right, top, bottom } = currentTarget.getBoundingClientRect()
    if (Math.max(left - x, x - right, top - y, y - bottom) > SLIP) return
    onPress()
  }

  // Keyboards and screen readers click without a pointer, or with one that they make up (test: "a screen
  // reader presses a key once").
  function click() {
    if (!isFollowedByClick.current && !disabled) onPress()
  }

  return (
    <button
      type="button"
      aria-label={label}
      aria-disabled={disabled}
      aria-pressed={isSelected}
      data-testid={testID}
      onPointerDown={touch}
      onPointerUp={release}
      onPointerLeave={letGo}
      // Or the browser would play the tap again as that of a mouse (Chromium 156).
      onTouchEnd={(event) => event.cancelable && event.preventDefault()}
      onClick={click}
      // The focus stays on the cell.
      onMouseDown={(event) => event.preventDefault()}
      onContextMenu={(event) => event.preventDefault()}
      style={{ ...slot, cursor: disabled ? 'default' : 'pointer' }}
    >
      <View style={[face, styles.face, isPressed && { backgroundColor: pressedColor }]}>
        {children}
      </View>
    </button>
  )
}

// Otherwise a mouse would leave the face for the button, and come back, with every press.
const styles = StyleSheet.create({ face: { pointerEvents: 'none' } })

const slot: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'stretch',
  flex: 1,
  minWidth: 0,
  padding: 0,
  border: 0,
  background: 'none',
  outlineOffset: -3,
  touchAction: 'none',
  userSelect: 'none',
  WebkitUserSelect: 'none',
  WebkitTapHighlightColor: 'transparent',
}
