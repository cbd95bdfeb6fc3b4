import { type RefObject, useCallback } from 'react'

const LINE = 40

/**
 * In a list that is drawn upside down a browser turns wheel, keys and measures round (Chromium 156).
 * The list takes the result for its `ref`, which it fills before it first measures itself.
 */
export function useUprightScrolling<List extends { getScrollableNode(): unknown }>(
  list: RefObject<List | null>,
) {
  return useCallback(
    (handle: List | null) => {
      list.current = handle
      const area = handle?.getScrollableNode()
      if (!(area instanceof HTMLElement)) return
      mirrorFrame(area)
      const page = () => area.clientHeight - LINE

      const scrollDown = (event: Event, distance: number | undefined) => {
        if (!distance) return
        event.preventDefault()
        area.scrollTop -= distance
      }
      const onWheel = (event: WheelEvent) => {
        const isZoom = event.ctrlKey
        if (!isZoom) scrollDown(event, event.deltaY * [1, LINE, page()][event.deltaMode]!)
      }
      const onKey = (event: KeyboardEvent) => {
        const distances: Record<string, number> = {
          ArrowDown: LINE,
          ArrowUp: -LINE,
          PageDown: page(),
          PageUp: -page(),
          End: area.scrollHeight,
          Home: -area.scrollHeight,
        }
        scrollDown(event, distances[event.key])
      }

      const listening = new AbortController()
      area.addEventListener('wheel', onWheel, { passive: false, signal: listening.signal })
      area.addEventListener('keydown', onKey, { signal: listening.signal })
      return () => {
        listening.abort()
        list.current = null
      }
    },
    [list],
  )
}

/**
 * FlashList takes the distance from its frame's top to its first row, plus what has been scrolled,
 * for the height of a header. Upside down that is far from zero, and it would draw and report rows
 * other than those in sight. So the frame tells the top with which the sum comes out right
 * (FlashList 2.3).
 */
function mirrorFrame(area: HTMLElement) {
  area.parentElement!.getBoundingClientRect = () => {
    const { x, bottom, width, height } = area.getBoundingClientRect()
    return new DOMRect(x, bottom + 2 * area.scrollTop, width, height)
  }
}
