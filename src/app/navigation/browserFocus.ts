// The focus must not stay in a covered screen, unseen and unheard, nor be lost with what is deleted.

/** The muscles of a figure take the focus, too. */
type Focusable = HTMLElement | SVGElement

/** Held weakly: an element keeps its whole screen in memory, long after that was left. */
const lastFocused = new Map<string, WeakRef<Focusable>>()
/** The place of that element in a long list. What was deleted on its own page has left it to the next row. */
const lastPlaces = new Map<string, { list: WeakRef<Element>; cell: string } | undefined>()
let front: string | undefined

/** In frames. On a slow connection a screen waits for its script, without a title. */
const PATIENCE = 600

const CELL = '[data-list-cell]'
const CLOSING_SHEET = '[role=dialog]:not([aria-modal])'

const isFocusable = (target?: EventTarget | null): target is Focusable =>
  target instanceof HTMLElement || target instanceof SVGElement

const isShown = (element?: Element | null): element is Focusable =>
  isFocusable(element) &&
  element !== document.body &&
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility === 'visible'

addEventListener('focusin', ({ target }) => {
  // A sheet's rows leave with it; what counts is the button that has opened it.
  if (!front || !isFocusable(target) || target.closest('[role=dialog]')) return
  lastFocused.set(front, new WeakRef(target))
  const cell = target.closest<HTMLElement>(CELL)
  const list = cell?.parentElement
  lastPlaces.set(
    front,
    list ? { list: new WeakRef(list), cell: cell.dataset.listCell! } : undefined,
  )
})

function nextInPlace(screen: string) {
  const { list, cell } = lastPlaces.get(screen) ?? {}
  return list?.deref()?.querySelector(`[data-list-cell="${cell}"] :is(${BUTTONS})`)
}

// For index.html, which draws the ring of the focus.
const page = document.documentElement
const noteTouch = () => page.setAttribute('data-touched', '')
addEventListener('touchstart', noteTouch, { capture: true, passive: true })
// A dialog may take the focus before the first touch.
if (matchMedia('(pointer: coarse)').matches) noteTouch()
addEventListener('keydown', () => page.removeAttribute('data-touched'), { capture: true })

let watch: ResizeObserver | undefined

function onceHidden(element: Element, then: () => void) {
  watch?.disconnect()
  watch = new ResizeObserver(() => {
    if (isShown(element)) return
    watch?.disconnect()
    then()
  })
  watch.observe(element)
}

let scrolledAt = 0
const noteScroll = () => (scrolledAt = performance.now())
addEventListener('scroll', noteScroll, { capture: true, passive: true })

/** Text fields are none: on a phone they would bring up the keyboard. */
const BUTTONS = 'a[href], button, [tabindex="0"]'

/**
 * What was deleted had the focus, or had opened the dialog that asked about it. The focus goes to what
 * comes after it.
 */
new MutationObserver((changes) => {
  const last = front && lastFocused.get(front)?.deref()
  if (!front || !last || last.isConnected) return
  lastFocused.delete(front)
  const lostIn = ({ removedNodes }: MutationRecord) =>
    [...removedNodes].find((node) => node.contains(last))
  const gap = changes.find(lostIn)
  // With its title, the whole screen has gone: the one beneath has a focus of its own.
  const lost = gap && (lostIn(gap) as Element)
  const isScreen = lost?.querySelector('h1')
  // A long list also takes away the rows that were scrolled out of it.
  const isScrolledOut = lost?.matches(CELL) && performance.now() - scrolledAt < 500
  if (!gap?.target.isConnected || isScreen || isScrolledOut) return
  const { target, nextSibling } = gap
  const follows = (button: Element) =>
    nextSibling?.isConnected
      ? nextSibling.contains(button) || isBefore(nextSibling, button)
      : !target.contains(button) && isBefore(target, button)
  const buttons = [...document.querySelectorAll<HTMLElement>(BUTTONS)]
  const next = buttons.find((button) => follows(button) && button.tabIndex >= 0 && isShown(button))
  if (next) lastFocused.set(front, new WeakRef(next))
  settleOn(front)
}).observe(document, { childList: true, subtree: true })

/**
 * A button that rests once it was pressed would lose the focus (Chromium 156, Firefox 153, WebKitGTK
 * 2.50). `aria-disabled` says enough.
 */
new MutationObserver((changes) => {
  const focused = document.activeElement
  // The whole page has the focus if the button has also moved, as with its row.
  const pressed = focused === document.body ? lastFocused.get(front ?? '')?.deref() : focused
  if (!(pressed instanceof HTMLButtonElement)) return
  if (!changes.some(({ target }) => target === pressed)) return
  pressed.removeAttribute('disabled')
  pressed.focus({ preventScroll: true })
}).observe(document, { attributeFilter: ['disabled'], subtree: true })

/** What is around a resting button must not get the button's presses. */
function holdClick(event: MouseEvent) {
  if ((event.target as Element).closest('button[aria-disabled=true]')) event.stopPropagation()
}
addEventListener('click', holdClick, { capture: true })

const isBefore = (node: Node, other: Node) =>
  Boolean(node.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING)

/** Puts the focus where it last was on that screen, or else on the screen's title. */
export function moveFocusTo(screen: string) {
  const isFirst = front === undefined
  if (screen === front) return
  front = screen
  if (!isFirst) settleOn(screen)
}

function settleOn(screen: string) {
  const pressed = document.activeElement
  let frames = 0
  requestAnimationFrame(function settle() {
    if (screen !== front) return
    // A field of the new screen has taken it, or it rests on the tab that was pressed. It may also be in
    // the old screen, which stays until the script of the new one is there.
    const focused = document.activeElement
    if (isShown(focused) && !focused.matches(CLOSING_SHEET)) {
      if (focused === pressed) onceHidden(focused, settle)
      return
    }
    const last = [lastFocused.get(screen)?.deref(), nextInPlace(screen)].find(isShown)
    if (last) return last.focus({ preventScroll: true })
    const titles = [...document.querySelectorAll('h1')]
    const title = titles.findLast(
      (one) => isShown(one) && one.textContent && !one.closest('[aria-hidden=true], [role=dialog]'),
    )
    // A screen without a title in its header may draw its own some frames later.
    if (!title && frames++ < PATIENCE) return requestAnimationFrame(settle)
    title?.setAttribute('tabindex', '-1')
    title?.focus({ preventScroll: true })
  })
}
