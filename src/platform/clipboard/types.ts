import type { Later } from '../common'

export interface Clipboard {
  /** False: refused. */
  setText(text: string): Later<boolean>
}
