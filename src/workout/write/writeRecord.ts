import { withServerIds } from '../queue/changes'
import { useQueueStore } from '../queue/queueStore'
import { shelfOf } from '../queue/shelves'
import type { Entity, OperationType, QueuedRecords, QueueOperation } from '../queue/types'

/** Writes a record on the device at once, and to the backend later. Gives it as it was written. */
export function writeRecord<Each extends Entity>(
  type: OperationType,
  entity: Each,
  record: QueuedRecords[Each],
): QueuedRecords[Each] {
  const { addOperationToQueue, idConflicts } = useQueueStore.getState()
  // Screens may still know a record by the id that the device gave it.
  const current = withServerIds(record, idConflicts)
  const payload = type === 'update' ? edited(entity, current) : current
  addOperationToQueue({ type, entity, payload } as QueueOperation)
  return payload
}

/** An editor gives a record new content, not a new past. */
function edited<Each extends Entity>(entity: Each, record: QueuedRecords[Each]) {
  const records = shelfOf(entity)?.records()
  const { createdAt, updatedAt, syncedAt } = records?.find(({ id }) => id === record.id) ?? record
  // However wrong the clock is, the edit must count as unsent and differ from every one before it.
  const now = Math.max(Date.now(), (updatedAt ?? 0) + 1, (syncedAt ?? 0) + 1)
  return { ...record, createdAt, syncedAt, updatedAt: now }
}
