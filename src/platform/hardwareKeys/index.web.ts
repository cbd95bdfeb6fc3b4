import { systemKeyboard } from '../systemKeyboard'
import { toHardwareKey } from './keyNames'
import type { HardwareKey, HardwareKeys } from './types'

/** Whether a control has its own use for a key. */
function keeps(target: EventTarget | null, key: HardwareKey) {
  if (systemKeyboard.isVisible()) return true
  // A cover without a button, such as the spinner, has no focus inside. A sheet that closes may still have it.
  if (document.querySelector('[aria-modal=true]')) return true
  if (!(target instanceof Element)) return false
  if (target.closest('[role=dialog]')) return true
  return target.role === 'spinbutton' && (key === 'up' || key === 'down')
}

const isCurrent = (target: EventTarget | null) =>
  target instanceof Element && target.ariaCurrent === 'true'

export const hardwareKeys: HardwareKeys = {
  onKey(listener) {
    // Enter presses a button that Tab has just led to, but not one that a click left the focus on,
    // nor the cell that is being typed in.
    let hasTabbed = false

    function onKeyDown(event: KeyboardEvent) {
      const isForButton = hasTabbed && event.key === 'Enter' && !isCurrent(event.target)
      hasTabbed = event.key === 'Tab'
      const key = toHardwareKey(event.key)
      if (!key || isForButton || event.ctrlKey || event.metaKey || event.altKey) return
      if (keeps(event.target, key)) return
      event.preventDefault()
      event.stopPropagation()
      if (!event.repeat || key === 'Backspace') listener(key, event.repeat)
    }

    const listening = new AbortController()
    const options = { capture: true, signal: listening.signal }
    addEventListener('keydown', onKeyDown, options)
    addEventListener('pointerdown', () => (hasTabbed = false), options)
    return () => listening.abort()
  },
}
