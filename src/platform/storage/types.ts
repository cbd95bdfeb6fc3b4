import type { Later, Maybe, Off } from '../common'

/** Settings and flags: small values under dotted keys, one namespace per instance. */
export interface KeyValue {
  set(key: string, value: string | number | boolean): void
  getString(key: string): string | undefined
  getNumber(key: string): number | undefined
  getBoolean(key: string): boolean | undefined
  delete(key: string): void
  clearAll(): void
  onChange(listener: (key: string) => void): Off
}

/** Snapshots of whole stores: long texts, read while modules load and therefore synchronous. */
export interface SnapshotStorage {
  getItem(name: string): Maybe<string>
  setItem(name: string, text: string): void
  removeItem(name: string): void
  /** Another window of the app has written or removed this snapshot. */
  onForeignChange(listener: (name: string) => void): Off
}

export interface Storage {
  instance(id?: string): KeyValue
  stateStorage: SnapshotStorage
  /** Resolves when snapshots can be read; nothing that creates a store may load before. */
  ready(): Later<void>
}
