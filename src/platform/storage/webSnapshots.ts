import { createListeners } from '#/utils/listeners'
import { createConnection } from './connection'
import { rangesAround, read, readRange, settled } from './database'
import { openRescue, type Unsaved } from './rescue'
import type { Conflict, SnapshotStorage, Storage } from './types'
import { openUnfinished, type Work } from './unfinished'
import { createWriter } from './writer'

interface Change {
  /** Nothing: the snapshot is removed. */
  text?: string
}

type WebSnapshots = SnapshotStorage &
  Pick<Storage, 'alone' | 'onFailure' | 'onLeaving'> & { load: Storage['ready'] }

/**
 * Snapshots in IndexedDB, which holds the history of years where localStorage ends at a few
 * megabytes. All of them are kept in memory, because stores read them while modules load. What is
 * written in one go is saved in one transaction.
 */
export function openSnapshots(database: string): WebSnapshots {
  const memory = new Map<string, string>()
  /** What this window last had in the database: the common ground when another one has written. */
  const confirmed = new Map<string, string>()
  const unconfirmed = new Map<string, Change>()
  /** Names that wait for their transaction, and names whose transaction has failed. */
  const due = new Set<string>()
  const failed = new Set<string>()
  const foreignChanges = createListeners<string[]>()
  const leaving = createListeners()
  const failureListeners: (() => void)[] = []
  /** Carries the names of what has changed; none is a greeting. */
  const channel = new BroadcastChannel(`${database}-snapshots`)
  const rescue = openRescue(`${database}-unsaved:`)
  const unfinished = openUnfinished(database)
  const writer = createWriter()
  const joins = new Map<string, (conflict: Conflict) => string>()
  const connection = createConnection(database, {
    onReturn: () => save(new Set(unconfirmed.keys())),
    // The next write tries again.
    onFailure: (failure) => (unconfirmed.size > 0 ? fail(failure) : reportError(failure)),
  })
  /** Until then nothing is saved: it would replace what could not be loaded. */
  let isLoaded = false
  /** Whether another window has ever been heard of. */
  let hasCompany = false
  /** The page is closing, or kept for Back. */
  let hasLeft = false
  let hasFailed = false
  let lateRange: IDBKeyRange | undefined

  function fail(failure: unknown) {
    hasFailed = true
    for (const listener of failureListeners.splice(0)) listener()
    reportError(failure)
  }

  async function load(late: string) {
    const { before, within, after } = rangesAround(late)
    lateRange = within
    const opened = await connection.open()
    await Promise.all([loadRange(opened, before), loadRange(opened, after)])
    isLoaded = true
    for (const [name, text] of rescue.read()) write(name, { text })
  }

  async function loadLate() {
    if (isLoaded && lateRange)
      await loadRange(connection.current() ?? (await connection.open()), lateRange)
  }

  /** The database answers after all writes before it, and before all after it. */
  async function loadRange(opened: IDBDatabase, range: IDBKeyRange) {
    for (const [name, text] of await readRange(opened, range)) {
      if (!unconfirmed.has(name)) memory.set(name, text)
      confirmed.set(name, text)
    }
  }

  /** Adds what pages that are gone could not save, and tells whether there was any. */
  function bringBack(name: string) {
    const join = joins.get(name)
    if (!join || !isLoaded) return false
    const before = memory.get(name)
    unfinished.take(name, (work) => {
      const stored = memory.get(name)
      write(name, { text: stored === undefined ? work.own : join({ ...work, stored }) })
    })
    return memory.get(name) !== before
  }

  function write(name: string, change: Change) {
    put(memory, name, change.text)
    unconfirmed.set(name, change)
    if (due.size === 0) queueMicrotask(() => save(due))
    due.add(name)
  }

  /** Empties the set. */
  function save(names: Set<string>) {
    const changes = [...names].flatMap((name) => {
      const change = unconfirmed.get(name)
      if (!change || (hasLeft && hasCompany && joins.has(name))) return []
      return { name, change, saved: change.text, join: joinOf(name, change) }
    })
    names.clear()
    if (!isLoaded || changes.length === 0) return
    const opened = connection.current()
    if (!opened) return void connection.reconnect()
    writer.write(opened, changes, {
      onSaved: () => confirm(changes),
      onFailure(failure) {
        for (const { name } of changes) failed.add(name)
        fail(failure)
      },
    })
  }

  /** A closing page would not live to see what is stored, so it is only asked for when it matters. */
  function joinOf(name: string, { text: own }: Change) {
    const join = joins.get(name)
    if (!join || !hasCompany || own === undefined) return undefined
    return (stored?: string) => {
      const base = confirmed.get(name)
      return stored === undefined || stored === base ? own : join({ base, own, stored })
    }
  }

  function confirm(changes: { name: string; change: Change; saved?: string }[]) {
    const joined = new Map<string, string | undefined>()
    for (const { name, change, saved } of changes) {
      put(confirmed, name, change.text)
      if (unconfirmed.get(name) !== change) continue
      unconfirmed.delete(name)
      rescue.release(name)
      unfinished.release(name)
      if (saved !== change.text) joined.set(name, saved)
    }
    adopt(joined)
    channel.postMessage(changes.map(({ name }) => name))
    // On their own, so that what is too large for the database holds up nothing else.
    save(failed)
  }

  /** Takes over what another window has written, unless this one is just writing it itself. */
  async function catchUp(names: string[]) {
    save(due)
    const opened = connection.current()
    if (!opened) return
    try {
      const ask = (table: IDBObjectStore) =>
        names.map(
          async (name) => [name, await settled<string | undefined>(table.get(name))] as const,
        )
      const texts = await Promise.all(read(opened, ask))
      adopt(
        new Map(
          texts.filter(([name, text]) => !unconfirmed.has(name) && text !== memory.get(name)),
        ),
      )
    } catch (failure) {
      reportError(failure)
    }
  }

  function adopt(texts: Map<string, string | undefined>) {
    if (texts.size === 0) return
    for (const [name, text] of texts) {
      put(memory, name, text)
      put(confirmed, name, text)
    }
    foreignChanges.tell([...texts.keys()])
  }

  function leave() {
    // First, so that the rescue holds what they write.
    leaving.tell()
    if (!isLoaded) return
    const works = new Map<string, Work>()
    const others: Unsaved[] = []
    for (const [name, { text }] of unconfirmed) {
      if (text === undefined || !joins.has(name)) others.push([name, text])
      else works.set(name, { base: confirmed.get(name), own: text })
    }
    // Before the others, because there may not be room for all.
    unfinished.leave(works)
    rescue.keep(others)
  }

  // On phones nothing more is heard of a page that ends in the background.
  document.addEventListener('visibilitychange', () => document.hidden && leave())
  addEventListener('pagehide', () => {
    hasLeft = true
    leave()
    // The rescue holds what it was to save.
    if (writer.stopAsking()) save(new Set(unconfirmed.keys()))
    // The database still finishes most of it, and nobody else would tell the other windows.
    channel.postMessage([...unconfirmed.keys()])
  })

  addEventListener('pageshow', () => {
    if (!hasLeft) return
    hasLeft = false
    for (const name of joins.keys()) if (unfinished.isTaken(name)) unconfirmed.delete(name)
    // Everything else was handed over in time, and another window may have replaced it since.
    if (hasCompany) save(new Set(joins.keys()))
    // Safari tells a page that is kept for Back of no changes.
    void catchUp([...memory.keys()])
  })

  channel.onmessage = ({ data: names }: MessageEvent<string[]>) => {
    if (!hasCompany) channel.postMessage([])
    hasCompany = true
    if (names.length === 0) return
    void catchUp(names).then(() => {
      const joined = names.filter(bringBack)
      if (joined.length > 0) foreignChanges.tell(joined)
    })
  }
  channel.postMessage([])

  return {
    load: (late) => load(late).catch(fail),
    loadLate: () => loadLate().catch(fail),
    names: () => [...memory.keys()],
    getItem: (name) => memory.get(name) ?? null,
    setItem: (name, text) => write(name, { text }),
    removeItem: (name) => write(name, {}),
    onForeignChange: foreignChanges.add,
    joinBy(name, join) {
      joins.set(name, join)
      bringBack(name)
    },
    onLeaving: leaving.add,
    onFailure: (listener) => (hasFailed ? listener() : void failureListeners.push(listener)),
    alone(name, task) {
      // Pages without a secure address have no locks.
      if (!connection.current() || !navigator.locks) return task()
      return navigator.locks.request(`${database}:${name}`, async () => {
        await catchUp([name])
        try {
          return await task()
        } finally {
          // It reads after all writes before it, so the next window finds them.
          await catchUp([name])
        }
      })
    },
  }
}

function put(texts: Map<string, string>, name: string, text: string | undefined) {
  if (text === undefined) texts.delete(name)
  else texts.set(name, text)
}
