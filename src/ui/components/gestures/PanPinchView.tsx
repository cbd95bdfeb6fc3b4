import type { PropsWithChildren } from 'react'
import { type GestureResponderEvent, useWindowDimensions, View } from 'react-native'
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler'
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { isIOS } from '#/platform/flags'
import { useZoomByMouseAndKeys } from './useZoomByMouseAndKeys'

/** iOS tells of moves of a still finger, which must not end its press (test: "a muscle in a figure"). */
const STRAY = 10

const hasMoved = ({ touchHistory }: GestureResponderEvent) =>
  touchHistory.touchBank.some(
    ({ touchActive, startPageX, startPageY, currentPageX, currentPageY }) =>
      touchActive && Math.hypot(currentPageX - startPageX, currentPageY - startPageY) > STRAY,
  )

interface Props {
  minZoom?: number
  maxZoom?: number
}

/** Two fingers zoom and move its content; one finger is left to the content and the page. */
export function PanPinchView(props: PropsWithChildren<Props>) {
  const { minZoom = 0, maxZoom = Infinity, children } = props
  const { width, height } = useWindowDimensions()
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  const zoom = useSharedValue(1)
  const zoomAtStart = useSharedValue(1)

  function panBy(byX: number, byY: number) {
    'worklet'
    const overhang = Math.max(0, zoom.get() - 1) / 2
    x.set(clamp(x.get() + byX, -width * overhang, width * overhang))
    y.set(clamp(y.get() + byY, -height * overhang, height * overhang))
  }

  const pinch = usePinchGesture({
    // @ts-expect-error Given to the detector, as typed, it is lost at the next setup (react-native-gesture-handler 3.3).
    touchAction: 'pan-y',
    onActivate() {
      'worklet'
      zoomAtStart.set(zoom.get())
    },
    onUpdate({ scale }) {
      'worklet'
      const candidate = zoomAtStart.get() * scale
      if (candidate > minZoom && candidate < maxZoom) zoom.set(candidate)
    },
  })
  const pan = usePanGesture({
    minPointers: 2,
    // @ts-expect-error Given to the detector, as typed, it is lost at the next setup (react-native-gesture-handler 3.3).
    touchAction: 'pan-y',
    onUpdate({ changeX, changeY }) {
      'worklet'
      panBy(changeX, changeY)
    },
  })
  const gesture = useSimultaneousGestures(pinch, pan)
  const mouseAndKeys = useZoomByMouseAndKeys({
    panBy,
    zoomBy: (factor) => zoom.set(clamp(zoom.get() * factor, minZoom, maxZoom)),
  })

  const zooming = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: zoom.get() }],
  }))

  return (
    <View {...mouseAndKeys}>
      <GestureDetector gesture={gesture}>
        <View>
          <Animated.View style={zooming} onMoveShouldSetResponder={isIOS ? hasMoved : undefined}>
            {children}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  )
}
