import type { KeyboardSize, SystemKeyboard } from './types'

type Listener = (size: KeyboardSize) => void

/** Elements that call the keyboard of a phone. */
const EDITABLE = `
  textarea:not([readonly], [inputmode=none]),
  input:not([readonly], [inputmode=none], [type=button], [type=checkbox], [type=color], [type=file],
    [type=image], [type=radio], [type=range], [type=reset], [type=submit]),
  [contenteditable]:not([contenteditable=false], [inputmode=none])`

const listeners = {
  willShow: new Set<Listener>(),
  didShow: new Set<Listener>(),
  hide: new Set<Listener>(),
}
let wasVisible = false

function editedElement(): HTMLElement | null {
  const element = document.activeElement
  return element instanceof HTMLElement && element.matches(EDITABLE) ? element : null
}

/** The keyboard lies over the page, and only the visual viewport gives way. */
function measure(): KeyboardSize {
  if (!visualViewport) return { height: 0, covered: 0 }
  const { height: visible, scale, offsetTop } = visualViewport
  const height = Math.max(0, Math.round(innerHeight - visible * scale))
  return { height, covered: Math.max(0, Math.round(height - offsetTop)) }
}

function tell(event: keyof typeof listeners) {
  const size = measure()
  for (const listener of listeners[event]) listener(size)
}

function update() {
  const isVisible = editedElement() !== null
  if (isVisible === wasVisible) return
  wasVisible = isVisible
  if (!isVisible) return tell('hide')
  tell('willShow')
  tell('didShow')
}

addEventListener('focusin', update)
// The next field gets the focus only after this one has lost it.
addEventListener('focusout', () => setTimeout(update))
// The height is known once the keyboard has come up, and how far the page was moved even later.
for (const change of ['resize', 'scroll']) {
  visualViewport?.addEventListener(change, () => {
    if (wasVisible) tell('didShow')
  })
}

function on(event: keyof typeof listeners, listener: Listener) {
  listeners[event].add(listener)
  return () => listeners[event].delete(listener)
}

export const systemKeyboard: SystemKeyboard = {
  isVisible: () => editedElement() !== null,
  dismiss: () => editedElement()?.blur(),
  onDismiss: () => () => {},
  onWillShow: (listener) => on('willShow', listener),
  onDidShow: (listener) => on('didShow', listener),
  onHide: (listener) => on('hide', () => listener()),
}
