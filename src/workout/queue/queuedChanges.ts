import type { UserData } from '#/auth/userData'
import { SyncUtils } from '../history/syncUtils'
import { unsentItems, useQueueStore } from './queueStore'
import { shelfOf, show } from './shelves'
import { entities, type QueueOperation } from './types'

/** They outlast a sign-out, and wait for their owner. */
export const queuedChanges: UserData = {
  isKept: true,
  reset: () => useQueueStore.setState({ idConflicts: {} }),

  /**
   * A change is in the queue before it is in its store, and leaves it after the answer is. So the
   * queue has all that a sign-out, or a kill between two writes, has kept from the stores.
   */
  restore() {
    for (const { operation, localId } of unsentItems()) show(operation, localId)
    queueForgotten()
  },
}

/** When the stored queue was damaged, only the records tell what was never sent. */
function queueForgotten() {
  const queued = new Set(unsentItems().map(({ operation }) => operation.payload.id))
  for (const entity of entities) {
    for (const payload of shelfOf(entity)?.records() ?? []) {
      if (queued.has(payload.id) || !SyncUtils.needSync(payload)) continue
      const operation = { type: 'update', entity, payload } as QueueOperation
      useQueueStore.getState().addOperationToQueue(operation)
    }
  }
}
