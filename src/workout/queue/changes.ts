import { orderBy } from '#/utils/lists'
import type { FailedOperation, QueueItem, QueueOperation } from './types'

export interface Queued {
  /** Oldest first. */
  queue: QueueItem[]
  /** Refused too often; tried again at the next start. */
  failedOperations: FailedOperation[]
  /** From the id that the device gave a record to the one that the backend gave it. */
  idConflicts: Record<string, string>
}

export function addItem({ queue, failedOperations }: Queued, item: QueueItem) {
  const refused = failedOperations.find((other) => isSameRecord(other, item))
  return {
    queue: [...queue, refused ? inPlaceOf(refused, item) : item],
    // Each operation holds the whole record, so nothing older is worth another try.
    failedOperations: failedOperations.filter((other) => !isSameRecord(other, item)),
  }
}

/** What the refused operation has changed is news to the backend in the next one, too. */
function inPlaceOf({ operation: { base, isResult } }: QueueItem, next: QueueItem): QueueItem {
  const change = { base, isResult: isResult && next.operation.isResult }
  return { ...next, operation: { ...next.operation, ...change } as QueueOperation }
}

/**
 * Takes out what a deletion makes pointless. Whatever was tried stays: the backend may hold that
 * record, under an id that only the answer to a repeated request tells.
 */
export function dropPointless({ queue }: Queued, deletion: QueueItem) {
  const pointless = queue.filter((item) => !item.wasTried && isSameRecord(item, deletion))
  const wasNeverSent = pointless.some(({ operation }) => operation.type === 'create')
  const isLeft = (item: QueueItem) =>
    item.key === deletion.key ? !wasNeverSent : !pointless.includes(item)
  return { queue: queue.filter(isLeft) }
}

export function changeItem({ queue }: Queued, { key }: QueueItem, changes: Partial<QueueItem>) {
  return { queue: queue.map((item) => (item.key === key ? { ...item, ...changes } : item)) }
}

export function removeItem({ queue }: Queued, { key }: Pick<QueueItem, 'key'>) {
  return { queue: queue.filter((item) => item.key !== key) }
}

export function giveUp(queued: Queued, { key }: QueueItem, error: FailedOperation['error']) {
  const { queue } = removeItem(queued, { key })
  const refused = queued.queue.find((item) => item.key === key)
  if (!refused) return { queue }
  const next = queue.findIndex((item) => isSameRecord(item, refused))
  if (next >= 0) return { queue: queue.with(next, inPlaceOf(refused, queue[next]!)) }
  return { queue, failedOperations: [...queued.failedOperations, { ...refused, error }] }
}

export const nextTurn = ({ queue, failedOperations }: Queued) =>
  1 + Math.max(0, ...[...failedOperations, ...queue].map(({ turn }) => turn))

/** Puts in order what was read. Entries of earlier versions have no turn, and stand as they were. */
export function inTurn({ queue, failedOperations }: Omit<Queued, 'idConflicts'>) {
  let last = 0
  const entries = orderBy([...failedOperations, ...queue], ({ turn }) => turn).map((item) => {
    last = item.turn ?? last + 1
    return { ...item, turn: last }
  })
  const isRefused = (item: QueueItem) => 'error' in item
  return {
    queue: entries.filter((item) => !isRefused(item)),
    failedOperations: entries.filter(isRefused) as FailedOperation[],
  }
}

/**
 * At the start of the app. What was refused gets a single try: it must not hold up the rest again.
 * Operations that name no user come from a version that knew only one.
 */
export function resume({ queue, failedOperations }: Queued, currentUserId: string) {
  const again = failedOperations.map(({ error: _, ...item }) => item)
  const all = [...again, ...queue]
  return inTurn({
    queue: all.map((item) => ({ ...item, userId: item.userId || currentUserId })),
    failedOperations: [],
  })
}

/** Names a record by the backend's id wherever another operation of its user names it. */
export function renameRecord(queued: Queued, answered: QueueItem, serverId: string): Queued {
  const { key, userId, operation } = answered
  const idConflicts = { ...queued.idConflicts, [operation.payload.id]: serverId }
  const rename = <Item extends QueueItem>(item: Item): Item =>
    item.userId === userId && item.key !== key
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

export const isSameRecord = (a: QueueItem, b: QueueItem) =>
  a.userId === b.userId &&
  a.operation.entity === b.operation.entity &&
  a.operation.payload.id === b.operation.payload.id
