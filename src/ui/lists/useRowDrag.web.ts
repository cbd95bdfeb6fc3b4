import { type ComponentRef, useEffect, useMemo, useRef } from 'react'
import type { View } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import {
  type ReorderableListProps,
  useIsActive,
  useReorderableDrag,
} from 'react-native-reorderable-list'
import type { RowDrag } from './useRowDrag'

/** Keeps the page from scrolling under a row that a finger drags. */
export function useRowDrag(): RowDrag {
  const startDrag = useReorderableDrag()
  const isActive = useIsActive()
  const ref = useRef<ComponentRef<typeof View>>(null)
  const isPressed = useRef(false)
  const isDragged = useRef(false)

  useEffect(() => {
    isDragged.current = isActive
  }, [isActive])

  useEffect(() => {
    const row = ref.current as unknown as HTMLElement
    const listening = new AbortController()
    const { signal } = listening
    for (const type of ['pointerdown', 'pointerup', 'pointercancel'] as const) {
      const update = ({ button }: PointerEvent) => {
        isPressed.current = type === 'pointerdown' && button === 0
      }
      row.addEventListener(type, update, { signal })
    }
    // Added after the finger has come down, it could not keep the browser from scrolling (Chromium 156).
    const hold = (event: TouchEvent) => isDragged.current && event.preventDefault()
    row.addEventListener('touchmove', hold, { signal, passive: false })
    return () => listening.abort()
  }, [])

  return {
    ref,
    isActive,
    // After a right click, or once the finger has gone, nothing would ever drop the row again.
    drag: () => isPressed.current && startDrag(),
  }
}

// react-native-reorderable-list 0.18 means the pan gesture of react-native-gesture-handler 2.
type ListGesture = ReorderableListProps<unknown>['panGesture']

/** Lets a finger scroll over the rows, and a dragged row win over the lists around it. */
export function useListGesture(gesture: ListGesture, waitsForHold: boolean): ListGesture {
  return useMemo(() => {
    const pan = (gesture as unknown as ReturnType<typeof Gesture.Pan>) ?? Gesture.Pan()
    pan.config.touchAction = 'pan-y'
    return (waitsForHold ? pan : pan.minDistance(1)) as unknown as ListGesture
  }, [gesture, waitsForHold])
}
