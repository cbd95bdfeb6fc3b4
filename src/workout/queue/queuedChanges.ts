import type { UserData } from '#/auth/userData'
import { SyncUtils } from '../history/syncUtils'
import { queueAll, unsentItems, useQueueStore } from './queueStore'
import { entities } from './recordShapes'
import { shelfOf, show } from './shelves'
import type { QueueItem, QueueOperation } from './types'

/** They outlast a sign-out, and wait for their owner, unless the account is gone. */
export const queuedChanges: UserData = {
  isKept: true,
  hasUnsent: () => unsentItems().length > 0,
  reset({ userId, isDeleted }) {
    const isLeft = (item: QueueItem) => !isDeleted || item.userId !== userId
    useQueueStore.setState(({ queue, failedOperations }) => ({
      idConflicts: {},
      queue: queue.filter(isLeft),
      failedOperations: failedOperations.filter(isLeft),
    }))
  },

  rename(from, to) {
    const rename = <Item extends QueueItem>(item: Item): Item =>
      item.userId === from ? JSON.parse(JSON.stringify(item).replaceAll(from, to)) : item
    useQueueStore.setState(({ queue, failedOperations }) => ({
      queue: queue.map(rename),
      failedOperations: failedOperations.map(rename),
    }))
  },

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
  const forgotten = entities.flatMap((entity) =>
    (shelfOf(entity)?.records() ?? [])
      .filter((payload) => !queued.has(payload.id) && SyncUtils.needSync(payload))
      .map((payload) => ({ type: 'update', entity, payload }) as QueueOperation),
  )
  queueAll(forgotten)
}
