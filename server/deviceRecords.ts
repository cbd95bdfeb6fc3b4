// Workouts, routines and plan sessions are made on the device, which sends them again when no
// answer came.
import { v5 } from 'uuid'

/**
 * Finds the stored copy of a record that was sent as new, or the id for it. An id that somebody
 * else's record has gives another, and the same one each time.
 */
export function placeFor<Row extends { userId: string }>(
  sentId: string,
  userId: string,
  find: (id: string) => Row | undefined,
): { id: string; stored?: Row } {
  const holder = find(sentId)
  if (!holder || holder.userId === userId) return { id: sentId, stored: holder }
  const id = v5(sentId, userId)
  return { id, stored: find(id) }
}

/** The device takes a record for unsent while its last change is younger than this time. */
export function synced<T extends { updatedAt?: number | null }>(record: T, now: number) {
  return { ...record, syncedAt: Math.max(now, record.updatedAt ?? 0) }
}
