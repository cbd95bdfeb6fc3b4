import { createListeners } from '#/utils/listeners'
import { createConnection } from './connection'
import { rangesAround, readEach, readRange, type Snapshot, write } from './database'
import { openRescue } from './rescue'
import type { SnapshotStorage, Storage } from './types'

type WebSnapshots = SnapshotStorage &
  Pick<Storage, 'alone' | 'loadLate' | 'onFailure' | 'onLeaving'> & { load: Storage['ready'] }

/**
 * Snapshots in IndexedDB, which holds the history of years where localStorage ends at a few
 * megabytes. All of them are kept in memory, because stores read them while modules load. What is
 * written in one go is saved in one transaction.
 */
export function openSnapshots(database: string): WebSnapshots {
  const memory = new Map<string, string>()
  const unconfirmed = new Map<string, Snapshot>()
  /** Names that wait for their transaction, and names whose transaction has failed. */
  const due = new Set<string>()
  const failed = new Set<string>()
  const foreignChanges = createListeners<string[]>()
  const leaving = createListeners()
  const failureListeners: (() => void)[] = []
  /** Carries the names of what has changed. */
  const channel = new BroadcastChannel(`${database}-snapshots`)
  const rescue = openRescue(`${database}-unsaved:`)
  const connection = createConnection(database, {
    onReturn: () => save(new Set(unconfirmed.keys())),
    // The next write tries again.
    onFailure: (failure) => (unconfirmed.size > 0 ? fail(failure) : reportError(failure)),
  })
  /** Until then nothing is saved: it would replace what could not be loaded. */
  let isLoaded = false
  let hasFailed = false
  let lateNames = ''

  function fail(failure: unknown) {
    hasFailed = true
    for (const listener of failureListeners.splice(0)) listener()
    reportError(failure)
  }

  async function load(late: string) {
    lateNames = late
    const { before, after } = rangesAround(late)
    const opened = await connection.open()
    await Promise.all([loadRange(opened, before), loadRange(opened, after)])
    isLoaded = true
    for (const [name, text] of rescue.read()) change(name, text)
    // Earlier versions left the whole queue there, and what it was made from.
    const older = openRescue(`${database}-unjoined:`)
    for (const [name, text = '{}'] of older.read()) {
      change(name, JSON.parse(text).own)
      older.release(name)
    }
  }

  async function loadLate() {
    if (!isLoaded) return
    const opened = connection.current() ?? (await connection.open())
    await loadRange(opened, rangesAround(lateNames).within)
  }

  /** The database answers after all writes before it, and before all after it. */
  async function loadRange(opened: IDBDatabase, range: IDBKeyRange) {
    for (const [name, text] of await readRange(opened, range)) {
      if (!unconfirmed.has(name)) memory.set(name, text)
    }
  }

  /** Without a text it is removed. */
  function change(name: string, text?: string) {
    put(memory, name, text)
    unconfirmed.set(name, [name, text])
    if (due.size === 0) queueMicrotask(() => save(due))
    due.add(name)
  }

  /** Empties the set. */
  function save(names: Set<string>) {
    const changes = [...unconfirmed.values()].filter(([name]) => names.has(name))
    names.clear()
    if (!isLoaded || changes.length === 0) return
    const opened = connection.current()
    if (!opened) return void connection.reconnect()
    write(opened, changes).then(
      () => confirm(changes),
      (failure) => {
        for (const [name] of changes) failed.add(name)
        fail(failure)
      },
    )
  }

  function confirm(changes: Snapshot[]) {
    for (const change of changes) {
      const [name] = change
      if (unconfirmed.get(name) !== change) continue
      unconfirmed.delete(name)
      rescue.release(name)
    }
    channel.postMessage(changes.map(([name]) => name))
    // On their own, so that what is too large for the database holds up nothing else.
    save(failed)
  }

  /** Takes over what other windows have written, unless this one is just writing it itself. */
  async function catchUp(ask: (opened: IDBDatabase) => Promise<Snapshot[]>) {
    save(due)
    const opened = connection.current()
    if (!opened) return
    try {
      const texts = new Map(await ask(opened))
      const news = [...texts].filter(
        ([name, text]) => !unconfirmed.has(name) && text !== memory.get(name),
      )
      for (const [name, text] of news) put(memory, name, text)
      if (news.length > 0) foreignChanges.tell(news.map(([name]) => name))
    } catch (failure) {
      reportError(failure)
    }
  }

  /** With all whose names begin like this, also if they are new or gone. */
  const catchUpWith = (prefix: string) =>
    catchUp(async (opened) => {
      const known = [...memory.keys()].filter((name) => name.startsWith(prefix))
      const stored = await readRange(opened, rangesAround(prefix).within)
      return [...known.map((name): Snapshot => [name, undefined]), ...stored]
    })

  /** What a page that is gone could not save. */
  function takeOver(names: string[]) {
    const left = rescue
      .read()
      .filter(([name, text]) => names.includes(name) && text !== memory.get(name))
      .filter(([name]) => !unconfirmed.has(name))
    for (const [name, text] of left) change(name, text)
    if (left.length > 0) foreignChanges.tell(left.map(([name]) => name))
  }

  function leave() {
    // First, so that the rescue holds what they write.
    leaving.tell()
    save(due)
    if (isLoaded) rescue.keep([...unconfirmed.values()], lateNames)
  }

  // On phones nothing more is heard of a page that ends in the background.
  document.addEventListener('visibilitychange', () => document.hidden && leave())
  addEventListener('pagehide', () => {
    leave()
    // The database still finishes most of it, and nobody else would tell the other windows.
    channel.postMessage([...unconfirmed.keys()])
    const left = rescue.names()
    addEventListener('pageshow', () => returnFrom(left), { once: true })
  })

  /** Back has brought the page again, which had `left` this in the rescue. */
  function returnFrom(left: string[]) {
    // Another page has saved it, and maybe replaced it since.
    const waiting = rescue.names()
    for (const name of left) if (!waiting.includes(name)) unconfirmed.delete(name)
    // Safari tells a page that is kept for Back of no changes.
    void catchUpWith('')
  }

  channel.onmessage = async ({ data: names }: MessageEvent<string[]>) => {
    await catchUp((opened) => readEach(opened, names))
    if (isLoaded) takeOver(names)
  }

  return {
    load: (late) => load(late).catch(fail),
    loadLate: () => loadLate().catch(fail),
    names: () => [...memory.keys()],
    getItem: (name) => memory.get(name) ?? null,
    setItem: change,
    removeItem: (name) => change(name),
    onForeignChange: foreignChanges.add,
    onLeaving: leaving.add,
    onFailure: (listener) => (hasFailed ? listener() : void failureListeners.push(listener)),
    alone(name, task) {
      // Pages without a secure address have no locks.
      if (!connection.current() || !navigator.locks) return task()
      return navigator.locks.request(`${database}:${name}`, async () => {
        await catchUpWith(name)
        try {
          return await task()
        } finally {
          // It reads after all writes before it, so the next window finds them.
          await catchUpWith(name)
        }
      })
    },
  }
}

function put(texts: Map<string, string>, name: string, text: string | undefined) {
  if (text === undefined) texts.delete(name)
  else texts.set(name, text)
}
