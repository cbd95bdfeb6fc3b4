import { withServerIds } from '../queue/changes'
import { useQueueStore } from '../queue/queueStore'
import { shelfOf } from '../queue/shelves'
import type { Entity, OperationType, QueuedRecords, QueueOperation } from '../queue/types'

type Origin<Each extends Entity> = Pick<QueueOperation<Each>, 'base' | 'isResult'>

/**
 * Writes a record on the device at once, and to the backend later. Gives it as it was written. `base` is
 * the copy from which an update was made, unless that is the device's.
 */
export function writeRecord<Each extends Entity>(
  type: OperationType,
  entity: Each,
  record: QueuedRecords[Each],
  origin: Origin<Each> = {},
): QueuedRecords[Each] {
  const { addOperationToQueue, idConflicts } = useQueueStore.getState()
  // Screens may still know a record by the id that the device gave it.
  const current = withServerIds(record, idConflicts)
  const operation =
    type === 'update' ? edit(entity, current, origin) : { type, entity, payload: current }
  addOperationToQueue(operation as QueueOperation)
  return operation.payload
}

/** An editor gives a record new content, not a new past. */
function edit<Each extends Entity>(
  entity: Each,
  record: QueuedRecords[Each],
  { base, isResult }: Origin<Each>,
) {
  const saved = shelfOf(entity)
    ?.records()
    .find(({ id }) => id === record.id)
  const { createdAt, updatedAt, syncedAt } = saved ?? record
  // However wrong the clock is, the edit must count as unsent and differ from every one before it.
  const now = Math.max(Date.now(), (updatedAt ?? 0) + 1, (syncedAt ?? 0) + 1)
  const payload = { ...record, createdAt, syncedAt, updatedAt: now }
  return { type: 'update', entity, payload, base: base ?? saved, isResult }
}
