/*
 * Joins the key-value instances with the snapshots of the database `trenvo`, whose functions are
 * handed on as they are.
 */
import { keyValueInstance } from './keyValue'
import type { Storage } from './types'
import { openSnapshots } from './webSnapshots'

const snapshots = openSnapshots('trenvo')
/**
 * Holds for the life of the page, so that Firefox does not ask the user again and again.
 */
let hasAsked = false

export const storage: Storage = {
  instance: keyValueInstance,
  stateStorage: snapshots,
  ready: snapshots.load,
  loadLate: snapshots.loadLate,
  onFailure: snapshots.onFailure,
  protect() {
    // Missing on addresses without encryption.
    if (!hasAsked) void navigator.storage?.persist()
    hasAsked = true
  },
  onLeaving: snapshots.onLeaving,
  alone: snapshots.alone,
}
