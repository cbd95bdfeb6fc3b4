/*
 * Copies through the browser's clipboard interface and, when that throws, through a selected text
 * field.
 */
import type { Clipboard } from './types'

export const clipboard: Clipboard = {
  async setText(text) {
    try {
      // A pending text goes in as a promise, so that write is called during the press and not
      // after it.
      if (typeof text === 'string') await navigator.clipboard.writeText(text)
      else await navigator.clipboard.write([new ClipboardItem({ [PLAIN]: text.then(toBlob) })])
      return true
    } catch {
      return copyFromField(await text)
    }
  },
}

const PLAIN = 'text/plain'

const toBlob = (text: string) => new Blob([text], { type: PLAIN })

/** The old way, for addresses without encryption. expo-clipboard 58 has it too, but hides a refusal. */
function copyFromField(text: string): boolean {
  // Remembered because selecting the field takes the focus, which is given back below.
  const focused = document.activeElement
  const field = document.createElement('textarea')
  field.value = text
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  if (focused instanceof HTMLElement) focused.focus({ preventScroll: true })
  return isCopied
}
