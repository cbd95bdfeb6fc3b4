import type { MouseEvent, PropsWithChildren } from 'react'
import { type Insets, View } from 'react-native'
import { GestureDetector, useLongPressGesture } from 'react-native-gesture-handler'
import { swallowClick } from '../gestures/swallowClick'

interface Props {
  hitSlop?: Insets | number
  onLongPress: () => void
}

/** Hears a long press, a right click and the menu key, also around a button with its own press. */
export function LongPressArea({ hitSlop, onLongPress, children }: PropsWithChildren<Props>) {
  const gesture = useLongPressGesture({
    runOnJS: true,
    minDuration: 400,
    hitSlop,
    // @ts-expect-error Given to the detector, as typed, it is lost at the next setup (react-native-gesture-handler 3.3).
    touchAction: 'manipulation',
    onActivate() {
      swallowClick()
      onLongPress()
    },
  })

  function onContextMenu(event: MouseEvent) {
    event.preventDefault()
    event.stopPropagation()
    onLongPress()
  }

  return (
    <GestureDetector gesture={gesture}>
      <View {...{ onContextMenu }}>{children}</View>
    </GestureDetector>
  )
}
