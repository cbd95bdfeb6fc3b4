/*
 * Keeps values in a map and tells listeners the key of each change. A getter gives undefined for a
 * value of another type: after `set('a', '5')`, `getNumber('a')` finds nothing.
 */
import { createListeners } from '#/utils/listeners'
import type { KeyValue } from './types'

/** Lasts as long as the app runs. */
export function openMemory(): KeyValue {
  const values = new Map<string, string | number | boolean>()
  const changes = createListeners<string>()
  function get<T>(key: string, type: 'string' | 'number' | 'boolean') {
    const value = values.get(key)
    return typeof value === type ? (value as T) : undefined
  }
  return {
    keys: () => [...values.keys()],
    set(key, value) {
      values.set(key, value)
      changes.tell(key)
    },
    getString: (key) => get<string>(key, 'string'),
    getNumber: (key) => get<number>(key, 'number'),
    getBoolean: (key) => get<boolean>(key, 'boolean'),
    delete(key) {
      // Removing a key that is not there is no change, so listeners hear nothing.
      if (values.delete(key)) changes.tell(key)
    },
    clearAll() {
      // Copied first, because listeners are told only once the map is empty.
      const keys = [...values.keys()]
      values.clear()
      keys.forEach(changes.tell)
    },
    onChange: changes.add,
  }
}
