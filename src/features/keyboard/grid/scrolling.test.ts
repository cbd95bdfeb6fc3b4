/*
 * Runs scrollIntoView on plain objects in place of native views and collects the offsets it
 * scrolls to. In each case the free room ends at 800 - 300 = 500, so the set should rest at
 * min(100 + 170, 500 - 90) = 270, and y 1270 gives 1000.
 */
import { expect, it } from 'vitest'
import { scrollIntoView } from './scrolling'

type Screen = Parameters<typeof scrollIntoView>[2]

it.each([
  { name: 'leaves a list that opens with its first set at its start', isOpening: true, y: 80 },
  { name: 'opens a list at a later set', isOpening: true, y: 1270, scrolled: 1000 },
  { name: 'returns to the start beneath a header', isOpening: false, y: 80, scrolled: -100 },
  { name: 'leaves a ticked set where it is in sight', isOpening: false, mayStay: true, y: 400 },
  { name: 'brings up the next one', isOpening: false, mayStay: true, y: 450, scrolled: 180 },
])('$name', ({ isOpening, mayStay, y, scrolled }) => {
  const offsets: number[] = []
  // These objects answer getBoundingClientRect but not measureInWindow, so the test needs isWeb to
  // be true.
  const at = (top: number) => ({ getBoundingClientRect: () => ({ top, height: 800 }) })
  const scroller = {
    ...at(0),
    getInnerViewRef: () => at(0),
    scrollTo: (to: { y: number }) => offsets.push(to.y),
  }
  const screen = { area: at(0), clearance: 300, headerHeight: 100, isOpening, mayStay }
  scrollIntoView(scroller, at(y) as Screen['area'], screen as Screen)
  expect(offsets).toEqual(scrolled === undefined ? [] : [scrolled])
})
