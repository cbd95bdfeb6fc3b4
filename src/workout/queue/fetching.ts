import { sessionSignal } from '#/auth/session'
import { attempt } from '#/services/logging/attempt'
import { SyncUtils } from '../history/syncUtils'
import { queueAll, unsentItems, useQueueStore } from './queueStore'
import { entities } from './recordShapes'
import { type Shelf, shelves } from './shelves'
import type { Entity, QueuedRecords, QueueOperation } from './types'

const LONGEST_PART = 100

/** Whether the newest list of a kind had all that was here. */
const isWhole = new Map<Entity, boolean>()

/** Whether the backend has all that the user has made, by the lists that it gives now. */
export async function isConfirmed(fetchLists: () => Promise<unknown>) {
  isWhole.clear()
  const failure = await attempt(fetchLists)
  return !failure && entities.every((each) => isWhole.get(each)) && unsentItems().length === 0
}

/** A request for records that is under way. */
interface Question {
  /** The records of which the device has newer word than the answer can have. */
  overtaken: Set<string>
  /** A list that was asked for later has arrived. */
  isOutdated: boolean
}

/**
 * Connects a store with the queue, and gives it the two ways in which the backend's copies may
 * enter it. No clock has a say: an answer counts for every record that nothing has happened to
 * on this device since the question.
 */
export function synced<Each extends Entity>(entity: Each, shelf: Shelf<QueuedRecords[Each]>) {
  type Entry = QueuedRecords[Each]
  Object.assign(shelves, { [entity]: shelf })
  /** Oldest first. */
  const open: Question[] = []

  async function ask<Answer>(
    request: () => Promise<Answer>,
    take: (answer: Answer, overtaken: Set<string>, earlier: Question[]) => void,
  ) {
    const session = sessionSignal()
    const question: Question = { overtaken: new Set(), isOutdated: false }
    const watchQueue = () => {
      for (const { operation } of unsentItems()) {
        if (operation.entity === entity) question.overtaken.add(operation.payload.id)
      }
    }
    watchQueue()
    const stopWatching = useQueueStore.subscribe(watchQueue)
    open.push(question)
    try {
      const answer = await request()
      session.throwIfAborted()
      const earlier = open.slice(0, open.indexOf(question))
      if (!question.isOutdated) take(answer, question.overtaken, earlier)
      return answer
    } finally {
      stopWatching()
      open.splice(open.indexOf(question), 1)
    }
  }

  /**
   * What the backend has confirmed and no longer lists, or only in an older form. Either another
   * device has deleted it, and the backend will say so, or a backup was restored that lacks it. The
   * oldest goes first, as when they were made. A whole history goes in parts: the queue, which is
   * written at each change of it, stays short, and when it is empty the list is fetched again.
   * Tells whether there was nothing to send.
   */
  function sendAgain(listed: Entry[], overtaken: Set<string>) {
    const known = new Map(listed.map(({ id, syncedAt }) => [id, syncedAt ?? 0]))
    const ahead = shelf
      .records()
      .filter(({ id, syncedAt }) => !overtaken.has(id) && (syncedAt ?? 0) > (known.get(id) ?? 0))
    const part = ahead.toReversed().slice(0, Math.max(0, LONGEST_PART - overtaken.size))
    queueAll(
      part.map((payload) => {
        const type = known.has(payload.id) ? 'update' : 'create'
        return { type, entity, payload } as QueueOperation
      }),
    )
    return ahead.length === 0
  }

  return {
    /** For a request that answers all of the user's records. It gets those that are here. */
    fetchAll: (request: (held: readonly Entry[]) => Promise<Entry[]>) =>
      ask(
        () => request(shelf.records()),
        (records, overtaken, earlier) => {
          isWhole.set(entity, sendAgain(records, overtaken))
          shelf.replace(SyncUtils.mergeEntities(shelf.records(), records, overtaken))
          for (const question of earlier) question.isOutdated = true
        },
      ),

    fetchOne: (request: () => Promise<Entry>) =>
      ask(request, (record, overtaken, earlier) => {
        if (overtaken.has(record.id)) return
        shelf.put(record, record.id)
        for (const question of earlier) question.overtaken.add(record.id)
      }),
  }
}
