import assert from 'node:assert/strict'
import type { OperationType, QueuedRecord } from '#/workout/queue/types'
import { isSession, labelsOf, type Part, parts } from './records'

export interface Change {
  label: string
  type: OperationType
  device: string
  part: Part
  /** False when the app was killed in the middle of it: then it may or may not count. */
  isCertain: boolean
  /** The labels of the changes that it was made on top of. */
  replaces: Set<string>
}

interface Entry {
  owner: string
  /** Its id is somebody else's. Until the backend gives it another, a device may show it under both. */
  isRenamed: boolean
  /** The backend has lost it, and with it which edits it had seen: either device's copy may win. */
  wasLost?: boolean
  changes: Change[]
}

/**
 * What the users have done, and what they may therefore expect. It knows nothing of how syncing
 * works: of two changes made without knowing of each other, either may win.
 */
export class Ledger {
  private readonly entries = new Map<number, Entry>()
  /** From a lost account to the one that the same person has now. */
  private readonly successors = new Map<string, string>()

  open({ createdAt }: QueuedRecord, { owner, isRenamed }: Omit<Entry, 'changes'>) {
    this.entries.set(createdAt, { owner: this.personOf(owner), isRenamed, changes: [] })
  }

  note(shown: QueuedRecord, made: Omit<Change, 'replaces'>) {
    const { changes } = this.entryOf(shown)
    const seen = changes.filter(
      ({ label, device }) => device === made.device || labelsOf(shown).includes(label),
    )
    const replaces = seen.flatMap(({ label, replaces, isCertain }) =>
      isCertain || labelsOf(shown).includes(label) ? [label, ...replaces] : label,
    )
    changes.push({ ...made, replaces: new Set(replaces) })
  }

  /** Changes that no device of the owner still `held` may be gone. */
  loseAccount(from: string, to: string, held: QueuedRecord[]) {
    this.successors.set(from, to)
    for (const [createdAt, entry] of this.entries) {
      if (entry.owner !== from) continue
      entry.owner = to
      entry.wasLost = true
      const labels = copiesOf(createdAt, held).flatMap(labelsOf)
      for (const change of entry.changes) change.isCertain &&= labels.includes(change.label)
    }
  }

  /** For any moment. `written` are the records that the device has saved since its user signed in. */
  checkDevice(device: string, user: string, shown: QueuedRecord[], written: Set<number>) {
    checkOneActive(shown)
    for (const record of shown) {
      const { owner, isRenamed, wasLost, changes } = this.entryOf(record)
      assert.equal(owner, this.personOf(user), `${device} shows another user's ${labelsOf(record)}`)
      if (isRenamed) continue
      const own = changes.filter((change) => change.device === device)
      const isCurrent = wasLost || labelsOf(record).some((label) => !isReplaced(label, own))
      assert(isCurrent, `${device} has gone back to ${labelsOf(record)}`)
      assert.equal(copiesOf(record.createdAt, shown).length, 1, `${device} shows a record twice`)
    }
    for (const createdAt of written) {
      const isKept = copiesOf(createdAt, shown).length > 0
      assert(isKept || wasDeleted(this.entries.get(createdAt)!), `${device} has lost ${createdAt}`)
    }
  }

  /** For the time when everything has been sent. */
  checkBackend(user: string, stored: QueuedRecord[]) {
    checkOneActive(stored)
    for (const record of stored) {
      assert.equal(this.entryOf(record).owner, user, `${labelsOf(record)} has changed its owner`)
    }
    for (const [createdAt, entry] of this.entries) {
      const { owner, changes } = entry
      if (owner !== user) continue
      const last = changes.filter(({ label }) => !isReplaced(label, changes))
      const [record, double] = copiesOf(createdAt, stored)
      assert(!double, `${createdAt} is stored twice`)
      if (!record) {
        const mayBeGone =
          last.some(({ type }) => type === 'delete') || !changes.some(({ isCertain }) => isCertain)
        assert(mayBeGone, `${createdAt} is lost`)
        continue
      }
      if (entry.wasLost) continue
      const labels = labelsOf(record)
      assert(
        last.some(({ label }) => labels.includes(label)),
        `${labels} has undone a later change`,
      )
      if (wasDeleted(entry)) continue
      if (!isSession(record)) {
        for (const part of parts)
          checkPart(
            record[part],
            changes.filter((made) => made.part === part),
          )
        continue
      }
      for (const { label, isCertain } of changes) {
        assert(!isCertain || labels.includes(label), `The day ${label} is lost`)
      }
    }
  }

  private personOf(id: string) {
    return this.successors.get(id) ?? id
  }

  private entryOf({ createdAt }: QueuedRecord) {
    return this.entries.get(createdAt) ?? assert.fail(`Nobody has made ${createdAt}`)
  }
}

const isReplaced = (label: string, changes: Change[]) =>
  changes.some(({ isCertain, replaces }) => isCertain && replaces.has(label))

const wasDeleted = ({ changes }: Entry) => changes.some(({ type }) => type === 'delete')

function checkPart(label: string | null | undefined, changes: Change[]) {
  const last = changes.filter((change) => !isReplaced(change.label, changes))
  const isLast = last.some((change) => change.label === label)
  assert(
    isLast || !last.some(({ isCertain }) => isCertain),
    `A change of another part has undone ${last.map(({ label }) => label)}`,
  )
}

const copiesOf = (createdAt: number, records: QueuedRecord[]) =>
  records.filter((record) => record.createdAt === createdAt)

function checkOneActive(records: QueuedRecord[]) {
  const active = records.filter(isSession).filter(({ planStatus }) => planStatus === 'Active')
  const plans = new Set(active.map(({ workoutPlanId }) => workoutPlanId))
  assert.equal(plans.size, active.length, 'A plan has two active sessions')
}
