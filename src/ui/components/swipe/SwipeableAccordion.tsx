import { type PropsWithChildren, type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { CLIPPED } from '../clipped'

const DURATION = 300

interface Props {
  ref: Ref<{ close: () => void }>
  onClose: () => void
}

/** Has the height of its content until it is closed, and then folds away for good. */
export function SwipeableAccordion({ ref, onClose, children }: PropsWithChildren<Props>) {
  const height = useSharedValue(0)
  const folded = useSharedValue(0)
  const isClosed = useRef(false)
  // If a row above leaves while this one folds, an older `onClose` would remove the wrong row.
  const latestOnClose = useRef(onClose)
  useEffect(() => {
    latestOnClose.current = onClose
  })

  useImperativeHandle(ref, () => ({
    close() {
      if (isClosed.current) return
      isClosed.current = true
      folded.set(withTiming(1, { duration: DURATION }))
      // Nothing cancels the removal: neither a new layout nor the end of the screen.
      setTimeout(() => latestOnClose.current(), DURATION)
    },
  }))

  const folding = useAnimatedStyle(() =>
    folded.get() > 0 ? { height: height.get() * (1 - folded.get()) } : {},
  )

  return (
    <Animated.View style={[CLIPPED, folding]}>
      <View onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  )
}
