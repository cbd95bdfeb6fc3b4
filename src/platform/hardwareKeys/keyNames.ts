import { toLatinDigits } from '#/utils/texts'
import type { Maybe } from '../common'
import type { HardwareKey } from './types'

const named: Record<string, HardwareKey> = {
  '.': '.',
  // The decimal key of most European keyboards.
  ',': '.',
  x: 'X',
  X: 'X',
  Backspace: 'Backspace',
  Delete: 'Delete',
  Enter: 'submit',
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
}

/** From the character that a key types, or else from its name as browsers spell it. */
export function toHardwareKey(name: string): Maybe<HardwareKey> {
  const key = toLatinDigits(name)
  return /^\d$/.test(key) ? (key as HardwareKey) : (named[key] ?? null)
}
