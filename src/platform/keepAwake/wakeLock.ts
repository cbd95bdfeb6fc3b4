/*
 * Asks the system to keep the screen on. `isWanted` changes before each wait, so overlapping calls
 * see the latest wish. It stays true after a refusal, which lets the web version ask again when
 * the page returns.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import type { KeepAwake } from './types'

let isWanted = false

export const keepAwake: KeepAwake = {
  async activate() {
    isWanted = true
    try {
      await activateKeepAwakeAsync()
      // `deactivate` has been called while the system was still answering.
      if (!isWanted) await deactivateKeepAwake()
      return isWanted
    } catch {
      return false
    }
  },
  async deactivate() {
    isWanted = false
    try {
      await deactivateKeepAwake()
      return true
    } catch {
      return false
    }
  },
}

export const isAwakeWanted = () => isWanted
