import { usePanGesture } from 'react-native-gesture-handler'
import { clamp, type SharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { curve } from '../../theme/motion'
import { flingSpeed } from '../gestures/flingSpeed'
import { swallowClick } from '../gestures/swallowClick'
import type { SheetMotion } from './useSheetMotion'

/** A fling counts as the way it would go in so many seconds. */
const MOMENTUM = 0.15
/** Pulled this far, or by half its height, a sheet closes. */
const CLOSING_DISTANCE = 140

interface Options {
  enabled?: boolean
  /** Of the list under the finger, which has to be at its top before the sheet moves. */
  scrollOffset?: SharedValue<number>
}

/** Lets a finger or the mouse pull the sheet down. */
export function useSheetDrag(motion: SheetMotion, { enabled = true, scrollOffset }: Options = {}) {
  const { sunk, height, phase } = motion
  const { close } = motion.controls
  const isOpen = phase === 'open'
  return usePanGesture({
    enabled: enabled && isOpen,
    activeOffsetY: 10,
    failOffsetX: [-16, 16],
    onActivate() {
      'worklet'
      scheduleOnRN(swallowClick)
    },
    onUpdate({ changeY }) {
      'worklet'
      if (sunk.get() === 0 && scrollOffset && scrollOffset.get() > 0) return
      sunk.set(clamp(sunk.get() + changeY / height.get(), 0, 1))
    },
    onDeactivate({ velocityY, canceled }) {
      'worklet'
      if (!isOpen || sunk.get() === 0) return
      const reach = sunk.get() * height.get() + flingSpeed(velocityY) * MOMENTUM
      if (!canceled && reach > Math.min(CLOSING_DISTANCE, height.get() / 2)) scheduleOnRN(close)
      else sunk.set(withTiming(0, { duration: 200, easing: curve }))
    },
  })
}
