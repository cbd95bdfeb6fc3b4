import { withServerIds } from '../queue/changes'
import { useQueueStore } from '../queue/queueStore'

interface StoredRecord {
  id: string
  createdAt: number
  updatedAt?: number | null
  syncedAt?: number | null
}

/** Screens may still know a record by the id that the device gave it. */
export function withCurrentIds<T extends StoredRecord>(record: T): T {
  return withServerIds(record, useQueueStore.getState().idConflicts)
}

/** An editor gives a record new content, not a new past. */
export function editRecord<T extends StoredRecord>(edited: T, stored: readonly T[]): T {
  const record = withCurrentIds(edited)
  const { createdAt, syncedAt } = stored.find(({ id }) => id === record.id) ?? record
  return { ...record, createdAt, syncedAt, updatedAt: Date.now() }
}
