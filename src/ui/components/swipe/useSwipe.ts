/*
 * Turns a horizontal pan into the offset of a row and into the side that rests open. While the
 * finger moves, worklets write `offset` directly; at the end they hand over to the React side,
 * where `release` asks the swipe rules and `settle` stores the side and animates to its resting
 * place. Offsets and travel count as if the layout ran left to right, and `direction` mirrors them
 * on the way in and out. Rows under one provider share the key last opened, and a row closes when
 * another key appears there.
 */
import { useState } from 'react'
import { GestureStateManager, PointerType, usePanGesture } from 'react-native-gesture-handler'
import {
  clamp,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { useSingleSwipeable } from '../../contexts/singleSwipeable'
import { curve } from '../../theme/motion'
import { flingSpeed } from '../gestures/flingSpeed'
import { swallowClick } from '../gestures/swallowClick'
import { useScreenBlur } from '../useScreenBlur'
import {
  FIRING_DISTANCE,
  FRICTION,
  firesLeftAction,
  restingOffset,
  type Side,
  sideAfter,
} from './swipeRules'

/** Left to the system's gesture for going back. */
const EDGE = 15

interface Options {
  itemKey?: string
  hasLeft: boolean
  hasRight: boolean
  /** With it the left panel never stays open: the swipe itself is the action. */
  onLeftFired?: () => void
  onOpen?: () => void
}

const isTextField = (x: number, y: number) =>
  document.elementFromPoint(x, y)?.matches('input, textarea') === true

const tick = () => HapticFeedback.TriggerIos('impactLight')

/** Slides a row sideways under the finger and keeps track of the side that is open. */
export function useSwipe({ itemKey, hasLeft, hasRight, onLeftFired, onOpen }: Options) {
  const [side, setSide] = useState<Side>()
  const offset = useSharedValue(0)
  const shared = useSingleSwipeable()
  // Outside a provider there is only an empty record, and rows open independently.
  const lastOpened = 'get' in shared ? shared : undefined
  const direction = app.isRTL() ? -1 : 1
  // The tick marks the point of firing for rows that have a right panel as well as a left action
  // that fires.
  const ticks = hasRight && Boolean(onLeftFired)

  function settle(next?: Side) {
    setSide(next)
    offset.set(withTiming(restingOffset(next), { duration: 220, easing: curve }))
    // Closing, or returning to the side already open, announces nothing: a canceled drag settles
    // on `side` again and must not call `onOpen`.
    if (!next || next === side) return
    lastOpened?.set(itemKey)
    onOpen?.()
  }

  const close = () => settle()
  // With no side this answers `hasRight`, which doesn't matter to `release`, as it settles on
  // undefined either way.
  const canOpen = (next?: Side) => (next === 'left' ? hasLeft : hasRight)

  // Velocity decides which side opens, but firing goes by distance alone. A closed row pulled by
  // 40 with `onLeftFired` set reaches 40 / 1.1, about 36, so the rule says left; `springsBack`
  // closes it instead, and as 40 is beyond 32 the action runs.
  function release(travel: number, velocity: number) {
    const swipe = { from: side, travel, velocity }
    const next = sideAfter(swipe)
    const springsBack = next === 'left' && onLeftFired && side !== 'left'
    settle(canOpen(next) && !springsBack ? next : undefined)
    if (firesLeftAction(swipe)) onLeftFired?.()
  }

  const gesture = usePanGesture({
    enabled: hasLeft || hasRight,
    activeOffsetX: [-10, 10],
    failOffsetY: [-14, 14],
    // @ts-expect-error Given to the detector, as typed, it is lost at the next setup (react-native-gesture-handler 3.3).
    touchAction: 'pan-y',
    hitSlop: direction > 0 ? { left: -EDGE } : { right: -EDGE },
    onBegin({ handlerTag, pointerType, absoluteX, absoluteY }) {
      'worklet'
      // In a field a mouse selects text.
      if (isWeb && pointerType === PointerType.MOUSE && isTextField(absoluteX, absoluteY))
        GestureStateManager.fail(handlerTag)
    },
    onActivate() {
      'worklet'
      scheduleOnRN(swallowClick)
    },
    onUpdate({ translationX }) {
      'worklet'
      // Starts from the resting place of the open side, so a drag on an open row goes on from
      // there without a jump.
      const pulled = restingOffset(side) + (direction * translationX) / FRICTION
      // A side without a panel can't be uncovered: without a left one, for instance, the offset
      // stops at 0.
      const next = clamp(pulled, hasRight ? -Infinity : 0, hasLeft ? Infinity : 0)
      // Compares with the offset before this update, so it has to come before `offset.set`. It
      // ticks on crossing the distance either way.
      if (ticks && next > FIRING_DISTANCE !== offset.get() > FIRING_DISTANCE) scheduleOnRN(tick)
      offset.set(next)
    },
    onDeactivate({ translationX, velocityX, canceled }) {
      'worklet'
      if (canceled) scheduleOnRN(settle, side)
      else scheduleOnRN(release, direction * translationX, direction * flingSpeed(velocityX))
    },
  })

  useAnimatedReaction(
    () => lastOpened?.get(),
    (key, before) => {
      // `before` is null on the first run, so a row doesn't close merely because a key was there
      // already. Its own key is passed over, as `settle` has just set it.
      if (side && before !== null && key !== before && key !== itemKey) scheduleOnRN(close)
    },
  )
  useScreenBlur(close)

  // The offset is positive where the left panel shows; right to left, the same value moves the row
  // the other way.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: direction * offset.get() }],
  }))

  return { side, gesture, sliding, close, open: (next: Side) => canOpen(next) && settle(next) }
}
