import type { FailedOperation, QueueItem, QueueOperation } from './types'

export interface Queued {
  /** Oldest first. */
  queue: QueueItem[]
  /** Refused too often; tried again at the next start. */
  failedOperations: FailedOperation[]
  /** From the id that the device gave a record to the one that the backend gave it. */
  idConflicts: Record<string, string>
}

export function addOperation(queued: Queued, added: QueueOperation, userId: string) {
  const operation = withServerIds(added, queued.idConflicts)
  const items: QueueItem[] = [{ operation, retries: 0, userId }]
  const wasRefused = queued.failedOperations.some(
    (item) => item.operation.type === 'create' && isSameRecord(item.operation, operation),
  )
  if (operation.type === 'update' && wasRefused) {
    // The backend can't update what it refused to create, but it may take the changed record.
    const creation: QueueOperation = { ...operation, type: 'create' }
    items.unshift({ operation: creation, retries: 0, userId, wasTried: true })
  }
  return { queue: coalesce([...queued.queue, ...items]), ...withoutRefused(queued, operation) }
}

/**
 * Leaves out what a later delete makes pointless. Whatever was tried stays: the backend may hold
 * that record, under an id that only the answer to a repeated request tells.
 */
function coalesce(queue: QueueItem[]): QueueItem[] {
  const keys = (isMeant: (item: QueueItem) => boolean) =>
    new Set(queue.filter(isMeant).map(({ operation }) => keyOf(operation)))
  const deleted = keys(({ operation }) => operation.type === 'delete')
  const neverSent = keys(({ operation, wasTried }) => operation.type === 'create' && !wasTried)
  return queue.filter(({ operation, wasTried }) => {
    const key = keyOf(operation)
    if (!deleted.has(key) || wasTried) return true
    return operation.type === 'delete' && !neverSent.has(key)
  })
}

export function changeItem(
  { queue }: Queued,
  operation: QueueOperation,
  changes: Partial<QueueItem>,
) {
  return {
    queue: queue.map((item) => (item.operation === operation ? { ...item, ...changes } : item)),
  }
}

export function removeOperation({ queue }: Queued, operation: QueueOperation) {
  return { queue: queue.filter((item) => item.operation !== operation) }
}

/** With the new id in the same step: no snapshot may lack the operation and still use the old id. */
export function finishOperation(
  queued: Queued,
  { operation, userId }: QueueItem,
  serverId = operation.payload.id,
): Queued {
  const left = {
    ...queued,
    ...removeOperation(queued, operation),
    ...withoutRefused(queued, operation),
  }
  const localId = operation.payload.id
  return serverId === localId ? left : renameRecord(left, { userId, localId, serverId })
}

/** Each operation holds the whole record, so nothing older may be sent after it. */
function withoutRefused({ failedOperations }: Queued, newer: QueueOperation) {
  return {
    failedOperations: failedOperations.filter((item) => !isSameRecord(item.operation, newer)),
  }
}

export function giveUp(queued: Queued, operation: QueueOperation, error: FailedOperation['error']) {
  const given = queued.queue.filter((item) => item.operation === operation)
  return {
    ...removeOperation(queued, operation),
    failedOperations: [...queued.failedOperations, ...given.map((item) => ({ ...item, error }))],
  }
}

/** At the start of the app. Operations that name no user come from a version that knew only one. */
export function resume({ queue, failedOperations }: Queued, userId: string) {
  const again = failedOperations.map(({ error: _, ...item }) => ({ ...item, retries: 0 }))
  return {
    queue: [...again, ...queue].map((item) => (item.userId ? item : { ...item, userId })),
    failedOperations: [],
  }
}

/** Names a record by the backend's id wherever an operation of its user names it. */
function renameRecord(
  queued: Queued,
  { userId, localId, serverId }: { userId: string; localId: string; serverId: string },
): Queued {
  const idConflicts = { ...queued.idConflicts, [localId]: serverId }
  const rename = <Item extends QueueItem>(item: Item): Item =>
    item.userId === userId
      ? { ...item, operation: withServerIds(item.operation, idConflicts) }
      : item
  return {
    queue: queued.queue.map(rename),
    failedOperations: queued.failedOperations.map(rename),
    idConflicts,
  }
}

/** Ids are unique, so it does not matter in which field of a record one stands. */
export function withServerIds<T>(record: T, idConflicts: Queued['idConflicts']): T {
  const text = JSON.stringify(record)
  const renamed = Object.entries(idConflicts).reduce(
    (current, [localId, serverId]) => current.replaceAll(`"${localId}"`, `"${serverId}"`),
    text,
  )
  return renamed === text ? record : JSON.parse(renamed)
}

const keyOf = ({ entity, payload }: QueueOperation) => `${entity}-${payload.id}`

const isSameRecord = (a: QueueOperation, b: QueueOperation) => keyOf(a) === keyOf(b)
