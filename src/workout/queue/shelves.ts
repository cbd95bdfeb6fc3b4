import type { Entity, OperationType, QueuedRecord, QueuedRecords, QueueOperation } from './types'

/** What syncing needs of the store that holds one kind of record. */
export interface Shelf<Entry> {
  records(): readonly Entry[]
  replace(records: Entry[]): void
  /** In the place of the record with this id, which need not be its own. */
  put(record: Entry, id: string): void
  remove(record: Entry): void
  /** There is no record after a deletion. */
  onAccepted?(type: OperationType, record?: Entry): void
}

/** Each store enters itself as it loads. In tests of the queue alone there are none. */
export const shelves: { [Each in Entity]?: Shelf<QueuedRecords[Each]> } = {}

export const shelfOf = (entity: Entity) => shelves[entity] as Shelf<QueuedRecord> | undefined

/** Brings the device to where the operation leads. Doing that twice changes nothing. */
export function show({ entity, type, payload }: QueueOperation, localId = payload.id) {
  const shelf = shelfOf(entity)
  if (type !== 'delete') return shelf?.put(payload, localId)
  shelf?.remove(payload)
  if (localId !== payload.id) shelf?.remove({ ...payload, id: localId })
}
