/*
 * Turns the position of a thumb, in points, into one of several equal segments and reports the
 * changes. The shared value thumb is what everything hangs on: dragging, keys, screen reader steps
 * and the entrance animation write it, while the track and the thumb's styles read it. The pan
 * callbacks are worklets, and reach crosses over to React through report only when the segment
 * differs from the last one stored. Nothing has a real place until onLayout has delivered the
 * width.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { type KeyDownEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, {
  cancelAnimation,
  clamp,
  Easing,
  interpolateColor,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { HapticFeedback } from '#/services/haptics'
import { Colors, Radius, useTheme } from '#/ui'
import { readerSteps } from '#/ui/components/gestures/readerSteps'
import { LeftToRight } from '../LeftToRight'
import { HEIGHT, SliderTrack } from './SliderTrack'
import { useGradientColors } from './useGradientColors'

interface Props {
  label: string
  /** The number of segments, which count from 0. */
  steps: number
  /** Where the thumb comes to rest at first, in percent of the width. */
  defaultValue: number
  /** In percent of the width. */
  safeRange: readonly [number, number]
  onChangeValue: (segment: number) => void
  /** Also reports the segments that the thumb passes without a finger. */
  interactiveOnMount?: boolean
  /** The thumb can be dragged, but returns, and segment 0 is reported. */
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Larger than the 30-point thumb, to be easier to hit. The area starts half its size, 22 points,
 * to the left, so that translateX puts its centre on the value.
 */
const THUMB_AREA = 44
const SWELL = { duration: 300, dampingRatio: 1 }
const keySteps: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 }

/**
 * Used for the thumb and both edges of the safe range, so that they set off and arrive together.
 */
const entering = (to: number) =>
  withDelay(200, withTiming(to, { duration: 750, easing: Easing.bezier(0.5, 0.1, 0.1, 1) }))

