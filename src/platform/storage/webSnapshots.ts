import type { Conflict, SnapshotStorage, Storage } from './types'

const TABLE = 'snapshots'
/** From window to window; all other messages are names of snapshots that have changed. */
const GREETING = ''

interface Change {
  /** Nothing: the snapshot is removed. */
  text?: string
  join?: (conflict: Conflict) => string
}

/**
 * Snapshots in IndexedDB, which holds the history of years where localStorage ends at a few
 * megabytes. All of them are kept in memory, because stores read them while modules load.
 *
 * A page that closes takes unfinished writes with it. What the database has not confirmed by then
 * goes to localStorage and is picked up at the next start.
 */
export function openSnapshots(
  database: string,
): SnapshotStorage & Pick<Storage, 'alone'> & { load(): Promise<void> } {
  const memory = new Map<string, string>()
  /** What this window last had in the database: the common ground when another one has written. */
  const confirmed = new Map<string, string>()
  const unconfirmed = new Map<string, Change>()
  const listeners = new Set<(name: string) => void>()
  const channel = new BroadcastChannel(`${database}-snapshots`)
  const rescuePrefix = `${database}-unsaved:`
  let connection: IDBDatabase | undefined
  /** Until then nothing is saved: it would replace what could not be loaded. */
  let isLoaded = false
  /** Whether another window has ever been heard of. */
  let hasCompany = false

  async function load() {
    try {
      const table = (await connect()).transaction(TABLE).objectStore(TABLE)
      const [names, texts] = await Promise.all([
        settled(table.getAllKeys()),
        settled<string[]>(table.getAll()),
      ])
      names.forEach((name, index) => {
        put(memory, String(name), texts[index])
        put(confirmed, String(name), texts[index])
      })
      isLoaded = true
      adoptRescued()
    } catch (failure) {
      reportError(failure)
    }
  }

  async function connect() {
    connection = await openDatabase(database)
    // Browsers may take the database away from a page that sleeps.
    connection.onclose = reconnect
    return connection
  }

  async function reconnect() {
    connection = undefined
    try {
      await connect()
      for (const [name, change] of unconfirmed) save(name, change)
    } catch (failure) {
      reportError(failure)
    }
  }

  function adoptRescued() {
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith(rescuePrefix)) continue
      write(key.slice(rescuePrefix.length), { text: localStorage.getItem(key) ?? undefined })
    }
  }

  function write(name: string, change: Change) {
    put(memory, name, change.text)
    unconfirmed.set(name, change)
    save(name, change)
  }

  function save(name: string, change: Change) {
    if (!connection || !isLoaded) return
    const transaction = connection.transaction(TABLE, 'readwrite')
    const table = transaction.objectStore(TABLE)
    const { text: own, join } = change
    let saved = own

    function store() {
      if (saved === undefined) table.delete(name)
      else table.put(saved, name)
      // Without it the database waits for this page to answer, which a closing page never does.
      transaction.commit()
    }

    // A closing page would not live to see what is stored, so it is only asked for when it matters.
    if (own === undefined || !join || !hasCompany) store()
    else {
      const request: IDBRequest<string | undefined> = table.get(name)
      request.onsuccess = () => {
        const { result: stored } = request
        const base = confirmed.get(name)
        if (stored !== undefined && stored !== base) saved = join({ base, own, stored })
        store()
      }
    }

    transaction.oncomplete = () => {
      put(confirmed, name, own)
      if (unconfirmed.get(name) === change) {
        unconfirmed.delete(name)
        localStorage.removeItem(rescuePrefix + name)
        if (saved !== own) adopt(name, saved)
      }
      channel.postMessage(name)
    }
    transaction.onabort = () => reportError(transaction.error)
  }

  /** Takes over what another window has written, unless this one is just writing itself. */
  async function catchUp(name: string) {
    if (!connection) return
    try {
      const table = connection.transaction(TABLE).objectStore(TABLE)
      const text = await settled<string | undefined>(table.get(name))
      if (!unconfirmed.has(name) && text !== memory.get(name)) adopt(name, text)
    } catch (failure) {
      reportError(failure)
    }
  }

  function adopt(name: string, text: string | undefined) {
    put(memory, name, text)
    put(confirmed, name, text)
    for (const listener of listeners) listener(name)
  }

  addEventListener('pagehide', () => {
    if (!isLoaded) return
    const texts = [...unconfirmed].map(([name, { text = '' }]) => [name, text] as const)
    // The room is small: a long history must not take it from the changes that wait to be sent.
    for (const [name, text] of texts.sort(([, a], [, b]) => a.length - b.length)) {
      if (!text) continue
      try {
        localStorage.setItem(rescuePrefix + name, text)
      } catch (failure) {
        reportError(failure)
      }
    }
  })

  channel.onmessage = ({ data: name }: MessageEvent<string>) => {
    if (!hasCompany) channel.postMessage(GREETING)
    hasCompany = true
    if (name !== GREETING) catchUp(name)
  }
  channel.postMessage(GREETING)

  return {
    load,
    getItem: (name) => memory.get(name) ?? null,
    setItem: (name, text, join) => write(name, { text, join }),
    removeItem: (name) => write(name, {}),
    onForeignChange(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    alone(name, task) {
      // Pages without a secure address have no locks.
      if (!connection || !navigator.locks) return task()
      return navigator.locks.request(`${database}:${name}`, async () => {
        await catchUp(name)
        try {
          return await task()
        } finally {
          // It reads after all writes before it, so the next window finds them.
          await catchUp(name)
        }
      })
    },
  }
}

function put(texts: Map<string, string>, name: string, text: string | undefined) {
  if (text === undefined) texts.delete(name)
  else texts.set(name, text)
}

function openDatabase(name: string): Promise<IDBDatabase> {
  const request = indexedDB.open(name, 1)
  request.onupgradeneeded = () => request.result.createObjectStore(TABLE)
  return settled(request)
}

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
