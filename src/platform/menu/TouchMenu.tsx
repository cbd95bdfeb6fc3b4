import {
  type ComponentRef,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { systemKeyboard } from '../systemKeyboard'
import type { MenuAnchor, MenuProps } from './types'

const LONG_PRESS = 400
/** How far a finger may stray without meaning a scroll. */
const STRAY = 10

/** The last touch that counted for a menu: others around that menu must not open as well. */
let taken: object | undefined

/** Watches the touches of its content, which goes on to react to them. */
export function TouchMenu(props: MenuProps) {
  const { title, actions, dropdownMenuMode: isDropdown = false, disabled } = props
  const { onPress, Popup, style, children } = props
  const content = useRef<ComponentRef<typeof View>>(null)
  const touch = useRef<{ x: number; y: number; timer?: ReturnType<typeof setTimeout> }>(null)
  const [anchor, setAnchor] = useState<MenuAnchor>()

  function open() {
    content.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }))
  }

  function start({ nativeEvent }: GestureResponderEvent) {
    // A second finger means something else.
    stop()
    if (nativeEvent === taken || nativeEvent.touches.length > 1) return
    taken = nativeEvent
    const timer = isDropdown ? undefined : setTimeout(open, LONG_PRESS)
    touch.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, timer }
  }

  function stop() {
    clearTimeout(touch.current?.timer)
    touch.current = null
  }

  function move({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    const start = touch.current
    if (start && Math.hypot(pageX - start.x, pageY - start.y) > STRAY) stop()
  }

  function end() {
    if (isDropdown && touch.current) open()
    stop()
  }

  useEffect(() => () => clearTimeout(touch.current?.timer), [])

  // The menu's window closes the keyboard, and the content may move into the keyboard's place. The menu
  // follows once that is drawn, which happens together with the new count.
  const isOpen = anchor !== undefined
  const [closings, countClosing] = useReducer((count: number) => count + 1, 0)
  useEffect(() => (isOpen ? systemKeyboard.onHide(countClosing) : undefined), [isOpen])
  const follow = useEffectEvent(open)
  useLayoutEffect(() => {
    if (closings > 0) follow()
  }, [closings])

  const touches = { onTouchStart: start, onTouchMove: move, onTouchEnd: end, onTouchCancel: stop }
  return (
    <View
      ref={content}
      style={style}
      {...(!disabled && touches)}
      // Screen readers and keyboards press the content without a touch.
      onClick={isDropdown && !disabled ? open : undefined}
    >
      {children}
      {anchor && (
        // The popup has a window of its own, but its presses would bubble up to here and open it again.
        <View onTouchStart={keepWithin} onClick={keepWithin} style={styles.popup}>
          <Popup
            title={title}
            actions={actions}
            anchor={anchor}
            isDropdown={isDropdown}
            onPress={onPress}
            onClose={() => setAnchor(undefined)}
          />
        </View>
      )}
    </View>
  )
}

const keepWithin = (event: { stopPropagation: () => void }) => event.stopPropagation()

const styles = StyleSheet.create({ popup: { position: 'absolute' } })
