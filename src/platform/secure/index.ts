import * as SecureStore from 'expo-secure-store'
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv'
import { v4 } from 'uuid'
import { crash } from '#/platform/crash'
import type { Secure } from './types'

const SNAPSHOTS = 'secure-snapshots'
const SNAPSHOTS_KEY = 'snapshots-key'
// A push can start the app on a locked phone.
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }

let opened: MMKV | undefined

function openSnapshots(): MMKV {
  let encryptionKey = SecureStore.getItem(SNAPSHOTS_KEY, OPTIONS)
  if (!encryptionKey) {
    // What an earlier key has locked is lost: the user signs in again.
    deleteMMKV(SNAPSHOTS)
    encryptionKey = v4().replaceAll('-', '')
    SecureStore.setItem(SNAPSHOTS_KEY, encryptionKey, OPTIONS)
  }
  return createMMKV({ id: SNAPSHOTS, encryptionKey, encryptionType: 'AES-256' })
}

/** Before the first unlock the key can't be read; then each use tries again. */
function withSnapshots<T>(use: (snapshots: MMKV) => T): T | undefined {
  return attempt(() => {
    opened ??= openSnapshots()
    return use(opened)
  })
}

function attempt<T>(use: () => T): T | undefined {
  try {
    return use()
  } catch (failure) {
    crash.capture(failure)
    return undefined
  }
}

export const secure: Secure = {
  getItem: (key) => attempt(() => SecureStore.getItem(key, OPTIONS)) ?? null,
  setItem: (key, text) => attempt(() => SecureStore.setItem(key, text, OPTIONS)),
  deleteItem: (key) => void SecureStore.deleteItemAsync(key, OPTIONS).catch(crash.capture),
  snapshots: {
    names: () => withSnapshots((snapshots) => snapshots.getAllKeys()) ?? [],
    getItem: (name) => withSnapshots((snapshots) => snapshots.getString(name)) ?? null,
    setItem: (name, text) => withSnapshots((snapshots) => snapshots.set(name, text)),
    removeItem: (name) => void withSnapshots((snapshots) => snapshots.remove(name)),
    onForeignChange: () => () => {},
  },
}
