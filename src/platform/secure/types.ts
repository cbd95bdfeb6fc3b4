import type { Maybe } from '../common'
import type { SnapshotStorage } from '../storage/types'

export interface Secure {
  getItem(key: string): Maybe<string>
  setItem(key: string, text: string): void
  deleteItem(key: string): void
  /** Snapshots of stores that hold secrets. */
  snapshots: SnapshotStorage
}
