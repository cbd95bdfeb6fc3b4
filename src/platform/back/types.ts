import type { Off } from '../common'

export interface Back {
  /** The newest listener is asked first; true ends the matter. */
  onBack(listener: () => boolean): Off
}
