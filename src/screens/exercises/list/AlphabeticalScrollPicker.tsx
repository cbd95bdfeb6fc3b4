/*
 * Draws a column of letters and turns a drag, a key press or a screen reader's step into a jump of
 * the list. All of these go through `jump`, which reports a letter only when it differs from the
 * last one and holds it until `release`. While nothing is held, the marked letter comes from the
 * store in `value`, which follows the list. `release` writes the last jumped letter into that
 * store, so the mark stays put until the list reports a new position.
 */
import { memo, useRef, useState } from 'react'
import { type KeyDownEvent, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { type StoreApi, useStore } from 'zustand'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { createStyleSheet, Radius, Text, useStyles } from '#/ui'
import { readerSteps } from '#/ui/components/gestures/readerSteps'
import { letterAt, lettersFor, nextLetter } from './letters'
import { PICKER_WIDTH } from './measures'

interface Props {
  activeLetters: readonly string[]
  /** The letter of the list's position. A store, so that scrolling redraws the picker alone. */
  value: StoreApi<string | undefined>
  onChange: (letter: string) => void
}

/**
 * The height a letter gets when there is room: 26 letters ask for 26 * 17 = 442.
 */
const BAND = 17
const BUBBLE = 54
/**
 * Used both upwards from the finger and inwards from the edge. With the finger at y = 100 the
 * bubble's top is at 40 and its foot at 40 + 54 = 94, so it stays clear of the finger.
 */
const BUBBLE_DISTANCE = 60

/** A column of letters that the list follows while a finger slides over it. */
export function AlphabeticalScrollPicker({ activeLetters, value, onChange }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const letters = lettersFor(activeLetters)
  // Until the list has reported a position, the first letter of the column that has entries is
  // marked, or 'A' if none has.
  const shown = useStore(value) ?? letters.find((letter) => activeLetters.includes(letter)) ?? 'A'
  // While a finger is down it decides: the list cannot bring its last sections to the top.
  const [held, setHeld] = useState<string>()
  // A ref, since it must be up to date at once: several touch events can arrive before the next
  // redraw, and `release` may read it right after `jump` in the same handler.
  const lastJump = useRef<string>(undefined)
  const current = held ?? shown
  // A low window squeezes the column.
  const height = useRef(BAND * letters.length)
  const bubbleY = useSharedValue(0)
  const opacity = useSharedValue(0)

  function jump(letter: string | undefined) {
    // Letters without a section are passed over, so sliding across them keeps the previous letter
    // held. Moving within one band gives the same letter again and must not scroll or vibrate
    // anew.
    if (!letter || letter === lastJump.current || !activeLetters.includes(letter)) return
    lastJump.current = letter
    setHeld(letter)
    HapticFeedback.TriggerIos('impactMedium')
    onChange(letter)
  }

  function follow({ y }: { y: number }) {
    const letter = letterAt(letters, y, height.current)
    // Where `letterAt` finds no letter, the bubble stays at its last place.
    if (letter) bubbleY.set(y)
    jump(letter)
  }

  function release() {
    opacity.set(withTiming(0))
    // If no jump took place, as after a touch on a letter without entries, the store keeps the
    // list's own letter.
    if (lastJump.current) value.setState(lastJump.current)
    lastJump.current = undefined
    setHeld(undefined)
  }

  const pan = usePanGesture({
    runOnJS: true,
    minDistance: 0,
    // With a minimum distance of 0 a plain tap counts too. The shown letter is held first, so that
    // the mark stays still even if the touched letter has no entries; if it has, `follow` replaces
    // it at once.
    onBegin(touch) {
      opacity.set(withTiming(1, { duration: 100 }))
      setHeld(shown)
      follow(touch)
    },
    onUpdate: follow,
    onFinalize: release,
  })

  // Counts from `current`, so repeated arrow presses go on from the held letter and not from where
  // the list ended up. After a key press the letter stays held until the column loses the focus.
  const step = (by: 1 | -1) => jump(nextLetter(letters, current, by, activeLetters))

  function pressKey(event: KeyDownEvent) {
    const { key } = event.nativeEvent
    // Other keys are tried as letters: 'm' becomes 'M' and jumps if there is such a section, while
    // 'Tab' becomes 'TAB' and is dropped by `jump`.
    if (key !== 'ArrowDown' && key !== 'ArrowUp') return jump(key.toUpperCase())
    // Keeps the arrow from scrolling the page as well in a browser. It comes after the check
    // above, so that Tab can still move the focus.
    event.preventDefault()
    step(key === 'ArrowDown' ? 1 : -1)
  }

  const bubble = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: bubbleY.get() - BUBBLE_DISTANCE }],
  }))

  return (
    <View style={styles.room}>
      <GestureDetector gesture={pan}>
        <View
          accessible
          role="slider"
          tabIndex={0}
          aria-label={t('exercise_filters.alphabetically')}
          aria-valuemin={0}
          aria-valuemax={letters.length - 1}
          aria-valuenow={Math.max(0, letters.indexOf(current))}
          aria-valuetext={current}
          {...readerSteps((by) => {
            // A reader's step has no finger that lifts afterwards, so the hold is ended straight
            // away.
            step(by)
            release()
          })}
          onKeyDown={pressKey}
          onBlur={release}
          onLayout={({ nativeEvent }) => {
            // The bands share the column evenly, so `letterAt` needs the real height: 26 letters
            // squeezed into 260 have bands of 10, not 17.
            height.current = nativeEvent.layout.height
          }}
          style={[styles.column, { height: BAND * letters.length }]}
        >
          {letters.map((letter) => (
            <Letter
              key={letter}
              letter={letter}
              isActive={activeLetters.includes(letter)}
              isCurrent={letter === current}
            />
          ))}
          <Animated.View aria-hidden style={[styles.bubble, bubble]}>
            <Text variant="title1" weight="900">
              {current}
            </Text>
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  )
}

/**
 * The props are plain values, so when the mark moves only the letter that loses it and the one
 * that gains it are drawn again.
 */
const Letter = memo(function Letter(props: {
  letter: string
  isActive: boolean
  isCurrent: boolean
}) {
  const { letter, isActive, isCurrent } = props
  const styles = useStyles(themed)
  return (
    <View style={styles.band}>
      <View style={[styles.dot, isCurrent && styles.currentDot]} />
      <Text
        variant="caption2"
        weight={isActive ? '700' : '400'}
        color={isActive ? 'primary' : 'inactive'}
        style={styles.letter}
      >
        {letter}
      </Text>
    </View>
  )
})

const themed = createStyleSheet((colors) => ({
  room: {
    position: 'absolute',
    top: 4,
    bottom: 55,
    end: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  column: {
    width: PICKER_WIDTH,
    flexShrink: 1,
    cursor: 'pointer',
    outlineOffset: -2,
  },
  band: { flex: 1, flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  dot: { width: 4, height: 4, marginStart: 2, borderRadius: Radius.Full },
  currentDot: { backgroundColor: colors.Primary },
  letter: { width: 14, textAlign: 'center' },
  bubble: {
    position: 'absolute',
    top: 0,
    end: BUBBLE_DISTANCE,
    width: BUBBLE,
    height: BUBBLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
    borderWidth: 1,
    borderColor: colors.Border,
    backgroundColor: colors.BackgroundSecondary,
    pointerEvents: 'none',
  },
}))
