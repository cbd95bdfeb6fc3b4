/*
 * Keeps snapshots in MMKV, which reads and writes synchronously, so `ready` has nothing to wait
 * for. No foreign changes are reported here, and `alone` simply runs its task.
 */
import { AppState } from 'react-native'
import { createMMKV } from 'react-native-mmkv'
import { keyValueInstance } from './keyValue'
import type { Storage } from './types'

const snapshots = createMMKV({ id: 'snapshots' })

export const storage: Storage = {
  instance: keyValueInstance,
  stateStorage: {
    names: () => snapshots.getAllKeys(),
    getItem: (name) => snapshots.getString(name) ?? null,
    setItem: (name, text) => snapshots.set(name, text),
    removeItem: (name) => void snapshots.remove(name),
    onForeignChange: () => () => {},
  },
  ready: () => Promise.resolve(),
  // Reading them holds up everything else, so the frame that is being drawn goes first.
  loadLate: () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))),
  onFailure() {},
  protect() {},
  onLeaving(listener) {
    // iOS reports `inactive` before `background`, so the listener can run twice on one way out and
    // must bear that.
    AppState.addEventListener('change', (state) => state !== 'active' && listener())
  },
  alone: (_name, task) => task(),
}
