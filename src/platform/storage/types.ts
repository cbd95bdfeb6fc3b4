import type { Maybe, Off } from '../common'

/** Settings and flags: small values under dotted keys, one namespace per instance. */
export interface KeyValue {
  keys(): string[]
  set(key: string, value: string | number | boolean): void
  getString(key: string): string | undefined
  getNumber(key: string): number | undefined
  getBoolean(key: string): boolean | undefined
  delete(key: string): void
  clearAll(): void
  onChange(listener: (key: string) => void): Off
}

export interface InstanceOptions {
  /**
   * Whether its listeners hear of what other windows of the app change. Not for the settings: with
   * lists that differ, two windows would correct each other's choice for ever.
   */
  isLive?: boolean
}

/** What stores hold, as texts. They are read while modules load, and therefore synchronously. */
export interface SnapshotStorage {
  names(): string[]
  getItem(name: string): Maybe<string>
  setItem(name: string, text: string): void
  removeItem(name: string): void
  /** What other windows of the app have written or removed is there now. */
  onForeignChange(listener: (names: string[]) => void): Off
}

export interface Storage {
  instance(id?: string, options?: InstanceOptions): KeyValue
  stateStorage: SnapshotStorage
  /**
   * Resolves when snapshots can be read; nothing that creates a store may load before. Those whose
   * names begin with `late` may be left out until `loadLate`.
   */
  ready(late: string): Promise<void>
  /** Resolves when the first screen is drawn, and all snapshots can be read. */
  loadLate(): Promise<void>
  /** Once, when the database could not be opened or written, be it earlier. Phones throw instead. */
  onFailure(listener: () => void): void
  /**
   * To be called when something is nowhere but here. A browser may clear what it stores when the disk is
   * full, unless it is asked not to; Firefox passes the question on to the user.
   */
  protect(): void
  /** The last moment to write: the app goes out of sight, and may never come back. */
  onLeaving(listener: () => void): void
  /** Runs the task while no other window runs one for this store, and with all they have written to it. */
  alone<T>(name: string, task: () => Promise<T>): Promise<T>
}
