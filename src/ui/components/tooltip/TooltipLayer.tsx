/*
 * Draws the bubble, its pointer and, on request, a dimmed screen with a lit copy of the anchor. It
 * takes two passes: the bubble is laid out unseen, then its measured size gives the final place
 * and starts the fade. `presence` runs from 0 to 1 and back, and drives both the dimming and the
 * slide. Touches in the bubble or the copy are kept from the provider, so they don't close the
 * tooltip as they begin.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'
import { Radius } from '../../layout/radius'
import { useLiveText } from '../../text/useLiveText'
import { curve } from '../../theme/motion'
import { useTheme } from '../../theme/ThemeContext'
import { CLIPPED } from '../clipped'
import { keepFocus } from '../sheets/keepFocus'
import { type Area, computeTooltipPosition, POINTER, SCREEN_MARGIN } from './computeTooltipPosition'
import { type PopoverProps, PopoverView, popoverTexts } from './PopoverView'
import { onTouchBegin } from './TooltipProvider'

/**
 * `useTooltip` keeps the anchor for the same time after closing, so that the layer is still
 * mounted while it fades out.
 */
export const FADE_DURATION = 250
const SLIDE = 8
const MAX_WIDTH = 420

interface Props extends PopoverProps {
  isOpen: boolean
  anchor: Area
  hasCross: boolean
  close: () => void
  /** With it the screen is dimmed around this copy of the anchor. */
  anchorCopy?: ReactNode
  disableChildInteraction?: boolean
}

/**
 * Without this, the provider would take a touch in the bubble for one beside it and close an
 * 'unrestricted' tooltip before a link in there is pressed.
 */
const keepingTouches = onTouchBegin((event) => event.stopPropagation())

/** An open tooltip over the whole window. */
export function TooltipLayer(props: Props) {
  const { isOpen, anchor, anchorCopy, disableChildInteraction, ...popover } = props
  const { colors } = useTheme()
  const window = useWindowDimensions()
  const [size, setSize] = useState({ width: 0, height: 0 })
  // At first the size is 0 by 0 and the place provisional. `isAbove` depends on the anchor and the
  // window alone, so the side doesn't flip once the size is known.
  const { isAbove, bubble, pointerStart } = computeTooltipPosition(anchor, size, window)
  // A window 390 wide leaves 370 between the margins; from 440 on, the limit of 420 holds.
  const maxWidth = Math.min(MAX_WIDTH, window.width - 2 * SCREEN_MARGIN)
  const isShown = isOpen && size.width > 0
  // The copy closes the tooltip when the touch ends, not when it begins, and does so in either
  // dismiss mode.
  const closingAtRelease = isWeb ? { onPointerUp: props.close } : { onTouchEnd: props.close }
  const presence = useSharedValue(0)
  const { title, description } = popoverTexts(props.popover)
  // In a browser the bubble is read because it takes the focus.
  useLiveText(isShown ? [title, description].filter(Boolean).join('. ') : undefined)

  useEffect(() => {
    presence.set(withTiming(isShown ? 1 : 0, { duration: FADE_DURATION, easing: curve }))
  }, [isShown, presence])

  // Tab would walk on behind the hint, unseen and unheard.
  const bubbleRef = useRef<ComponentRef<typeof View>>(null)
  useEffect(() => {
    if (!isWeb) return
    return keepFocus(bubbleRef.current as unknown as HTMLElement, document.activeElement)
  }, [])

  const fading = useAnimatedStyle(() => ({ opacity: presence.get() }))
  // The bubble moves towards its anchor as it appears: one above starts 8 higher, one below 8
  // lower. Halfway, at 0.5, it is 4 away.
  const sliding = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (isAbove ? -SLIDE : SLIDE) * (1 - presence.get()) }],
  }))

  return (
    <View style={[styles.layer, CLIPPED]}>
      {anchorCopy ? (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            colors.isDark ? styles.dimmedDark : styles.dimmedLight,
            fading,
          ]}
        >
          <View
            aria-hidden
            style={[styles.lit, { backgroundColor: colors.Background }, anchor]}
            {...keepingTouches}
            {...closingAtRelease}
          >
            {anchorCopy}
            {disableChildInteraction && <View style={StyleSheet.absoluteFill} />}
          </View>
        </Animated.View>
      ) : null}
      {/* The bubble's width must not depend on its place, which depends on its width. */}
      <View style={[styles.room, bubble, { width: maxWidth }]}>
        <Animated.View
          ref={bubbleRef}
          role="tooltip"
          tabIndex={isWeb ? -1 : undefined}
          style={[{ maxWidth }, sliding]}
          onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
          {...keepingTouches}
        >
          <PopoverView {...popover} />
          <View
            style={[
              styles.pointer,
              isAbove ? styles.pointingDown : styles.pointingUp,
              { start: pointerStart, borderBottomColor: colors.Gray(5) },
            ]}
          />
        </Animated.View>
      </View>
    </View>
  )
}

/**
 * With 'box-none' the layer and the room let touches through to what lies beneath, while their
 * children still receive them. The pointer is a box without content whose coloured bottom border
 * forms a triangle pointing up; for a bubble above the anchor it is turned round.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  dimmedDark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  dimmedLight: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  lit: { position: 'absolute', borderRadius: Radius.Small },
  room: { position: 'absolute', alignItems: 'flex-start', pointerEvents: 'box-none' },
  pointer: {
    position: 'absolute',
    borderLeftWidth: POINTER.width / 2,
    borderRightWidth: POINTER.width / 2,
    borderBottomWidth: POINTER.height,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  pointingUp: { bottom: '100%' },
  pointingDown: { top: '100%', transform: [{ rotate: '180deg' }] },
})
