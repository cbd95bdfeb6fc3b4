import type { Maybe } from '../common'
import type { HardwareKey } from './types'

const named: Record<string, HardwareKey> = {
  '.': '.',
  // The decimal key of most European keyboards, and of Arabic ones.
  ',': '.',
  '٫': '.',
  x: 'X',
  X: 'X',
  Backspace: 'Backspace',
  Enter: 'submit',
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
}

/** From the character that a key types, or else from its name as browsers spell it. */
export function toHardwareKey(name: string): Maybe<HardwareKey> {
  if (/^\d$/.test(name)) return name as HardwareKey
  if (/^[٠-٩]$/.test(name)) return String(name.charCodeAt(0) - '٠'.charCodeAt(0)) as HardwareKey
  return named[name] ?? null
}
