import { joinLists } from '#/services/storage/joinLists'
import { randomId } from '#/utils/ids'
import type { FailedOperation, QueueItem } from './types'

export interface Queued {
  /** Oldest first. */
  queue: QueueItem[]
  /** Refused too often; tried again at the next start. */
  failedOperations: FailedOperation[]
  /** From the id that the device gave a record to the one that the backend gave it. */
  idConflicts: Record<string, string>
}

export function addItem({ queue, failedOperations, idConflicts }: Queued, added: QueueItem) {
  const item = { ...added, operation: withServerIds(added.operation, idConflicts) }
  return {
    queue: item.operation.type === 'delete' ? addDeletion(queue, item) : [...queue, item],
    // Each operation holds the whole record, so nothing older is worth another try.
    failedOperations: failedOperations.filter((refused) => !isSameRecord(refused, item)),
  }
}

/**
 * In the place of everything that it makes pointless. Whatever was tried stays: the backend may
 * hold that record, under an id that only the answer to a repeated request tells.
 */
function addDeletion(queue: QueueItem[], deletion: QueueItem): QueueItem[] {
  const isPointless = (item: QueueItem) => !item.wasTried && isSameRecord(item, deletion)
  const left = queue.filter((item) => !isPointless(item))
  const wasNeverSent = queue.some((item) => isPointless(item) && item.operation.type === 'create')
  return wasNeverSent ? left : [...left, deletion]
}

export function changeItem({ queue }: Queued, { key }: QueueItem, changes: Partial<QueueItem>) {
  return { queue: queue.map((item) => (item.key === key ? { ...item, ...changes } : item)) }
}

/** With the new id in the same step: no snapshot may lack the operation and still use the old id. */
export function finishItem(
  queued: Queued,
  { key, operation, userId }: QueueItem,
  serverId = operation.payload.id,
): Queued {
  const left = { ...queued, queue: queued.queue.filter((item) => item.key !== key) }
  const localId = operation.payload.id
  return serverId === localId ? left : renameRecord(left, { userId, localId, serverId })
}

export function giveUp(queued: Queued, { key }: QueueItem, error: FailedOperation['error']) {
  const queue = queued.queue.filter((item) => item.key !== key)
  const refused = queued.queue
    .filter((item) => item.key === key && !queue.some((later) => isSameRecord(later, item)))
    .map((item) => ({ ...item, error }))
  return { queue, failedOperations: [...queued.failedOperations, ...refused] }
}

/**
 * At the start of the app. What was refused gets a single try: it must not hold up the rest again.
 * Operations that name no user come from a version that knew only one.
 */
export function resume({ queue, failedOperations }: Queued, currentUserId: string) {
  const again = failedOperations.map(({ error: _, ...item }) => item)
  return {
    queue: [...again, ...queue].map(({ key = randomId(), userId, ...item }) => ({
      ...item,
      key,
      userId: userId || currentUserId,
    })),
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

const isSameRecord = (a: QueueItem, b: QueueItem) =>
  a.operation.entity === b.operation.entity && a.operation.payload.id === b.operation.payload.id

type Lists = Partial<Pick<Queued, 'queue' | 'failedOperations'>>

/** Each window adds what its user does there, and any of them sends it. */
export const joinQueues = ({ base, own, stored }: Record<'base' | 'own' | 'stored', Lists>) => ({
  queue: joinLists({ base: base.queue, own: own.queue, stored: stored.queue }),
  failedOperations: joinLists({
    base: base.failedOperations,
    own: own.failedOperations,
    stored: stored.failedOperations,
  }),
})
