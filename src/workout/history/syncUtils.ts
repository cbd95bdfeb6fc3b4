import { i18n } from '#/localization/i18n'
import type { Delivery } from '../queue/endpoints'
import { unsentChanges, wasQueueLost } from '../queue/queueStore'
import type { OperationType } from '../queue/types'

interface SyncTimes {
  updatedAt?: number | null
  syncedAt?: number | null
}

interface SyncedRecord extends SyncTimes {
  id: string
  createdAt: number
}

/** How records of the device and the backend's copies of them come together. */
export const SyncUtils = {
  /** Made on this device, and never confirmed by the backend. */
  isLocalNewEntity: ({ syncedAt }: SyncTimes) => syncedAt === null || syncedAt === undefined,

  needSync(record: SyncTimes): boolean {
    const { updatedAt, syncedAt } = record
    return SyncUtils.isLocalNewEntity(record) || (updatedAt ?? 0) > (syncedAt ?? 0)
  },

  /**
   * The backend's list with what is newer on the device, then the records that only exist here.
   * `asked` holds the device's records as they were when it asked for a complete list: what the
   * backend had confirmed by then and no longer lists was deleted on another device.
   */
  mergeEntities<T extends SyncedRecord>(
    local: readonly T[],
    remote: readonly T[],
    asked: readonly T[] = [],
  ): T[] {
    const changes = unsentChanges()
    const unlisted = new Map(local.map((record) => [record.id, record]))
    const listed = remote.flatMap((record) => {
      const own = unlisted.get(record.id)
      unlisted.delete(record.id)
      const change = changes.get(record.id)
      if (!change && own && isEditedSince(own, record)) return own
      return reconcile(own, record, change)
    })
    const confirmed = new Set(asked.filter((record) => !SyncUtils.isLocalNewEntity(record)))
    const isGone = (record: T) => confirmed.has(record) && !changes.has(record.id)
    return [...listed, ...[...unlisted.values()].filter((record) => !isGone(record))]
  },

  createSyncMenuItem(record: SyncTimes) {
    const disabled = SyncUtils.isLocalNewEntity(record)
    return { disabled, subtitle: disabled ? i18n.t('common.not_sync') : undefined }
  },
}

/** The records to send once more, because the queue that held them is gone. */
export function recoverUnsent<T extends SyncTimes>(records: readonly T[]): T[] {
  return wasQueueLost() ? records.filter(SyncUtils.needSync) : []
}

/** Puts the backend's copy of one record into the store that holds it. */
export function receive<T extends { id: string }>(
  records: readonly T[],
  { record, localId }: Pick<Delivery<T>, 'record' | 'localId'>,
  sync: (record: T, localId: string) => void,
) {
  const own = records.find(({ id }) => id === localId)
  const change = unsentChanges().get(record.id)
  for (const kept of reconcile(own, record, change)) sync(kept, localId)
}

/** What waits in the queue is newer than any copy of the backend's. */
function reconcile<T extends { id: string } & SyncTimes>(
  own: T | undefined,
  remote: T,
  change: OperationType | undefined,
): T[] {
  if (change === 'delete') return []
  if (!change || !own) return [remote]
  return [{ ...own, id: remote.id, syncedAt: remote.syncedAt }]
}

function isEditedSince(own: SyncedRecord, remote: SyncedRecord): boolean {
  const changedAt = (record: SyncedRecord) => record.updatedAt ?? record.createdAt
  return !SyncUtils.isLocalNewEntity(own) && changedAt(own) > changedAt(remote)
}

/** In the place of the record with this id, else first. */
export function putRecord<T extends { id: string }>(
  records: readonly T[],
  record: T,
  id: string,
): T[] {
  // The backend's copy may have come with a list before the device learned the new id.
  const others = records.filter((other) => other.id === id || other.id !== record.id)
  const isKnown = others.some((other) => other.id === id)
  return isKnown ? others.map((other) => (other.id === id ? record : other)) : [record, ...others]
}
