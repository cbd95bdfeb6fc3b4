/*
 * Turns the wheel, the mouse and the keys over a view into calls of `zoomBy` and `panBy`. An
 * effect adds the wheel and mouse listeners to the element behind `ref`, while keys come through
 * the `onKeyDown` handed back. The caller has to spread the whole result on its view: without
 * `ref` the effect would find null.
 */
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { clamp } from '#/utils/clamp'
import { swallowClick } from './swallowClick'
import type { useZoomByMouseAndKeys as UseZoomByMouseAndKeys } from './useZoomByMouseAndKeys'

const STEP = 40
const DRAG_DISTANCE = 5

/** The wheel with Ctrl (a touchpad's pinch), plus and minus zoom; mouse and arrow keys pan. */
export const useZoomByMouseAndKeys: typeof UseZoomByMouseAndKeys = ({ zoomBy, panBy }) => {
  const ref = useRef<ComponentRef<typeof View>>(null)
  const travel = useRef(0)

  const turnWheel = useEffectEvent((event: WheelEvent) => {
    if (!event.ctrlKey && !event.metaKey) return
    event.preventDefault()
    // The clamp keeps the factor between 0.9 and 1.1: a wheel's 100 counts as 10 and gives 0.9, a
    // pinch's -2 gives 1.02.
    zoomBy(1 - clamp(event.deltaY, -10, 10) / 100)
  })

  const moveMouse = useEffectEvent(({ buttons, movementX, movementY }: MouseEvent) => {
    const before = travel.current
    travel.current = buttons === 1 ? before + Math.hypot(movementX, movementY) : 0
    if (travel.current <= DRAG_DISTANCE) return
    // True once in a drag, as the travel passes 5: from 4 to 7, say.
    if (before <= DRAG_DISTANCE) swallowClick()
    panBy(movementX, movementY)
  })

  useEffect(() => {
    const view = ref.current as unknown as HTMLElement
    const listening = new AbortController()
    // In a passive listener `preventDefault` has no effect, and the browser would zoom the whole
    // page as well.
    const options = { signal: listening.signal, passive: false }
    view.addEventListener('wheel', turnWheel, options)
    view.addEventListener('mousemove', moveMouse, options)
    return () => listening.abort()
  }, [])

  const keys: Record<string, () => void> = {
    '+': () => zoomBy(1.1),
    '-': () => zoomBy(1 / 1.1),
    ArrowLeft: () => panBy(STEP, 0),
    ArrowRight: () => panBy(-STEP, 0),
    ArrowUp: () => panBy(0, STEP),
    ArrowDown: () => panBy(0, -STEP),
  }

  return {
    ref,
    tabIndex: 0,
    onKeyDown(event) {
      const press = keys[event.nativeEvent.key]
      if (press) event.preventDefault()
      press?.()
    },
  }
}
