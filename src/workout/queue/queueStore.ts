import { create } from 'zustand'
import { sessionEvents } from '#/auth/session'
import { getCurrentUserId } from '#/auth/userStore'
import { timers } from '#/platform/timers'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import {
  addOperation,
  changeItem,
  finishOperation,
  giveUp,
  type Queued,
  removeOperation,
  resume,
} from './changes'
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

const RETRY_DELAY = 10_000
const MAX_RETRIES = 3

const names = { workout: 'workout', routine: 'routine', 'program-session': 'plan session' }

/** Deleted in this process. An answer that was on its way by then may still list them. */
const deletedIds = new Set<string>()

/** Carries what the user writes to the backend, however long that takes. */
export const useQueueStore = create<QueueStore>()((set, get) => {
  function attempt(item: QueueItem) {
    set((state) => changeItem(state, item.operation, { wasTried: true }))
    return send(item.operation).then(
      (record) => finish(item, record),
      (failure) => retryOrGiveUp(item, failure),
    )
  }

  function finish(item: QueueItem, record: QueuedRecord | undefined) {
    const { entity, type, payload } = item.operation
    if (type === 'delete') deletedIds.add(payload.id)
    set((state) => finishOperation(state, item, record?.id))
    if (!record) return
    if (record.id !== payload.id) {
      const conflict = `Conflict detected during ${names[entity]} creation. Local id:`
      logger.warn(conflict, payload.id, 'Server id:', record.id)
    }
    deliver(item.operation, record)
  }

  async function retryOrGiveUp({ operation, retries }: QueueItem, failure: unknown) {
    const refusal = await readRefusal(failure)
    if (refusal) {
      const { type, entity } = operation
      const { code, message } = refusal
      logger.warn(
        `Failed to process operation: type: '${type}'  entity: '${entity}' error code: '${code}' message: '${message}'`,
      )
      if (retries >= MAX_RETRIES) {
        set((state) => giveUp(state, operation, { code: code ?? null, message }))
        return
      }
      set((state) => changeItem(state, operation, { retries: retries + 1 }))
    }
    await new Promise<void>((resolve) => timers.setTimeout(resolve, RETRY_DELAY))
  }

  return {
    queue: [],
    failedOperations: [],
    idConflicts: {},
    isProcessing: false,

    addOperationToQueue: (operation) =>
      set((state) => addOperation(state, operation, getCurrentUserId())),
    removeOperationFromQueue: (operation) => set((state) => removeOperation(state, operation)),
    clearQueue: () => set({ queue: [] }),

    async processQueue() {
      const user = getCurrentUserId()
      // A run ends with its user's session: whoever signs in next starts one of their own.
      const next = () =>
        getCurrentUserId() === user ? get().queue.find(({ userId }) => userId === user) : undefined
      if (get().isProcessing || !user || !next()) return
      set({ isProcessing: true })
      try {
        for (let item = next(); item; item = next()) await attempt(item)
      } finally {
        set({ isProcessing: false })
      }
    },
  }
})

persist(useQueueStore, {
  name: 'api-queue-storage',
  fields: ['queue', 'failedOperations'],
  migrations: [
    // The first version kept bare operations.
    ({ queue }) => ({
      queue: (queue as unknown[]).map((operation) => ({ operation, retries: 0, userId: '' })),
    }),
  ],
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
