import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { useCompetingGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler'
import {
  cancelAnimation,
  clamp,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { HapticFeedback } from '#/services/haptics'
import { flingSpeed } from '#/ui/components/gestures/flingSpeed'
import { swallowClick } from '#/ui/components/gestures/swallowClick'
import { nearestRow, restingRow, type WheelItem, withinRows } from './geometry'

export interface WheelOptions<Item extends WheelItem> {
  items: readonly Item[]
  /** Where the wheel starts. Without `onChangeValue` it also follows every later value. */
  value?: Item
  /** Hears every row that passes under the finger. */
  onChangeValue?: (item: Item) => void
  /** Hears, as the finger lifts, the row on which the wheel will come to rest. */
  onScrollComplete?: (item: Item) => void
  itemHeight: number
  height: number
  /** A drag beyond the first or last row belongs to the sheet or list around the wheel. */
  interactiveScroll?: boolean
}

const GLIDE = { damping: 50, mass: 1, stiffness: 250 }
const FLING = { damping: 50, mass: 1, stiffness: 100, overshootClamping: true }
/** Less than a sheet needs, so that the wheel is asked first. */
const DRAG_DISTANCE = 5

/** How a wheel turns, and what it reports. */
export function useWheel<Item extends WheelItem>(options: WheelOptions<Item>) {
  const { items, value, onChangeValue, onScrollComplete, itemHeight, height } = options
  const { interactiveScroll = true } = options
  const count = items.length
  const valueRow = nearestRow(items, value)
  /** Where it rests, or is going to. */
  const [chosen, setChosen] = useState(valueRow)
  const latestChosen = useRef(chosen)
  const [reports, countReport] = useReducer((before: number) => before + 1, 0)
  const scrollY = useSharedValue(-valueRow * itemHeight)
  const dragStart = useSharedValue(0)
  const isByHand = useSharedValue(false)
  const row = useDerivedValue(() => withinRows(Math.round(-scrollY.get() / itemHeight), count))

  function restOn(target: number) {
    latestChosen.current = target
    setChosen(target)
  }

  function glideTo(target: number) {
    isByHand.set(false)
    scrollY.set(withSpring(-target * itemHeight, GLIDE))
    restOn(target)
  }

  function pass(passed: number) {
    if (!onChangeValue) return
    HapticFeedback.TriggerIos('impactMedium')
    onChangeValue(items[passed]!)
  }

  function release(target: number) {
    restOn(target)
    onScrollComplete?.(items[target]!)
    countReport()
  }

  function choose(target: number) {
    const item = items[target]
    if (item === undefined || target === latestChosen.current) return
    HapticFeedback.TriggerIos('impactMedium')
    glideTo(target)
    const report = onChangeValue ?? onScrollComplete
    report?.(item)
    countReport()
  }

  const follow = useEffectEvent(() => {
    if (!onChangeValue && value !== undefined && valueRow !== latestChosen.current)
      glideTo(valueRow)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: also after a report, which the owner may have refused
  useEffect(() => follow(), [valueRow, reports])

  useAnimatedReaction(
    () => row.get(),
    (now, before) => {
      if (before !== null && now !== before && isByHand.get()) scheduleOnRN(pass, now)
    },
  )

  const yieldsDown = interactiveScroll && chosen === 0
  const yieldsUp = interactiveScroll && chosen === count - 1
  const never = Number.MAX_SAFE_INTEGER
  const pan = usePanGesture({
    maxPointers: 2,
    activeOffsetY: [yieldsUp ? -never : -DRAG_DISTANCE, yieldsDown ? never : DRAG_DISTANCE],
    failOffsetY: [yieldsUp ? -DRAG_DISTANCE : -never, yieldsDown ? DRAG_DISTANCE : never],
    onActivate() {
      'worklet'
      cancelAnimation(scrollY)
      isByHand.set(true)
      dragStart.set(scrollY.get())
      scheduleOnRN(swallowClick)
    },
    onUpdate({ translationY }) {
      'worklet'
      scrollY.set(clamp(dragStart.get() + translationY, -(count - 1) * itemHeight, 0))
    },
    onDeactivate(event) {
      'worklet'
      const velocityY = flingSpeed(event.velocityY)
      const target = restingRow(Math.round(-scrollY.get() / itemHeight), velocityY, count)
      const goal = -target * itemHeight
      // A spring that starts away from its goal would jump there at once (react-native-reanimated 4.7).
      const velocity = (goal - scrollY.get()) * velocityY > 0 ? velocityY : 0
      scrollY.set(withSpring(goal, { ...FLING, velocity }))
      scheduleOnRN(release, target)
    },
  })

  const tap = useTapGesture({
    maxDistance: 2 * DRAG_DISTANCE,
    onActivate({ y }) {
      'worklet'
      scheduleOnRN(choose, Math.round((y - height / 2 - scrollY.get()) / itemHeight))
    },
  })

  return {
    scrollY,
    row,
    chosen,
    gesture: useCompetingGestures(pan, tap),
    turnBy: (rows: number) => choose(withinRows(latestChosen.current + rows, count)),
  }
}
