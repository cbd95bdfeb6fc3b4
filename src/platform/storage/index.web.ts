import { keyValueInstance } from './keyValue'
import type { Storage } from './types'
import { openSnapshots } from './webSnapshots'

const snapshots = openSnapshots('trenvo')

export const storage: Storage = {
  instance: keyValueInstance,
  stateStorage: snapshots,
  ready: snapshots.load,
  onFailure: snapshots.onFailure,
  onLeaving(listener) {
    document.addEventListener('visibilitychange', () => document.hidden && listener())
    // Capturing, so that it comes before the rescue of what is unsaved.
    addEventListener('pagehide', listener, { capture: true })
  },
  alone: snapshots.alone,
}
