const TABLE = 'snapshots'

/** Without a text: there is none of this name. */
export type Snapshot = readonly [name: string, text: string | undefined]

export function openDatabase(name: string): Promise<IDBDatabase> {
  const request = indexedDB.open(name, 1)
  request.onupgradeneeded = () => request.result.createObjectStore(TABLE)
  return settled(request)
}

/** The names that begin with the prefix, and the others on both sides. */
export const rangesAround = (prefix: string) => ({
  before: IDBKeyRange.upperBound(prefix, true),
  within: IDBKeyRange.bound(prefix, `${prefix}\uffff`),
  after: IDBKeyRange.lowerBound(`${prefix}\uffff`, true),
})

/**
 * For questions that are all asked at once. Without the commit the database waits for another one: in
 * Safari for ever if the page is left before the answers come, and no window can save anything.
 */
function read<Answers>(database: IDBDatabase, ask: (table: IDBObjectStore) => Answers) {
  const transaction = database.transaction(TABLE)
  const answers = ask(transaction.objectStore(TABLE))
  transaction.commit()
  return answers
}

/** All of them or none. */
export function write(database: IDBDatabase, snapshots: Snapshot[]) {
  return new Promise<void>((resolve, reject) => {
    const transaction = database.transaction(TABLE, 'readwrite')
    transaction.onabort = () => reject(transaction.error)
    const table = transaction.objectStore(TABLE)
    for (const [name, text] of snapshots) {
      if (text === undefined) table.delete(name)
      else table.put(text, name)
    }
    // Only now: a transaction completes even if a write to it has thrown.
    transaction.oncomplete = () => resolve()
    // Without it the database waits for this page to go on, which a closing page never does.
    transaction.commit()
  })
}

export function readEach(database: IDBDatabase, names: string[]) {
  const ask = (table: IDBObjectStore) =>
    names.map(async (name): Promise<Snapshot> => [name, await settled(table.get(name))])
  return Promise.all(read(database, ask))
}

export async function readRange(database: IDBDatabase, range: IDBKeyRange) {
  const ask = (table: IDBObjectStore) =>
    [settled(table.getAllKeys(range)), settled<string[]>(table.getAll(range))] as const
  const [names, texts] = await Promise.all(read(database, ask))
  return texts.map((text, index) => [String(names[index]), text] as const)
}

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
