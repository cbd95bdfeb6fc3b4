import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import type { View } from 'react-native'
import { isWeb } from '#/platform/flags'

/** A touchpad sends many small steps, and so many points of them make a row. */
const POINTS_PER_ROW = 40

/** Gives the reference of a view over which the mouse's wheel turns rows and not the page. */
export function useMouseWheel(turnBy: (rows: number) => void) {
  const ref = useRef<ComponentRef<typeof View>>(null)
  const turn = useEffectEvent(turnBy)
  useEffect(() => {
    if (!isWeb) return
    const element = ref.current as unknown as HTMLElement
    let way = 0
    function onWheel(event: WheelEvent) {
      event.preventDefault()
      way += event.deltaY
      if (Math.abs(way) < POINTS_PER_ROW) return
      turn(Math.sign(way))
      way = 0
    }
    element.addEventListener('wheel', onWheel, { passive: false })
    return () => element.removeEventListener('wheel', onWheel)
  }, [])
  return ref
}
