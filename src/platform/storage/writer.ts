import { TABLE } from './database'

export interface Write {
  name: string
  /** What the database has afterwards. Nothing: the snapshot is removed. */
  saved?: string
  /** Where another window may have written as well: makes of both what is saved. */
  join?: (stored: string | undefined) => string
}

interface Outcome {
  onSaved: () => void
  onFailure: (failure: unknown) => void
}

/** The transactions by which this page writes. */
export function createWriter() {
  /** Those that the page has to answer before they end. */
  const asking = new Set<IDBTransaction>()

  function start(database: IDBDatabase, writes: Write[], { onSaved, onFailure }: Outcome) {
    const transaction = database.transaction(TABLE, 'readwrite')
    transaction.onabort = () => {
      asking.delete(transaction)
      onFailure(transaction.error)
    }
    const table = transaction.objectStore(TABLE)
    for (const write of writes) {
      const { name, saved, join } = write
      if (saved === undefined) table.delete(name)
      else if (!join) table.put(saved, name)
      else {
        asking.add(transaction)
        const request: IDBRequest<string | undefined> = table.get(name)
        request.onsuccess = () => {
          write.saved = join(request.result)
          table.put(write.saved, name)
        }
      }
    }
    // Only now: a transaction completes even if a write to it has thrown.
    transaction.oncomplete = () => {
      asking.delete(transaction)
      onSaved()
    }
    // Without it the database waits for this page to answer, which a closing page never does.
    if (!asking.has(transaction)) transaction.commit()
  }

  return {
    /** Saves all of them or none. */
    write(database: IDBDatabase, writes: Write[], outcome: Outcome) {
      try {
        start(database, writes, outcome)
      } catch (failure) {
        outcome.onFailure(failure)
      }
    },

    /**
     * In Safari a transaction that waits for a page which has been left never ends, and no window can
     * read the database anymore. Tells whether there was one.
     */
    stopAsking() {
      const waiting = [...asking]
      for (const transaction of waiting) {
        transaction.onabort = null
        try {
          transaction.abort()
        } catch {
          // It has all its answers, and is just ending.
        }
      }
      asking.clear()
      return waiting.length > 0
    },
  }
}
