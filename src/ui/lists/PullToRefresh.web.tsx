import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Pressable, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { swallowClick } from '../components/gestures/swallowClick'
import { Spinner } from '../feedback/Spinner'
import { Icon } from '../icons/Icon'
import { Radius } from '../layout/radius'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { useTheme } from '../theme/ThemeContext'
import { type PullToRefreshProps, useRefreshing } from './useRefreshing'

const SIDE = 44
/** How far the indicator travels; the pointer goes twice as far. */
const TRAVEL = 56
const SLACK = 10

/** The `refreshControl` of a list: a finger or the mouse pulls it down, the Tab key uncovers it. */
export function PullToRefresh({ onRefresh, children }: PullToRefreshProps) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(themed)
  const { isRefreshing, refresh } = useRefreshing(onRefresh)
  const [isFocused, setFocused] = useState(false)
  const frame = useRef<ComponentRef<typeof View>>(null)
  const [pulled, setPulled] = useState(0)
  const release = useEffectEvent(refresh)

  useEffect(() => {
    const list = (frame.current as unknown as HTMLElement).lastElementChild as HTMLElement
    return followPull(list, setPulled, () => release())
  }, [])

  const shown = isRefreshing || isFocused ? TRAVEL : pulled
  return (
    <View ref={frame} style={[styles.frame, NO_LAYER]}>
      <Pressable
        role="button"
        aria-label={t('common.button.refresh')}
        style={[styles.indicator, { transform: [{ translateY: shown - SIDE }] }]}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onPress={refresh}
      >
        {isRefreshing ? (
          <Spinner size="small" />
        ) : (
          <Icon name="refresh" size={22} color={shown < TRAVEL ? colors.Inactive : colors.Font} />
        )}
      </Pressable>
      {children}
    </View>
  )
}

/** Not by pointer events, which end as soon as the browser takes a touch for scrolling (Chromium 156). */
function followPull(list: HTMLElement, onMove: (pulled: number) => void, onRelease: () => void) {
  const listening = new AbortController()
  const options = { signal: listening.signal, passive: true }
  const pointOf = (event: MouseEvent | TouchEvent) =>
    'touches' in event ? event.touches[0]! : event
  let start: { clientX: number; clientY: number } | undefined
  let pulled = 0

  function begin(event: MouseEvent | TouchEvent) {
    const { clientX, clientY } = pointOf(event)
    const isOtherButton = 'button' in event && event.button !== 0
    start = list.scrollTop <= 0 && !isOtherButton ? { clientX, clientY } : undefined
  }

  function move(event: MouseEvent | TouchEvent) {
    if (!start) return
    const { clientX, clientY } = pointOf(event)
    const down = clientY - start.clientY
    if (pulled === 0) {
      const isOtherGesture = down < -SLACK || Math.abs(clientX - start.clientX) > SLACK
      if (isOtherGesture) return cancel()
      if (down < SLACK) return
      swallowClick()
    }
    getSelection()?.removeAllRanges()
    pulled = Math.min(Math.max(down / 2, 1), TRAVEL)
    onMove(pulled)
  }

  function end() {
    if (pulled === TRAVEL) onRelease()
    cancel()
  }

  function cancel() {
    start = undefined
    pulled = 0
    onMove(0)
  }

  // Or a phone's browser would reload the whole page.
  list.style.overscrollBehaviorY = 'contain'
  list.addEventListener('touchstart', begin, options)
  list.addEventListener('mousedown', begin, options)
  addEventListener('touchmove', move, options)
  addEventListener('mousemove', move, options)
  addEventListener('touchend', end, options)
  addEventListener('mouseup', end, options)
  addEventListener('touchcancel', cancel, options)
  // A text or a picture is being dragged, and no release will tell of its end.
  list.addEventListener('dragstart', cancel, options)
  return () => listening.abort()
}

/** A header that sticks lies over the whole frame, and the button in turn over the header. */
const NO_LAYER = { zIndex: 'auto' } as object

const themed = createStyleSheet((colors) => ({
  frame: { flex: 1, overflow: 'hidden' },
  indicator: {
    position: 'absolute',
    // A header that sticks has 2.
    zIndex: 3,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: Radius.Full,
    backgroundColor: colors.Gray(4),
  },
}))
