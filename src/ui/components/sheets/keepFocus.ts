interface Keeper {
  dialog: HTMLElement
  opener: Element | null
}

const CONTROLS = 'a[href], button, input, select, textarea, [tabindex]'

/** The open dialogs of the page, the topmost last. */
const keepers: Keeper[] = []

/** Keeps the browser's focus in a dialog. The returned function gives it back to the opener. */
export function keepFocus(dialog: HTMLElement, opener: Element | null) {
  // An opener that has gone was in the dialog before, which has just given the focus back.
  const keeper = { dialog, opener: opener?.isConnected ? opener : document.activeElement }
  keepers.push(keeper)
  addEventListener('keydown', wrapAround, { capture: true })
  if (!dialog.contains(document.activeElement) && !isAnswering()) {
    dialog.focus({ preventScroll: true })
  }

  return () => {
    const index = keepers.indexOf(keeper)
    keepers.splice(index, 1)
    if (keepers.length === 0) removeEventListener('keydown', wrapAround, { capture: true })
    const above = keepers[index]
    // What opened the dialog above has left with this one.
    if (above) above.opener = keeper.opener
    else if (document.activeElement === document.body && keeper.opener instanceof HTMLElement) {
      keeper.opener.focus({ preventScroll: true })
    }
  }
}

/** An alert or a menu lies over all sheets and looks after the focus itself. */
function isAnswering() {
  const focused = document.activeElement?.closest('[aria-modal]')
  return Boolean(focused) && !keepers.some(({ dialog }) => dialog === focused)
}

function wrapAround(event: KeyboardEvent) {
  const dialog = keepers.at(-1)?.dialog
  if (event.key !== 'Tab' || !dialog || isAnswering()) return
  const controls = [...dialog.querySelectorAll<HTMLElement>(CONTROLS)].filter(
    (control) => control.tabIndex >= 0 && !control.matches(':disabled') && control.offsetParent,
  )
  if (event.shiftKey) controls.reverse()
  const focused = document.activeElement
  const isOnControl = focused !== dialog && dialog.contains(focused)
  if (isOnControl && focused !== controls.at(-1)) return
  event.preventDefault()
  controls[0]?.focus()
}
