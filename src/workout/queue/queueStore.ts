import { create } from 'zustand'
import { sessionSignal } from '#/auth/session'
import { getCurrentUserId } from '#/auth/userStore'
import { storage } from '#/platform/storage'
import { timers } from '#/platform/timers'
import { logger } from '#/services/logging/logger'
import { persistRecords } from '#/services/storage/persistedRecords'
import { randomId } from '#/utils/ids'
import { knownToBackend } from '../history/syncUtils'
import {
  addItem,
  changeItem,
  dropPointless,
  giveUp,
  inTurn,
  isSameRecord,
  nextTurn,
  type Queued,
  removeItem,
  renameRecord,
  resume,
  withServerIds,
} from './changes'
import { send } from './endpoints'
import { itemShape } from './recordShapes'
import { readRefusal } from './refusals'
import { shelfOf, show } from './shelves'
import type { Entity, QueuedRecord, QueueItem, QueueOperation } from './types'

interface QueueStore extends Queued {
  isProcessing: boolean
  /** Also carries it out in the store that holds its record. */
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

/** Carries what the user writes to the backend, however long that takes. */
export const useQueueStore = create<QueueStore>()((set, get) => {
  /** Tells whether the next attempt has to wait. */
  async function attempt(item: QueueItem, session: AbortSignal): Promise<boolean> {
    if (!item.wasTried) set((state) => changeItem(state, item, { wasTried: true }))
    let record: QueuedRecord | undefined
    try {
      record = await send(item.operation, item.key)
    } catch (failure) {
      return retryOrGiveUp(item, failure)
    }
    if (!session.aborted) finish(item, record)
    return false
  }

  /** The item leaves last: until then the next start can do all of this again. */
  function finish(item: QueueItem, record: QueuedRecord | undefined) {
    const { entity, type, payload } = item.operation
    if (record && record.id !== payload.id) {
      const conflict = `Conflict detected during ${names[entity]} creation. Local id:`
      logger.warn(conflict, payload.id, 'Server id:', record.id)
      set((state) => renameRecord(state, item, record.id))
      // Last: until then the next start gets this answer again, and renames what is left.
      set((state) => {
        const operation = withServerIds(item.operation, state.idConflicts)
        return changeItem(state, item, { operation, localId: payload.id })
      })
    }
    const current = get().queue.find(({ key }) => key === item.key) ?? item
    const later = get().queue.findLast((other) => other !== current && isSameRecord(other, current))
    show(outcome(item.operation, record, later?.operation), current.localId ?? payload.id)
    set((state) => removeItem(state, item))
    shelfOf(entity)?.onAccepted?.(type, record)
  }

  async function retryOrGiveUp(item: QueueItem, failure: unknown) {
    const refusal = await readRefusal(failure)
    if (!refusal) return true
    const { type, entity } = item.operation
    const { code, message } = refusal
    logger.warn(
      `Failed to process operation: type: '${type}'  entity: '${entity}' error code: '${code}' message: '${message}'`,
    )
    // A kill can leave the deletion of a record that was never sent, and its id be somebody else's.
    if (type === 'delete' && code === 'forbidden') {
      set((state) => removeItem(state, item))
      return false
    }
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

    addOperationToQueue(added) {
      const operation = withServerIds(added, get().idConflicts)
      const item = newItem(operation)
      set((state) => addItem(state, item))
      show(operation)
      // Only now: a record must not be left in its store with nothing in the queue to tell of it.
      if (operation.type === 'delete') set((state) => dropPointless(state, item))
    },
    removeOperationFromQueue: (operation) =>
      set(({ queue }) => ({ queue: queue.filter((item) => item.operation !== operation) })),
    clearQueue: () => set({ queue: [] }),

    async processQueue() {
      const user = getCurrentUserId()
      const session = sessionSignal()
      // A run ends with its user's session: whoever signs in next starts one of their own.
      const isOver = () => session.aborted || getCurrentUserId() !== user
      const next = () => (isOver() ? undefined : get().queue.find(({ userId }) => userId === user))
      if (get().isProcessing || !user || !next()) return
      set({ isProcessing: true })
      try {
        while (next()) {
          // Another window may have sent the operation while this one waited for its turn.
          const mustWait = await storage.alone(SNAPSHOT, async () => {
            const item = next()
            return item !== undefined && attempt(item, session)
          })
          if (mustWait) await pause(session)
        }
      } finally {
        set({ isProcessing: false })
      }
    },
  }
})

persistRecords(useQueueStore, {
  name: SNAPSHOT,
  fields: ['failedOperations', 'queue'],
  migrations: [
    // The first version kept bare operations.
    ({ queue }) => ({
      queue: (queue as unknown[]).map((operation) => ({ operation, retries: 0, userId: '' })),
    }),
  ],
  shapes: { queue: [itemShape], failedOperations: [itemShape] },
  idOf(item: QueueItem) {
    // The first versions gave none.
    item.key ||= randomId()
    return item.key
  },
  complete: inTurn,
})
useQueueStore.setState((state) => resume(state, getCurrentUserId()))

function newItem(operation: QueueOperation, index = 0): QueueItem {
  const turn = nextTurn(useQueueStore.getState()) + index
  return { key: randomId(), turn, operation, retries: 0, userId: getCurrentUserId() }
}

/** For what is in its store already. */
export function queueAll(operations: QueueOperation[]) {
  if (operations.length === 0) return
  useQueueStore.setState(({ queue }) => ({ queue: [...queue, ...operations.map(newItem)] }))
}

/** What the signed-in user has written and the backend has not confirmed, oldest first. */
export function unsentItems(): QueueItem[] {
  const { failedOperations, queue } = useQueueStore.getState()
  const user = getCurrentUserId()
  return [...failedOperations, ...queue].filter(({ userId }) => userId === user)
}

export const isUnsent = (id: string) =>
  unsentItems().some(({ operation }) => operation.payload.id === id)

/** Whether more of this kind is about to be sent. */
export function isQueued(entity: Entity) {
  const user = getCurrentUserId()
  return useQueueStore
    .getState()
    .queue.some(({ operation, userId }) => userId === user && operation.entity === entity)
}

/** What an answer means for the device. What still waits in the queue is newer than it. */
function outcome(sent: QueueOperation, answer?: QueuedRecord, later?: QueueOperation) {
  if (later)
    return { ...later, payload: knownToBackend(later.payload, answer ?? {}) } as QueueOperation
  return (answer ? { ...sent, payload: answer } : { ...sent, type: 'delete' }) as QueueOperation
}

function pause(session: AbortSignal) {
  return new Promise<void>((resolve) => {
    function end() {
      session.removeEventListener('abort', end)
      resolve()
    }
    if (session.aborted) return resolve()
    session.addEventListener('abort', end)
    timers.setTimeout(end, RETRY_DELAY)
  })
}