/** A slider of intensity, cut into segments, with a range that is marked as safe. */
export function MagicSlider(props: Props) {
  const { label, steps, defaultValue, onChangeValue, interactiveOnMount, disabled, style } = props
  const [low, high] = props.safeRange
  const { colors } = useTheme()
  const gradient = useGradientColors()
  const [width, setWidth] = useState(0)
  // With 10 steps, 55 percent falls in segment 5. A default of 100 percent would give 10, one past
  // the last segment, hence the minimum.
  const [shownSegment, showSegment] = useState(
    Math.min(Math.floor((defaultValue / 100) * steps), steps - 1),
  )
  const home = (defaultValue / 100) * width
  const thumb = useSharedValue(0)
  const dragStart = useSharedValue(0)
  const segment = useSharedValue(0)
  const held = useSharedValue(0)
  const safeFrom = useSharedValue(0)
  const safeTo = useSharedValue(0)

  // As an effect event it reads the latest home without depending on it: the entrance plays again
  // when the width changes, but not when defaultValue does.
  const enter = useEffectEvent(() => {
    thumb.set(0)
    safeTo.set(width)
    thumb.set(entering(home))
  })
  useEffect(() => {
    if (width > 0) enter()
  }, [width])
  // Has to stand after the effect above. On a new width that one has just put safeTo at the right
  // edge, from where it now slides in. When only the range changes, the edges glide on from where
  // they are.
  useEffect(() => {
    safeFrom.set(entering((low / 100) * width))
    safeTo.set(entering((high / 100) * width))
  }, [low, high, width, safeFrom, safeTo])

  function report(reached: number) {
    HapticFeedback.TriggerIos('impactHeavy')
    showSegment(reached)
    onChangeValue(reached)
  }

  // At a width of 300 with 10 steps, x = 95 gives floor(3.17) = 3. The far end, x = 300, would
  // give 10 and is clamped to 9.
  function segmentAt(x: number) {
    'worklet'
    return clamp(Math.floor((x / width) * steps), 0, steps - 1)
  }

  function reach(x: number) {
    'worklet'
    const reached = segmentAt(x)
    // Before the first layout segmentAt divides by zero, so its result must be neither stored nor
    // reported.
    if (width === 0 || reached === segment.get()) return
    segment.set(reached)
    scheduleOnRN(report, reached)
  }

  // Follows the thumb through animations as well. In a drag onUpdate calls reach too, but the
  // comparison with the stored segment keeps one segment from being reported twice in a row.
  useAnimatedReaction(
    () => thumb.get(),
    (x) => {
      if (interactiveOnMount) reach(x)
    },
  )

  const pan = usePanGesture({
    maxPointers: 1,
    minDistance: 0,
    // The running animation is stopped first, so that the drag starts from where the thumb was
    // caught.
    onBegin() {
      'worklet'
      cancelAnimation(thumb)
      dragStart.set(thumb.get())
      held.set(withSpring(1, SWELL))
      scheduleOnRN(feelGrip)
    },
    onUpdate({ translationX }) {
      'worklet'
      // Counted from the start of the drag, not added up step by step: a finger that has run 50
      // points past the end must come back those 50 before the thumb moves again.
      const x = clamp(dragStart.get() + translationX, 0, width)
      thumb.set(x)
      reach(x)
    },
    onFinalize() {
      'worklet'
      held.set(withSpring(0, SWELL))
      // An enabled slider leaves the thumb where it was let go, without snapping to the middle of
      // a segment.
      if (!disabled) return
      thumb.set(withTiming(home, { duration: 300 }))
      segment.set(0)
      scheduleOnRN(report, 0)
    },
  })

  // Lands in the middle of a segment, clear of rounding at the borders. One step up from segment 3
  // of 10, at a width of 300, gives (4 + 0.5) / 10 × 300 = 135.
  function moveBy(segments: number) {
    if (disabled) return
    const target = clamp(segmentAt(thumb.get()) + segments, 0, steps - 1)
    const x = ((target + 0.5) / steps) * width
    thumb.set(x)
    reach(x)
  }

  // Keys without an entry in keySteps keep their usual effect, as preventDefault is not reached
  // for them.
  function pressKey(event: KeyDownEvent) {
    const segments = keySteps[event.nativeEvent.key]
    if (segments === undefined) return
    event.preventDefault()
    moveBy(segments)
  }

  // Spaces the colours evenly: seven of them over 300 points stand at 0, 50, 100 and so on up to
  // 300. Before the layout a width of 1 keeps the stops rising instead of all being 0.
  const stops = gradient.map((_, index) => (index / (gradient.length - 1)) * (width || 1))
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: thumb.get() }] }))
  const tinted = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(thumb.get(), stops, gradient),
  }))
  const ring = colors.isDark ? colors.Font : colors.Appearance

  return (
    <LeftToRight
      style={[styles.slider, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <SliderTrack {...{ width, steps, thumb, safeFrom, safeTo, held }} />
      <GestureDetector gesture={pan}>
        <Animated.View
          accessible
          tabIndex={0}
          role="slider"
          aria-label={label}
          aria-valuemin={0}
          aria-valuemax={steps - 1}
          aria-valuenow={shownSegment}
          {...readerSteps(moveBy)}
          onKeyDown={pressKey}
          style={[styles.thumbArea, sliding]}
        >
          <Animated.View style={[styles.thumb, { borderColor: ring }, tinted]} />
        </Animated.View>
      </GestureDetector>
    </LeftToRight>
  )
}

const feelGrip = () => HapticFeedback.TriggerIos('impactMedium')

const styles = StyleSheet.create({
  slider: { height: HEIGHT, justifyContent: 'center' },
  thumbArea: {
    position: 'absolute',
    left: -THUMB_AREA / 2,
    width: THUMB_AREA,
    height: THUMB_AREA,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumb: { width: 30, height: 30, borderWidth: 6, borderRadius: Radius.Full, ...Colors.shadow(3) },
})
