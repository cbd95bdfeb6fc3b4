// Workouts, routines and plan sessions are made on the device, which sends a write again when no
// answer came. Writes count in the order of their first arrival, whatever the devices' clocks say:
// each leaves a mark, and one whose mark is there already changes nothing.
import { hash } from 'node:crypto'
import { v5 } from 'uuid'
import type { Versions } from '#/workout/arithmetic/joinEdits'
import type { Context } from '../context/context'
import { Refusal } from '../utils/refusal'
import { sign } from '../utils/signatures'

interface DeviceRecord {
  id: string
  createdAt: number
  updatedAt?: number | null
  syncedAt?: number | null
}

export interface RecordKind<T extends DeviceRecord> {
  name: 'workout' | 'routine' | 'planSession'
  find(context: Context, id: string): { userId: string; record: T } | undefined
  mayChange(context: Context, ownerId: string): boolean
  save(context: Context, ownerId: string, record: T): T
  remove(context: Context, ownerId: string, record: T): void
  /** Without it an edit replaces what is stored. */
  join?(versions: Versions<T>): T
}

interface Edit<T> {
  sent: T
  /** The copy that it was made from. Apps of earlier versions don't send it. */
  base?: T | null
  /** It does not bring back a deleted record. */
  isResult?: boolean
  onStored?: (record: T, ownerId: string) => void
}

/** `onStored` hears only of the first arrival. */
export function createRecord<T extends DeviceRecord>(
  context: Context,
  kind: RecordKind<T>,
  { ownerId, sent, onStored }: { ownerId: string; sent: T; onStored?: (record: T) => void },
): T {
  const { id, holder } = placeFor(context, kind, { id: sent.id, ownerId })
  const created = { ...sent, id }
  const syncedAt = sent.syncedAt ?? 0
  if (holder) {
    const stored = stillThere(holder.record)
    const isOlder = (stored.syncedAt ?? 0) < syncedAt
    return isOlder ? updateRecord(context, kind, { sent: created }) : stored
  }
  leaveMark(context, kind, { id, ownerId, mark: markOf(sent) })
  // A restored backup had lost this record. It is no news, and stays as old as this copy: another
  // device may have a later one.
  const isBack = syncedAt > 0 && syncedAt >= (sent.updatedAt ?? 0)
  if (isBack) return kind.save(context, ownerId, created)
  const record = kind.save(context, ownerId, synced(created, context.now))
  onStored?.(record)
  return record
}

/** An edit by hand that has not been seen before is stored, even if its record was deleted meanwhile. */
export function updateRecord<T extends DeviceRecord>(
  context: Context,
  kind: RecordKind<T>,
  { sent, base, isResult, onStored }: Edit<T>,
): T {
  const { id, holder } = placeToChange(context, kind, sent.id)
  if (!holder) throw new Refusal('not_found')
  const { userId: ownerId, record: stored } = holder
  if (isResult) stillThere(stored)
  const copiedAt = sent.syncedAt ?? 0
  const isOldCopy =
    ownerId === context.user.id &&
    copiedAt !== stored?.syncedAt &&
    sent.updatedAt &&
    sent.updatedAt <= copiedAt
  // Its owner's device has sent it again, and that counts only where a restored backup has an older one.
  if (isOldCopy) {
    const present = stillThere(stored)
    return (present.syncedAt ?? 0) < copiedAt
      ? kind.save(context, ownerId, { ...sent, id })
      : present
  }
  if (!leaveMark(context, kind, { id, ownerId, mark: markOf(sent) })) return stillThere(stored)
  // What a restored backup has is older than the base, and has nothing to add to the edit. The base
  // itself has: an app of an earlier version knows only a part of it.
  const hasMore = stored && base && (stored.syncedAt ?? 0) >= (base.syncedAt ?? 0)
  const edited = hasMore && kind.join ? kind.join({ base, edit: sent, stored }) : sent
  const { createdAt, syncedAt } = stored ?? sent
  const next = synced({ ...edited, id, createdAt, syncedAt }, context.now)
  const record = kind.save(context, ownerId, next)
  onStored?.(record, ownerId)
  return record
}

/** Deletions all look alike, so only its `key` tells a repeated one from a new one. */
export function deleteRecord<T extends DeviceRecord>(
  context: Context,
  kind: RecordKind<T>,
  { id: sentId, key }: { id: string; key: string | undefined },
) {
  const { id, holder } = placeToChange(context, kind, sentId)
  // Of an unknown record too: its creation may still be on its way.
  const { userId: ownerId, record } = holder ?? { userId: context.user.id }
  const isNew = leaveMark(context, kind, { id, ownerId, mark: digest(['delete', key]) })
  if (record && (isNew || !key)) kind.remove(context, ownerId, record)
}

/**
 * Devices compare by `syncedAt`. A record with a later `updatedAt` counts as unsent. If their copy
 * has the later `syncedAt`, a backup was restored here, and they send it again.
 */
export function synced<T extends Pick<DeviceRecord, 'updatedAt' | 'syncedAt'>>(
  record: T,
  now: number,
) {
  return { ...record, syncedAt: Math.max(now, record.updatedAt ?? 0, (record.syncedAt ?? 0) + 1) }
}

/** An id that is somebody else's gives another, and the same one each time. */
function placeFor<T extends DeviceRecord>(
  context: Context,
  kind: RecordKind<T>,
  { id, ownerId }: { id: string; ownerId: string },
) {
  let place = id
  for (let taken = 1; ; taken += 1) {
    const holder = holderOf(context, kind, place)
    if (!holder || holder.userId === ownerId) return { id: place, holder }
    // So many are taken only on purpose. Where it goes on from there, nobody can foresee.
    const name = taken < 5 ? place : sign(context.secrets.tokenKey, place)
    place = v5(name, ownerId)
  }
}

/** The caller's device may never have heard that its record was given another id. */
function placeToChange<T extends DeviceRecord>(context: Context, kind: RecordKind<T>, id: string) {
  const holder = holderOf(context, kind, id)
  if (!holder || kind.mayChange(context, holder.userId)) return { id, holder }
  const own = placeFor(context, kind, { id, ownerId: context.user.id })
  if (holder.record && !own.holder) throw new Refusal('forbidden')
  return own
}

/** The id of a deleted record stays its owner's. */
function holderOf<T extends DeviceRecord>(
  context: Context,
  kind: RecordKind<T>,
  id: string,
): { userId: string; record?: T } | undefined {
  return (
    kind.find(context, id) ??
    context.database.get<{ userId: string }>`
      SELECT userId FROM deviceWrites WHERE kind = ${kind.name} AND recordId = ${id} LIMIT 1`
  )
}

function stillThere<T>(record: T | undefined): T {
  if (!record) throw new Refusal('gone')
  return record
}

/** False when it was there already. */
function leaveMark(
  { database }: Context,
  { name }: { name: string },
  { id, ownerId, mark }: { id: string; ownerId: string; mark: string },
) {
  return Boolean(
    database.run`INSERT OR IGNORE INTO deviceWrites (kind, recordId, mark, userId)
      VALUES (${name}, ${id}, ${mark}, ${ownerId})`,
  )
}

/** Two edits differ at least in `updatedAt`. One edit may come under two ids: the device's and ours. */
const markOf = (record: DeviceRecord) =>
  digest(JSON.stringify(record).replaceAll(JSON.stringify(record.id), '""'))

const digest = (content: unknown) => hash('sha256', JSON.stringify(content), 'base64url')
