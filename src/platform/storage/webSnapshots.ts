import type { SnapshotStorage } from './types'

const TABLE = 'snapshots'

/**
 * Snapshots in IndexedDB, which holds the history of years where localStorage ends at a few
 * megabytes. All of them are kept in memory, because stores read them while modules load.
 *
 * A page that closes takes unfinished writes with it. What the database has not confirmed by then
 * goes to localStorage and is picked up at the next start.
 */
export function openSnapshots(database: string): SnapshotStorage & { load(): Promise<void> } {
  const memory = new Map<string, string>()
  const unconfirmed = new Map<string, string | null>()
  const listeners = new Set<(name: string) => void>()
  const channel = new BroadcastChannel(`${database}-snapshots`)
  const rescuePrefix = `${database}-unsaved:`
  let opened: IDBDatabase | undefined

  async function load() {
    try {
      opened = await openDatabase(database)
      const table = opened.transaction(TABLE).objectStore(TABLE)
      const [names, texts] = await Promise.all([
        settled(table.getAllKeys()),
        settled(table.getAll() as IDBRequest<string[]>),
      ])
      names.forEach((name, index) => {
        memory.set(String(name), texts[index] ?? '')
      })
    } catch (failure) {
      reportError(failure)
    }
    adoptRescued()
  }

  function adoptRescued() {
    for (const key of Object.keys(localStorage)) {
      if (!key.startsWith(rescuePrefix)) continue
      write(key.slice(rescuePrefix.length), localStorage.getItem(key))
    }
  }

  function write(name: string, text: string | null) {
    if (text === null) memory.delete(name)
    else memory.set(name, text)
    unconfirmed.set(name, text)
    if (!opened) return
    const transaction = opened.transaction(TABLE, 'readwrite')
    const table = transaction.objectStore(TABLE)
    if (text === null) table.delete(name)
    else table.put(text, name)
    transaction.oncomplete = () => {
      if (unconfirmed.get(name) === text) {
        unconfirmed.delete(name)
        localStorage.removeItem(rescuePrefix + name)
      }
      channel.postMessage(name)
    }
    transaction.onabort = () => reportError(transaction.error)
    // Without it the database waits for this page to answer, which a closing page never does.
    transaction.commit()
  }

  addEventListener('pagehide', () => {
    for (const [name, text] of unconfirmed) {
      if (text === null) continue
      try {
        localStorage.setItem(rescuePrefix + name, text)
      } catch (failure) {
        reportError(failure)
      }
    }
  })

  channel.onmessage = async ({ data: name }: MessageEvent<string>) => {
    if (!opened) return
    const table = opened.transaction(TABLE).objectStore(TABLE)
    const text = await settled(table.get(name) as IDBRequest<string | undefined>)
    if (unconfirmed.has(name)) return
    if (text === undefined) memory.delete(name)
    else memory.set(name, text)
    for (const listener of listeners) listener(name)
  }

  return {
    load,
    getItem: (name) => memory.get(name) ?? null,
    setItem: write,
    removeItem: (name) => write(name, null),
    onForeignChange(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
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
