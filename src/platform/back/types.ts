import type { Off } from '../common'

export interface Back {
  /** The newest listener is asked first; true ends the matter. */
  onBack(listener: () => boolean): Off
  /**
   * Meanwhile a browser asks before it reloads or closes the page, if something would be lost.
   * A phone has no such way out.
   */
  holdPage(wouldLose: () => boolean): Off
  /** Ends that for good: the user has signed out, or has been asked already. */
  releasePage(): void
}
