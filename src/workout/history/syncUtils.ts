import { i18n } from '#/localization/i18n'
import { indexById } from '#/services/records'

interface SyncTimes {
  updatedAt?: number | null
  syncedAt?: number | null
}

interface SyncedRecord extends SyncTimes {
  id: string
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
   * The backend's complete list, then the records that only exist here. Those in `overtaken` stay
   * as the device has them, deleted ones too.
   */
  mergeEntities<T extends SyncedRecord>(
    local: readonly T[],
    remote: readonly T[],
    overtaken: ReadonlySet<string> = new Set(),
  ): T[] {
    const unlisted = indexById(local)
    const listed = remote.flatMap((record) => {
      const own = unlisted.get(record.id)
      unlisted.delete(record.id)
      if (!overtaken.has(record.id)) return record
      return own ? knownToBackend(own, record) : []
    })
    return [...listed, ...unlisted.values()]
  },

  createSyncMenuItem(record: SyncTimes) {
    const disabled = SyncUtils.isLocalNewEntity(record)
    return { disabled, subtitle: disabled ? i18n.t('common.not_sync') : undefined }
  },
}

/** The device's copy of a record that the backend has in an older form: not new, but still unsent. */
export function knownToBackend<T extends SyncTimes>(own: T, { syncedAt }: SyncTimes): T {
  if (!SyncUtils.isLocalNewEntity(own) || !syncedAt) return own
  return { ...own, syncedAt: Math.min(syncedAt, (own.updatedAt ?? Infinity) - 1) }
}

/** At least the ids in a long list, handed on from one version of it to the next. */
const idsIn = new WeakMap<object, Set<string>>()

/** Spares `putRecord` the search through this list for a record that is new. */
export function indexed<T extends { id: string }>(records: T[]): T[] {
  idsIn.set(records, new Set(records.map(({ id }) => id)))
  return records
}

/** In the place of the record with this id, else first. */
export function putRecord<T extends { id: string }>(
  records: readonly T[],
  record: T,
  id: string,
): T[] {
  const ids = idsIn.get(records)
  // The backend's copy may have come with a list before the device learned the new id.
  const others = id === record.id ? records : records.filter((other) => other.id !== record.id)
  const place = ids && !ids.has(id) ? -1 : others.findIndex((other) => other.id === id)
  const changed = place < 0 ? [record].concat(others) : others.with(place, record)
  if (ids) idsIn.set(changed, ids.add(record.id))
  return changed
}
