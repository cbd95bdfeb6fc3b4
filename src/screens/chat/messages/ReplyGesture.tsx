/*
 * Wraps a message so that a sideways drag, a row action or, on the web, a button beside the bubble
 * calls `onReply`. The pan callbacks are worklets that write the distance to `travel`, from which
 * the bubble's animated style is derived, and they reach ordinary functions through
 * `scheduleOnRN`. Hover and focus are plain React state, since they only decide whether the button
 * shows its icon. `disabled` turns off all three ways of replying.
 */
import { type PropsWithChildren, useState } from 'react'
import { type PointerEvent, StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useLocalize } from '#/localization/LocalizationContext'
import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { Radius, ThemedIcon, ThemedTouchable } from '#/ui'
import { swallowClick } from '#/ui/components/gestures/swallowClick'
import { RowActions } from '#/ui/contexts/rowActions'

interface Props extends PropsWithChildren {
  isMe: boolean
  disabled: boolean
  onReply(): void
}

/** A wide window asks for no longer a swipe than a large phone. */
const LONGEST_SWIPE = 130

const tick = () => HapticFeedback.TriggerIos('impactLight')

/** Swiping a message away from its sender's side answers it. Mouse and keyboard get a button too. */
export function ReplyGesture({ isMe, disabled, onReply, children }: Props) {
  const { t } = useLocalize()
  // The distance to pass for a reply: a window 390 wide asks for 117, while one 1000 wide would
  // give 300 and is held at 130.
  const replyOffset = Math.min(0.3 * useWindowDimensions().width, LONGEST_SWIPE)
  // The sign of a valid swipe. Left to right, an own message gives `true === false`, so -1 and a
  // swipe to the left; a received one gives 1. Right to left swaps the two.
  const direction = isMe === app.isRTL() ? 1 : -1
  // Distance dragged in the valid direction, whatever the side, so it can be compared with
  // `replyOffset` without minding signs.
  const travel = useSharedValue(0)
  const [isHovered, setHovered] = useState(false)

  const gesture = usePanGesture({
    enabled: !disabled,
    maxPointers: 1,
    // @ts-expect-error The types want it at the detector, which loses it at the next setup
    // (gesture-handler 3.3). A finger on a bubble then could not scroll.
    touchAction: 'pan-y',
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate() {
      'worklet'
      scheduleOnRN(swallowClick)
    },
    onUpdate({ translationX }) {
      'worklet'
      // A drag the wrong way counts as zero, so the bubble stays where it is.
      const next = Math.max(0, direction * translationX)
      // Ticks only on crossing the threshold, so the old value must be read before `travel.set`.
      // With a threshold of 117, going from 110 to 120 ticks and from 120 to 125 does not; going
      // back and crossing again ticks anew.
      if (next > replyOffset && travel.get() <= replyOffset) scheduleOnRN(tick)
      travel.set(next)
    },
    onDeactivate({ translationX, canceled }) {
      'worklet'
      // What counts is where the finger is at the end: a swipe drawn back below the threshold, or
      // cancelled, sends no reply. The bubble slides back in either case.
      if (!canceled && direction * translationX > replyOffset) scheduleOnRN(onReply)
      travel.set(withTiming(0, { duration: 100 }))
    },
  })
  // The bubble follows at half the finger's distance, so a drag of 120 moves it by 60.
  const following = useAnimatedStyle(() => ({
    transform: [{ translateX: (direction * travel.get()) / 2 }],
  }))

  // Touches raise pointer events too, so only a mouse may bring up the button.
  const hovering = {
    onPointerEnter: ({ nativeEvent }: PointerEvent) =>
      setHovered(nativeEvent.pointerType === 'mouse'),
    onPointerLeave: () => setHovered(false),
  }

  return (
    <View {...(isWeb && hovering)} style={isMe ? styles.atEnd : styles.atStart}>
      <GestureDetector gesture={gesture}>
        <Animated.View style={[styles.content, isMe ? styles.atEnd : styles.atStart, following]}>
          <RowActions
            actions={disabled ? [] : [{ label: t('social.comments.reply'), onPress: onReply }]}
          >
            {children}
          </RowActions>
          {isWeb && !disabled && <ReplyButton {...{ isMe, isHovered, onReply }} />}
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

/**
 * The button stays mounted while its icon is hidden, so that the keyboard can still focus it and
 * thereby reveal it. Until then the `hidden` style lets the pointer pass through. The offset of
 * -44 equals its width and puts it just outside the bubble, on the side facing the middle of the
 * chat.
 */
function ReplyButton(props: Pick<Props, 'isMe' | 'onReply'> & { isHovered: boolean }) {
  const { t } = useLocalize()
  const [isFocused, setFocused] = useState(false)
  const isShown = props.isHovered || isFocused
  return (
    <ThemedTouchable
      aria-label={t('social.comments.reply')}
      onPress={props.onReply}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.button, props.isMe ? { start: -44 } : { end: -44 }, !isShown && styles.hidden]}
    >
      {isShown && <ThemedIcon inactive name="arrow-undo" size={18} />}
    </ThemedTouchable>
  )
}

const styles = StyleSheet.create({
  atStart: { alignItems: 'flex-start' },
  atEnd: { alignItems: 'flex-end' },
  content: { maxWidth: '100%' },
  button: {
    position: 'absolute',
    bottom: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
  },
  hidden: { pointerEvents: 'none' },
})
