import { storage } from '#/platform/storage'
import type { Secure } from './types'

const items = new Map<string, string>()

/** Browsers have no key store: secrets last until the page is left. The sign-in must last longer. */
export const secure: Secure = {
  getItem: (key) => items.get(key) ?? null,
  setItem: (key, text) => void items.set(key, text),
  deleteItem: (key) => void items.delete(key),
  snapshots: storage.stateStorage,
}
