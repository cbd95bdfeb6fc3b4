// A screen that is covered is only hidden, and the focus would stay in it, unseen and unheard.

const lastFocused = new Map<string, HTMLElement>()
let front: string | undefined

const isShown = (element?: Element | null): element is HTMLElement =>
  element instanceof HTMLElement && element !== document.body && element.offsetParent !== null

addEventListener('focusin', ({ target }) => {
  if (front && target instanceof HTMLElement) lastFocused.set(front, target)
})

/** Puts the focus where it last was on that screen, or else on the screen's title. */
export function moveFocusTo(screen: string) {
  const isFirst = front === undefined
  if (screen === front) return
  front = screen
  if (isFirst) return
  requestAnimationFrame(() => {
    // A field of the new screen has taken it, or it rests on the tab that was pressed.
    if (isShown(document.activeElement)) return
    const last = lastFocused.get(screen)
    if (isShown(last)) return last.focus({ preventScroll: true })
    const titles = [...document.querySelectorAll('h1')]
    const title = titles.findLast((one) => isShown(one) && !one.closest('[aria-hidden=true]'))
    title?.setAttribute('tabindex', '-1')
    title?.focus({ preventScroll: true })
  })
}
