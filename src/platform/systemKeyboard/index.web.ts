import { createListeners } from '#/utils/listeners'
import type { KeyboardSize, SystemKeyboard } from './types'

/** Elements that call the keyboard of a phone. */
const EDITABLE = `
  textarea:not([readonly], [inputmode=none]),
  input:not([readonly], [inputmode=none], [type=button], [type=checkbox], [type=color], [type=file],
    [type=image], [type=radio], [type=range], [type=reset], [type=submit]),
  [contenteditable]:not([contenteditable=false], [inputmode=none])`

const willShow = createListeners<KeyboardSize>()
const didShow = createListeners<KeyboardSize>()
const hide = createListeners()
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

function update() {
  const isVisible = editedElement() !== null
  if (isVisible === wasVisible) return
  wasVisible = isVisible
  if (!isVisible) return hide.tell()
  willShow.tell(measure())
  didShow.tell(measure())
}

addEventListener('focusin', update)
// The next field gets the focus only after this one has lost it.
addEventListener('focusout', () => setTimeout(update))
// The height is known once the keyboard has come up, and how far the page was moved even later.
for (const change of ['resize', 'scroll']) {
  visualViewport?.addEventListener(change, () => {
    if (wasVisible) didShow.tell(measure())
  })
}

export const systemKeyboard: SystemKeyboard = {
  isVisible: () => editedElement() !== null,
  dismiss: () => editedElement()?.blur(),
  onDismiss: () => () => {},
  onWillShow: willShow.add,
  onDidShow: didShow.add,
  onHide: hide.add,
}
