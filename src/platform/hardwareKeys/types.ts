import type { Off } from '../common'

export type HardwareKey =
  | `${0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`
  | '.'
  | 'X'
  | 'Backspace'
  | 'Delete'
  | 'submit'
  | 'up'
  | 'down'
  | 'left'
  | 'right'

export interface HardwareKeys {
  /**
   * Keys count as they go down, since quick fingers release them in another order. Of those that are
   * held only Backspace counts again. Silent while a text field has the focus. Whoever listens takes
   * these keys from the page.
   */
  onKey(listener: (key: HardwareKey, isHeld: boolean) => void): Off
}
