import { i18n } from '#/localization/i18n'

const INTERVAL_MS = 400
const REACH = 24

interface Tap {
  x: number
  y: number
  time: number
  pressed: Element | null
  label: string | null
  screen: string | undefined
}

interface FrontScreen {
  key?: string
  since: number
}

/**
 * The second half of a double tap counts for what the first half pressed. Where that has made way
 * for something else, it presses nothing: in "Finish" there may be "Discard" a moment later.
 */
export function guardDoubleTaps(frontScreen: () => FrontScreen) {
  let last: Tap | undefined

  function onClick(event: MouseEvent) {
    // Enter and assistive technology press without a place.
    if (event.detail === 0) return
    const before = last
    const screen = frontScreen()
    const pressed = pressableOf(event.target)
    last = {
      x: event.clientX,
      y: event.clientY,
      time: event.timeStamp,
      pressed,
      label: labelOf(pressed),
      screen: screen.key,
    }
    if (!before || !isSecondHalf(event, before, screen)) return
    const present = pressableOf(document.elementFromPoint(before.x, before.y))
    if (present === before.pressed) return
    // The same button may have been drawn anew, and quick fingers press it again on purpose. The next
    // screen has a "Save" of its own there; only the way back leads on through several.
    const label = labelOf(present)
    const isSameScreen = before.screen === screen.key || label === i18n.t('common.button.back')
    if (label === before.label && isSameScreen) return
    // A third tap follows the first one too.
    last = { ...before, time: event.timeStamp }
    event.stopPropagation()
    event.preventDefault()
  }

  addEventListener('click', onClick, { capture: true })
}

/**
 * Browsers count the clicks of a mouse, but not every one counts those of a finger. On a slow phone
 * or network the next screen may come in only as the impatient finger falls again.
 */
const isSecondHalf = (event: MouseEvent, before: Tap, { key, since }: FrontScreen) =>
  event.detail > 1 ||
  ((event as PointerEvent).pointerType === 'touch' &&
    Math.hypot(event.clientX - before.x, event.clientY - before.y) < REACH &&
    event.timeStamp - (key === before.screen ? before.time : since) < INTERVAL_MS)

const pressableOf = (target: EventTarget | null) =>
  (target as Element | null)?.closest?.('[tabindex], a, button, input, textarea') ?? null

const labelOf = (element: Element | null) =>
  element && (element.getAttribute('aria-label') || element.textContent)
