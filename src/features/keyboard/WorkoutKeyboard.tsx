import { HeaderHeightContext } from '@react-navigation/elements'
import { NavigationContext } from '@react-navigation/native'
import {
  type ComponentRef,
  memo,
  type RefObject,
  use,
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import type { View } from 'react-native'
import { useStore } from 'zustand'
import { useIsInFront } from '#/navigation/isInFront'
import { isWeb } from '#/platform/flags'
import { hardwareKeys } from '#/platform/hardwareKeys'
import { useWorkoutKeyboardShown } from '#/ui/components/workoutKeyboardShown'
import { useCloseByBack } from '#/ui/layout/useCloseByBack'
import { all } from '#/utils/subscriptions'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { BaseWorkoutKeyboard } from './BaseWorkoutKeyboard'
import { keyboardCommands } from './bus'
import { createKeyboardController, type KeyboardController, type KeyboardHost } from './controller'
import { useWorkoutKeyboard, WorkoutKeyboardInputRefsProvider } from './grid/InputGridProvider'
import type { GridShape } from './grid/moves'
import { approach, type KeyboardList, scrollIntoView } from './grid/scrolling'
import { KeyboardSheet } from './KeyboardSheet'
import type { KeyOptions } from './keys/CommandKeys'
import { useKeyboardClearance } from './measures'
import { FloatingRestTimer } from './timers/FloatingRestTimer'

interface Props extends GridShape, KeyOptions {
  /** What to scroll, so that the focused cell stays in sight. See `useKeyboardClearance`. */
  list?: RefObject<KeyboardList | null>
  /** The rest timer rides on the keyboard. It needs the contexts of a workout panel. */
  showTimer?: boolean
  /** The set at which the list opens. */
  startAt?: ExerciseSetPosition
}

/** The keyboard for the cells of one list. It lies over its parent, which fills the screen. */
function Keyboard({ list, startAt, ...props }: Props) {
  const { getExercises, isDone, isHalfTyped, placeToBegin, autoNavigation, ...looks } = props
  const grid = useWorkoutKeyboard()
  const isOpen = useStore(grid.store, ({ focused }) => focused !== null)
  const navigation = use(NavigationContext)
  const isInFront = useIsInFront()
  const headerHeight = use(HeaderHeightContext) ?? 0
  const clearance = useKeyboardClearance()
  const area = useRef<ComponentRef<typeof View>>(null)

  const host: KeyboardHost = {
    getExercises,
    isDone,
    isHalfTyped,
    placeToBegin,
    autoNavigation,
    isInFront,
    drawSet: ({ exerciseIndex }) => list?.current && approach(list.current, exerciseIndex),
    scrollIntoView(cell, { isOpening = false, mayStay = false } = {}) {
      const view = cell.view()
      if (!list?.current || !view || !area.current) return
      const screen = { area: area.current, clearance, headerHeight, isOpening, mayStay }
      scrollIntoView(list.current, view, screen)
    },
  }
  const latestHost = useRef(host)
  useLayoutEffect(() => {
    latestHost.current = host
  })
  const [controller] = useState(() => createKeyboardController(grid, () => latestHost.current))
  useLayoutEffect(controller.connect, [])
  // At once: a list that still moved would do so under the finger.
  useLayoutEffect(() => {
    const [cell] = startAt ? grid.cellsOf(startAt) : []
    if (cell) latestHost.current.scrollIntoView(cell, { isOpening: true })
  }, [grid, startAt])
  // Leaving the screen also leaves the cell, which may complete its set.
  useEffect(
    () => navigation?.addListener('beforeRemove', controller.hide),
    [navigation, controller],
  )

  const isInUse = isOpen && isInFront
  useCloseByBack(controller.hide, isInUse)
  useLayoutEffect(() => {
    if (!isInUse) return
    useWorkoutKeyboardShown.setState(true)
    return all(
      () => useWorkoutKeyboardShown.setState(false),
      hardwareKeys.onKey((key, isHeld) => controller.type({ key, isHeld })),
    )
  }, [isInUse, controller])

  // Tab and screen readers go on from the cell that is being typed in.
  useEffect(() => {
    if (!isWeb) return
    return grid.events.on('open', (cell) => {
      const element = cell.view() as unknown as HTMLElement | null
      element?.focus({ preventScroll: true })
    })
  }, [grid])

  return <Drawn {...looks} controller={controller} area={area} isOpen={isOpen} />
}

interface DrawnProps extends Omit<Props, keyof GridShape | 'list'> {
  controller: KeyboardController
  area: RefObject<ComponentRef<typeof View> | null>
  isOpen: boolean
}

/** The screen around the keyboard may be redrawn with every digit; this is not. */
const Drawn = memo(function Drawn({ controller, area, isOpen, showTimer, ...keys }: DrawnProps) {
  const isTiming = useStore(controller.timer.store, ({ status }) => status === 'running')
  // Whoever returns to a workout first sees the sets. The first tap still has nothing to build.
  const isReady = useDeferredValue(true, false)
  return (
    <KeyboardSheet
      ref={area}
      isOpen={isOpen}
      isDimming={isTiming}
      handle={showTimer && <FloatingRestTimer isHolding={isTiming} />}
      onLayout={controller.keepInSight}
    >
      {(isReady || isOpen) && <BaseWorkoutKeyboard controller={controller} {...keys} />}
    </KeyboardSheet>
  )
})

export const WorkoutKeyboard = Object.assign(Keyboard, {
  ...keyboardCommands,
  Provider: WorkoutKeyboardInputRefsProvider,
})
