import type { ComponentRef } from 'react'
import type { View } from 'react-native'
import { isWeb } from '#/platform/flags'

type NativeView = ComponentRef<typeof View>
type Measured = Pick<NativeView, 'measureInWindow'>

interface Scroller extends Measured {
  scrollTo(options: { y: number; animated: boolean }): void
  getInnerViewRef(): NativeView | null
}

interface LazyList {
  getNativeScrollRef(): unknown
  scrollToIndex(options: { index: number; animated: boolean }): unknown
  scrollToEnd(options: { animated: boolean }): void
}

/** A scroll view, or a list whose items are the exercises. */
export type KeyboardList = Pick<Scroller, 'scrollTo'> | LazyList

const isLazy = (list: KeyboardList) => 'scrollToIndex' in list

/** The focused set rests so far below the header, with the sets before it in sight. */
const SET_TOP = 170
/** On a low screen the set rests higher, to keep room for itself and the next set or "Add Set". */
const TWO_SETS = 90
/** Between a cell and the edge of its set. */
const CELL_MARGIN = 6

interface Screen {
  /** What the keyboard lies over. */
  area: NativeView
  /** How much of that it covers. */
  clearance: number
  headerHeight: number
  /** The list is being drawn for the first time. */
  isOpening: boolean
  /** The list stays as it is if it shows the set already. */
  mayStay?: boolean
}

export function scrollIntoView(list: KeyboardList, cell: NativeView, screen: Screen) {
  const scroller = (isLazy(list) ? list.getNativeScrollRef() : list) as Scroller | null
  const content = scroller?.getInnerViewRef()
  if (!scroller || !content) return
  boxOf(screen.area, (area) => {
    boxOf(scroller, (frame) => {
      const free = area.top + area.height - screen.clearance - frame.top
      const underHeader = Math.max(screen.headerHeight - frame.top, 0)
      const highest = underHeader + CELL_MARGIN
      const top = Math.min(screen.headerHeight + SET_TOP, Math.max(free - TWO_SETS, highest))
      boxOf(content, (page) => {
        boxOf(cell, (box) => {
          const y = box.top - page.top
          // The list is at its start, which iOS moves below the header only later (test: "leaves a list").
          if (screen.isOpening && y <= top) return
          const place = box.top - frame.top
          if (screen.mayStay && place >= highest && place <= free - TWO_SETS) return
          // iOS would scroll past the start of the list, and leave a gap (test: "returns to the start").
          scroller.scrollTo({ y: Math.max(y - top, -underHeader), animated: !screen.isOpening })
        })
      })
    })
  })
}

/** At once also in a browser, where `measureInWindow` answers after the list has been painted. */
function boxOf(view: Measured, tell: (box: { top: number; height: number }) => void) {
  if (isWeb) tell((view as HTMLElement & Measured).getBoundingClientRect())
  else view.measureInWindow((_x, top, _width, height) => tell({ top, height }))
}

/** Brings an exercise so near that the list draws it. */
export function approach(list: KeyboardList, exerciseIndex: number) {
  if (!isLazy(list)) return
  try {
    list.scrollToIndex({ index: exerciseIndex, animated: false })
  } catch {
    // React Native's lists refuse items beyond those measured, and measure more at their end (0.88).
    list.scrollToEnd({ animated: false })
  }
}
