import { createMMKV } from 'react-native-mmkv'
import type { KeyValue } from './types'

const instances = new Map<string, KeyValue>()

/** One object per id, so that everyone who listens hears every change. */
export function keyValueInstance(id = 'settings'): KeyValue {
  const existing = instances.get(id)
  if (existing) return existing
  const created = openInstance(id)
  instances.set(id, created)
  return created
}

function openInstance(id: string): KeyValue {
  const mmkv = createMMKV({ id })
  return {
    set: (key, value) => mmkv.set(key, value),
    getString: (key) => mmkv.getString(key),
    getNumber: (key) => mmkv.getNumber(key),
    getBoolean: (key) => mmkv.getBoolean(key),
    delete: (key) => void mmkv.remove(key),
    clearAll: () => mmkv.clearAll(),
    onChange(listener) {
      const subscription = mmkv.addOnValueChangedListener(listener)
      return () => subscription.remove()
    },
  }
}
