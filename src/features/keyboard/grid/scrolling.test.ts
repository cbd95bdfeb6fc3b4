import { expect, it } from 'vitest'
import { type KeyboardList, scrollIntoView } from './scrolling'

type Screen = Parameters<typeof scrollIntoView>[2]

it.each([
  { name: 'leaves a list that opens with its first set at its start', isOpening: true, y: 80 },
  { name: 'opens a list at a later set', isOpening: true, y: 1270, scrolled: 1000 },
  { name: 'returns to the start beneath a header', isOpening: false, y: 80, scrolled: -100 },
])('$name', ({ isOpening, y, scrolled }) => {
  const offsets: number[] = []
  const view = {
    measureInWindow: (tell: (...box: number[]) => void) => tell(0, 0, 400, 800),
    measureLayout: (_: unknown, tell: (x: number, y: number) => void) => tell(0, y),
    getInnerViewRef: () => view,
    scrollTo: (to: { y: number }) => offsets.push(to.y),
  }
  const cell = view as unknown as Screen['area']
  const list = view as unknown as KeyboardList
  scrollIntoView(list, cell, { area: cell, clearance: 300, headerHeight: 100, isOpening })
  expect(offsets).toEqual(scrolled === undefined ? [] : [scrolled])
})
