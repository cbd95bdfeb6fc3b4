import type { PointerEvent } from 'react-native'
import { swallowClick } from '../components/gestures/swallowClick'

/** How far the mouse moves before it pulls the carousel instead of pressing a card. */
const DRAG_DISTANCE = 5
/** How far a carousel runs on after a fling, in milliseconds at the last speed. */
const MOMENTUM = 200
const GLIDE = 300

/** The carousel under the pressed mouse. */
let held: HTMLElement | undefined

/** Browsers scroll sideways with finger and wheel. This lets the mouse pull the cards as well. */
export const dragByMouse = (snapToInterval: number) => (down: PointerEvent) => {
  const { pointerType, button, clientX: startX } = down.nativeEvent
  if (pointerType !== 'mouse' || button !== 0) return
  const carousel = down.currentTarget as unknown as HTMLElement
  const startOffset = carousel.scrollLeft
  const listening = new AbortController()
  held = carousel
  let isDragging = false
  let last = { x: startX, at: performance.now() }
  let speed = 0

  function move({ clientX }: globalThis.PointerEvent) {
    if (!isDragging) {
      if (Math.abs(clientX - startX) <= DRAG_DISTANCE) return
      isDragging = true
      swallowClick()
    }
    const now = performance.now()
    speed = (clientX - last.x) / Math.max(now - last.at, 1)
    last = { x: clientX, at: now }
    carousel.style.scrollSnapType = 'none'
    carousel.scrollLeft = startOffset - (clientX - startX)
  }

  function release() {
    listening.abort()
    held = undefined
    // Moved there by this drag, or by the glide that the press has stopped.
    const isBetweenCards = carousel.style.scrollSnapType === 'none'
    if (!isBetweenCards) return
    const hasStopped = performance.now() - last.at > 100
    const offset = carousel.scrollLeft - (hasStopped ? 0 : speed * MOMENTUM)
    void glideTo(carousel, Math.round(offset / snapToInterval) * snapToInterval)
  }

  const { signal } = listening
  addEventListener('pointermove', move, { signal })
  addEventListener('pointerup', release, { signal })
  addEventListener('pointercancel', release, { signal })
  // Neither the pictures nor the texts of the cards are what is being dragged.
  carousel.addEventListener('dragstart', prevent, { signal })
  carousel.addEventListener('selectstart', prevent, { signal })
}

const prevent = (event: Event) => event.preventDefault()

/** The browser may snap to a card only afterwards, or it would cut the glide short. A press ends the glide. */
async function glideTo(carousel: HTMLElement, target: number) {
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches
  const duration = isCalm ? 0 : GLIDE
  const start = carousel.scrollLeft
  const startedAt = performance.now()
  let progress: number
  do {
    await new Promise(requestAnimationFrame)
    if (held === carousel) return
    progress = Math.min((performance.now() - startedAt) / duration, 1)
    carousel.scrollLeft = start + (target - start) * (1 - (1 - progress) ** 3)
  } while (progress < 1)
  carousel.style.removeProperty('scroll-snap-type')
}
