import { create } from 'zustand'
import { sessionEvents } from '#/auth/session'
import { getCurrentUserId } from '#/auth/userStore'
import { storage } from '#/platform/storage'
import { timers } from '#/platform/timers'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import { randomId } from '#/utils/ids'
import { addItem, changeItem, finishItem, giveUp, joinQueues, type Queued, resume } from './changes'
import { deliver, send } from './endpoints'
import { readRefusal } from './refusals'
import type { OperationType, QueuedRecord, QueueItem, QueueOperation } from './types'

interface QueueStore extends Queued {
  isProcessing: boolean
  addOperationToQueue(operation: QueueOperation): void
  removeOperationFromQueue(operation: QueueOperation): void
  clearQueue(): void
  /**
   * Sends the signed-in user's operations, one at a time and in order, until none is left. To be
   * called when the device is online and the user's token has been renewed.
   */
  processQueue(): Promise<void>
}

const SNAPSHOT = 'api-queue-storage'
const RETRY_DELAY = 10_000
const MAX_RETRIES = 3

const names = { workout: 'workout', routine: 'routine', 'program-session': 'plan session' }

const pause = () => new Promise<void>((resolve) => timers.setTimeout(resolve, RETRY_DELAY))

/** Deleted in this process. An answer that was on its way by then may still list them. */
const deletedIds = new Set<string>()

/** Carries what the user writes to the backend, however long that takes. */
export const useQueueStore = create<QueueStore>()((set, get) => {
  /** Tells whether the next attempt has to wait. */
  async function attempt(item: QueueItem): Promise<boolean> {
    if (!item.wasTried) set((state) => changeItem(state, item, { wasTried: true }))
    let record: QueuedRecord | undefined
    try {
      record = await send(item.operation)
    } catch (failure) {
      return retryOrGiveUp(item, failure)
    }
    finish(item, record)
    return false
  }

  function finish(item: QueueItem, record: QueuedRecord | undefined) {
    const { entity, type, payload } = item.operation
    if (type === 'delete') deletedIds.add(payload.id)
    else deletedIds.delete(payload.id)
    set((state) => finishItem(state, item, record?.id))
    if (!record) return
    if (record.id !== payload.id) {
      const conflict = `Conflict detected during ${names[entity]} creation. Local id:`
      logger.warn(conflict, payload.id, 'Server id:', record.id)
    }
    deliver(item.operation, record)
  }

  async function retryOrGiveUp(item: QueueItem, failure: unknown) {
    const refusal = await readRefusal(failure)
    if (!refusal) return true
    const { type, entity } = item.operation
    const { code, message } = refusal
    logger.warn(
      `Failed to process operation: type: '${type}'  entity: '${entity}' error code: '${code}' message: '${message}'`,
    )
    const isLast = item.retries >= MAX_RETRIES
    set((state) =>
      isLast
        ? giveUp(state, item, { code: code ?? null, message })
        : changeItem(state, item, { retries: item.retries + 1 }),
    )
    return !isLast
  }

  return {
    queue: [],
    failedOperations: [],
    idConflicts: {},
    isProcessing: false,

    addOperationToQueue: (operation) =>
      set((state) =>
        addItem(state, { key: randomId(), operation, retries: 0, userId: getCurrentUserId() }),
      ),
    removeOperationFromQueue: (operation) =>
      set(({ queue }) => ({ queue: queue.filter((item) => item.operation !== operation) })),
    clearQueue: () => set({ queue: [] }),

    async processQueue() {
      const user = getCurrentUserId()
      // A run ends with its user's session: whoever signs in next starts one of their own.
      const next = () =>
        getCurrentUserId() === user ? get().queue.find(({ userId }) => userId === user) : undefined
      if (get().isProcessing || !user || !next()) return
      set({ isProcessing: true })
      try {
        while (next()) {
          // Another window may have sent the operation while this one waited for its turn.
          const mustWait = await storage.alone(SNAPSHOT, async () => {
            const item = next()
            return item !== undefined && attempt(item)
          })
          if (mustWait) await pause()
        }
      } finally {
        set({ isProcessing: false })
      }
    },
  }
})

let wasLost = false

persist(useQueueStore, {
  name: SNAPSHOT,
  fields: ['queue', 'failedOperations'],
  migrations: [
    // The first version kept bare operations.
    ({ queue }) => ({
      queue: (queue as unknown[]).map((operation) => ({ operation, retries: 0, userId: '' })),
    }),
  ],
  join: joinQueues,
  onRestored: (failure) => {
    wasLost = failure !== undefined
  },
})
useQueueStore.setState((state) => resume(state, getCurrentUserId()))

// Signing out has emptied the stores: what could not be sent before is now only here.
sessionEvents.on('signedIn', ({ user }) => {
  const latest = new Map(allItems().map((item) => [item.operation.payload.id, item]))
  for (const { operation, userId } of latest.values()) {
    if (userId !== user.id || operation.type === 'delete') continue
    deliver({ ...operation, type: 'create' }, operation.payload)
  }
})

/** Whether the stored queue could not be read: then only the records tell what was never sent. */
export const wasQueueLost = () => wasLost

/** What the device has last done to records that the backend may not know in this form, by id. */
export function unsentChanges(): Map<string, OperationType> {
  const changes = new Map<string, OperationType>()
  for (const id of deletedIds) changes.set(id, 'delete')
  for (const { operation } of allItems()) changes.set(operation.payload.id, operation.type)
  return changes
}

function allItems(): QueueItem[] {
  const { failedOperations, queue } = useQueueStore.getState()
  return [...failedOperations, ...queue]
}
