import { keyValueInstance } from './keyValue'
import type { Storage } from './types'
import { openSnapshots } from './webSnapshots'

const snapshots = openSnapshots('trenvo')

export const storage: Storage = {
  instance: keyValueInstance,
  stateStorage: snapshots,
  ready: snapshots.load,
  onFailure: snapshots.onFailure,
  onLeaving: snapshots.onLeaving,
  alone: snapshots.alone,
}
