import { i18n } from '#/localization/i18n'
import { type FrontScreen, isDoubleTap } from './doubleTap'

interface Tap {
  x: number
  y: number
  time: number
  pressed: Element | null
  label: string | null
  screen: string | undefined
}

/**
 * The second half of a double tap counts for what the first half pressed. Where that has made way
 * for something else, it presses nothing: in "Finish" there may be "Discard" a moment later, and
 * where a cell was, a key of the keyboard that it has opened.
 */
export function guardDoubleTaps(frontScreen: () => FrontScreen) {
  let last: Tap | undefined
  let isAstray = false
  let isMouse = false

  function isSecondHalf({ detail, timeStamp, clientX, clientY }: MouseEvent, first: Tap) {
    // Browsers count the clicks of a mouse, but not every one counts those of a finger.
    if (isMouse) return detail > 1
    const { key, since } = frontScreen()
    // On a slow phone or network the next screen may come in only as the impatient finger falls again.
    const beginning = key === first.screen ? first.time : since
    return isDoubleTap(first, { x: clientX, y: clientY }, timeStamp - beginning)
  }

  function goesAstray(event: MouseEvent) {
    if (!last || !isSecondHalf(event, last)) return false
    const present = pressableOf(document.elementFromPoint(last.x, last.y))
    if (present === last.pressed) return false
    // The same button may have been drawn anew, and quick fingers press it again on purpose. The next
    // screen has a "Save" of its own there; only the way back leads on through several.
    const label = labelOf(present)
    const isSameScreen = last.screen === frontScreen().key || label === i18n.t('common.button.back')
    return label !== last.label || !isSameScreen
  }

  function onPress(event: MouseEvent) {
    isAstray = goesAstray(event)
    if (last && isAstray) {
      // A quick third tap is astray as well.
      last.time = event.timeStamp
      return event.stopPropagation()
    }
    const pressed = pressableOf(event.target)
    last = {
      x: event.clientX,
      y: event.clientY,
      time: event.timeStamp,
      pressed,
      label: labelOf(pressed),
      screen: frontScreen().key,
    }
  }

  function onPointerDown(event: PointerEvent) {
    isMouse = event.pointerType === 'mouse'
    // The clicks of a mouse are counted only in the `mousedown` that follows.
    if (!isMouse) onPress(event)
  }

  function onMouseDown(event: MouseEvent) {
    if (isMouse) onPress(event)
    // Or a text field would take the focus, and bring up the system's keyboard.
    if (isAstray) event.preventDefault()
  }

  function onClick(event: MouseEvent) {
    // Enter and assistive technology press without a place.
    if (event.detail === 0) return
    // What was under the finger may also have made way before it lifted.
    if (!isAstray && !goesAstray(event)) return
    event.stopPropagation()
    event.preventDefault()
  }

  /** The finger scrolls, and has pressed nothing. */
  function onPointerCancel() {
    last = undefined
  }

  addEventListener('pointerdown', onPointerDown, { capture: true })
  addEventListener('pointercancel', onPointerCancel, { capture: true })
  addEventListener('mousedown', onMouseDown, { capture: true })
  addEventListener('click', onClick, { capture: true })
  // The page hears all taps. No view has to.
  return {}
}

const pressableOf = (target: EventTarget | null) =>
  (target as Element | null)?.closest?.('[tabindex], a, button, input, textarea') ?? null

const labelOf = (element: Element | null) =>
  element && (element.getAttribute('aria-label') || element.textContent)
