import type { Off } from '../common'
import type { MenuAnchor } from './types'

/** Shorter than the browser's long press, so that the finger doesn't select a text before. */
const LONG_PRESS = 400
/** How far a finger may stray without meaning a scroll. */
const STRAY = 10
const PLAIN = 'div[tabindex="0"]:not([role])'

/** The last press that counted for a menu: others around that menu must not open as well. */
let taken: Event | undefined

/**
 * A menu that closes gives the focus back, and the page scrolls to where that is. A resting finger
 * moves no focus, so it may still be where the user has long scrolled away from.
 */
function takeFocus(element: HTMLElement) {
  if (element.contains(document.activeElement)) return
  element.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true })
}

/**
 * Hears whatever asks for the menu of a part of the page. What opens it goes no further, so that it
 * doesn't press the content as well.
 */
export function onMenuRequest(
  element: HTMLElement,
  isDropdown: boolean,
  open: (anchor: MenuAnchor) => void,
): Off {
  const listening = new AbortController()
  const { signal } = listening
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => element.addEventListener(name, listener, { signal, passive: false })

  function openFor(event: Event, anchor: MenuAnchor = element.getBoundingClientRect()) {
    event.preventDefault()
    event.stopPropagation()
    open(anchor)
  }

  if (isDropdown) {
    on('click', openFor)
    return () => listening.abort()
  }

  // Safari would show a menu of its own over a picture or link under the finger.
  element.style.setProperty('-webkit-touch-callout', 'none')

  let pressed: { x: number; y: number; timer: number } | undefined
  let isLongPress = false
  const release = () => {
    clearTimeout(pressed?.timer)
    pressed = undefined
  }

  on('pointerdown', (event) => {
    release()
    isLongPress = false
    if (event.button !== 0 || event === taken) return
    taken = event
    const timer = window.setTimeout(() => {
      isLongPress = true
      takeFocus(element)
      open(element.getBoundingClientRect())
    }, LONG_PRESS)
    pressed = { x: event.clientX, y: event.clientY, timer }
  })
  on('pointermove', ({ clientX, clientY }) => {
    if (pressed && Math.hypot(clientX - pressed.x, clientY - pressed.y) > STRAY) release()
  })
  on('pointerup', release)
  // The finger has begun to scroll.
  on('pointercancel', release)
  on('touchend', (event) => {
    // Otherwise the page would see a click where the menu is by now.
    if (isLongPress) event.preventDefault()
  })
  on('contextmenu', (event) => {
    release()
    const { button, clientX: x, clientY: y } = event
    // The menu key, and a finger after a long press, ask for it with another button (Chromium 156).
    openFor(event, button === 2 ? { x, y, width: 0, height: 0 } : undefined)
  })
  on('keydown', (event) => {
    const isPress = event.key === 'Enter' || event.key === ' '
    // Not every keyboard has a menu key. What is no button has no other use for a press.
    if (isPress && event.target instanceof Element && event.target.matches(PLAIN)) openFor(event)
  })
  return () => {
    release()
    listening.abort()
  }
}
