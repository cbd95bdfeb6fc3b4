import { type ReactNode, useLayoutEffect } from 'react'
import { type KeyDownEvent, StyleSheet } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { flingSpeed } from '../../components/gestures/flingSpeed'
import { curve } from '../../theme/motion'
import { draggedTo, HIDDEN, RESTING } from './slide'

const SLIDE = { duration: 250, easing: curve }
/** Lifted by so much, or thrown upwards at this speed, the toast leaves. */
const DISMISSING_LIFT = 10
const DISMISSING_SPEED = 500

interface Props {
  isVisible: boolean
  topOffset: number
  onHide: () => void
  onRestorePosition?: () => void
  /** Whether the toast follows a finger just now. */
  onDrag: (isDragged: boolean) => void
  children: ReactNode
}

/** Slides its child in from above the window. A drag upwards throws it out again. */
export function AnimatedContainer(props: Props) {
  const { isVisible, topOffset, onHide, onRestorePosition, onDrag, children } = props
  const slide = useSharedValue(HIDDEN)
  const goal = useSharedValue(HIDDEN)

  useLayoutEffect(() => {
    goal.set(isVisible ? RESTING : HIDDEN)
    slide.set(withTiming(isVisible ? RESTING : HIDDEN, SLIDE))
  }, [isVisible, goal, slide])

  const pan = usePanGesture({
    onActivate: () => {
      'worklet'
      scheduleOnRN(onDrag, true)
    },
    onUpdate: ({ translationY, absoluteY }) => {
      'worklet'
      // The toast's time may run out under the finger.
      if (goal.get() === RESTING) slide.set(draggedTo(translationY, absoluteY))
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      'worklet'
      const isThrownOut =
        translationY < -DISMISSING_LIFT || flingSpeed(velocityY) < -DISMISSING_SPEED
      if (isThrownOut && !canceled) return scheduleOnRN(onHide)
      slide.set(withTiming(goal.get(), SLIDE))
      if (onRestorePosition) scheduleOnRN(onRestorePosition)
    },
    onFinalize: () => {
      'worklet'
      scheduleOnRN(onDrag, false)
    },
  })

  const position = useAnimatedStyle(() => ({
    opacity: Math.min(slide.get() * 4, 1),
    transform: [
      { translateY: `${(slide.get() - RESTING) * 100}%` },
      { translateY: slide.get() * topOffset },
    ],
  }))

  return (
    <Animated.View
      testID="toastAnimatedContainer"
      // A browser would not get it as a style (react-native-reanimated 4.7).
      pointerEvents="box-none"
      onKeyDown={(event: KeyDownEvent) => {
        if (event.nativeEvent.key !== 'Escape') return
        event.preventDefault()
        onHide()
      }}
      style={[styles.container, position]}
    >
      <GestureDetector gesture={pan}>{children}</GestureDetector>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
  },
})
