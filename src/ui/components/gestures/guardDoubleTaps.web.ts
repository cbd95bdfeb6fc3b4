const INTERVAL_MS = 400
const REACH = 24

interface Tap {
  x: number
  y: number
  time: number
  pressed: Element | null
  label: string | null
}

/**
 * The second half of a double tap counts for what the first half pressed. Where that has made way
 * for something else, it presses nothing: in "Finish" there may be "Discard" a moment later.
 */
export function guardDoubleTaps() {
  let last: Tap | undefined

  function onClick(event: MouseEvent) {
    // Enter and assistive technology press without a place.
    if (event.detail === 0) return
    const before = last
    const pressed = pressableOf(event.target)
    last = {
      x: event.clientX,
      y: event.clientY,
      time: event.timeStamp,
      pressed,
      label: labelOf(pressed),
    }
    if (!before || !isSecondHalf(event, before)) return
    const present = pressableOf(document.elementFromPoint(before.x, before.y))
    // The same button may have been drawn anew, and quick fingers press it again on purpose.
    if (present === before.pressed || labelOf(present) === before.label) return
    // A third tap follows the first one too.
    Object.assign(last, { pressed: before.pressed, label: before.label })
    event.stopPropagation()
    event.preventDefault()
  }

  addEventListener('click', onClick, { capture: true })
}

/** Browsers count the clicks of a mouse, but not every one counts those of a finger. */
const isSecondHalf = (event: MouseEvent, { x, y, time }: Tap) =>
  event.detail > 1 ||
  ((event as PointerEvent).pointerType === 'touch' &&
    event.timeStamp - time < INTERVAL_MS &&
    Math.hypot(event.clientX - x, event.clientY - y) < REACH)

const pressableOf = (target: EventTarget | null) =>
  (target as Element | null)?.closest?.('[tabindex], a, button, input, textarea') ?? null

const labelOf = (element: Element | null) =>
  element && (element.getAttribute('aria-label') || element.textContent)
