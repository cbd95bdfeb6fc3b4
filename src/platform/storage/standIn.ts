/*
 * Holds settings and snapshots in memory, so they are gone when the app ends. Nothing is loaded
 * late, shared between windows or able to fail, so the remaining functions resolve at once or do
 * nothing.
 */
import { openMemory } from './memory'
import type { KeyValue, Storage } from './types'

const instances = new Map<string, KeyValue>()
const snapshots = new Map<string, string>()

export const storage: Storage = {
  instance(id = 'settings') {
    // Later calls get the same object, so its listeners hear every change.
    const instance = instances.get(id) ?? openMemory()
    instances.set(id, instance)
    return instance
  },
  stateStorage: {
    names: () => [...snapshots.keys()],
    getItem: (name) => snapshots.get(name) ?? null,
    setItem: (name, text) => void snapshots.set(name, text),
    removeItem: (name) => void snapshots.delete(name),
    onForeignChange: () => () => {},
  },
  ready: () => Promise.resolve(),
  loadLate: () => Promise.resolve(),
  onFailure() {},
  protect() {},
  onLeaving() {},
  alone: (_name, task) => task(),
}
