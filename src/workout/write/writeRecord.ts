import { withServerIds } from '../queue/changes'
import { useQueueStore } from '../queue/queueStore'
import { shelfOf } from '../queue/shelves'
import type {
  Entity,
  OperationType,
  QueuedRecord,
  QueuedRecords,
  QueueOperation,
} from '../queue/types'

/**
 * Writes a record on the device at once, and to the backend later. Gives it as it was written. An
 * update names the copy that it was made from, unless that is the device's.
 */
export function writeRecord<Each extends Entity>(
  type: OperationType,
  entity: Each,
  record: QueuedRecords[Each],
  base?: QueuedRecords[Each],
): QueuedRecords[Each] {
  const { addOperationToQueue, idConflicts } = useQueueStore.getState()
  // Screens may still know a record by the id that the device gave it.
  const current = withServerIds(record, idConflicts)
  const saved = shelfOf(entity)
    ?.records()
    .find(({ id }) => id === current.id)
  const isUpdate = type === 'update'
  const payload = isUpdate ? edited(current, saved) : current
  addOperationToQueue({
    ...{ type, entity, payload },
    ...(isUpdate && { base: base ?? saved }),
  } as QueueOperation)
  return payload
}

/** An editor gives a record new content, not a new past. */
function edited<Entry extends QueuedRecord>(record: Entry, saved: QueuedRecord = record): Entry {
  const { createdAt, updatedAt, syncedAt } = saved
  // However wrong the clock is, the edit must count as unsent and differ from every one before it.
  const now = Math.max(Date.now(), (updatedAt ?? 0) + 1, (syncedAt ?? 0) + 1)
  return { ...record, createdAt, syncedAt, updatedAt: now }
}
