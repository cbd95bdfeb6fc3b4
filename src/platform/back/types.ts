import type { Off } from '../common'

export interface Back {
  /** The newest listener is asked first; true ends the matter. */
  onBack(listener: () => boolean): Off
  /**
   * Meanwhile a browser asks before it reloads or closes the page, if something would be lost.
   * A phone has no such way out.
   */
  holdPage(wouldLose: () => boolean): Off
  /** From now on it asks no more: whose work it was has left or been asked. */
  releasePage(): void
}
