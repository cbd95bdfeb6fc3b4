import { createMMKV } from 'react-native-mmkv'
import { isWeb } from '../flags'
import { openMemory } from './memory'
import type { InstanceOptions, KeyValue } from './types'

const instances = new Map<string, KeyValue>()

/** One object per id, so that everyone who listens hears every change. */
export function keyValueInstance(id = 'settings', options: InstanceOptions = {}): KeyValue {
  const existing = instances.get(id)
  if (existing) return existing
  const created = openInstance(id, options)
  instances.set(id, created)
  return created
}

/** What the device has no room for lasts as long as the app runs: no press fails for a setting. */
function openInstance(id: string, { isLive }: InstanceOptions): KeyValue {
  const mmkv = createMMKV({ id })
  const unsaved = openMemory()
  return {
    keys: () => [...new Set([...mmkv.getAllKeys(), ...unsaved.keys()])],
    set(key, value) {
      unsaved.delete(key)
      try {
        mmkv.set(key, value)
      } catch {
        unsaved.set(key, value)
      }
    },
    getString: (key) => unsaved.getString(key) ?? mmkv.getString(key),
    getNumber: (key) => unsaved.getNumber(key) ?? mmkv.getNumber(key),
    getBoolean: (key) => unsaved.getBoolean(key) ?? mmkv.getBoolean(key),
    delete(key) {
      unsaved.delete(key)
      mmkv.remove(key)
    },
    clearAll() {
      unsaved.clearAll()
      mmkv.clearAll()
    },
    onChange(listener) {
      const subscription = mmkv.addOnValueChangedListener(listener)
      const stopListening = unsaved.onChange(listener)
      const stopWatching = isWeb && isLive ? watchOtherWindows(id, listener) : undefined
      return () => {
        subscription.remove()
        stopListening()
        stopWatching?.()
      }
    },
  }
}

/** They share the values, but the library tells only the window that has changed one. */
function watchOtherWindows(id: string, listener: (key: string) => void) {
  const prefix = `${id}\\`
  const tell = ({ key }: StorageEvent) => {
    if (key?.startsWith(prefix)) listener(key.slice(prefix.length))
  }
  addEventListener('storage', tell)
  return () => removeEventListener('storage', tell)
}
