import type { Later } from '../common'

/** False: refused. */
export interface KeepAwake {
  activate(): Later<boolean>
  deactivate(): Later<boolean>
}
