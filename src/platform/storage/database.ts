export const TABLE = 'snapshots'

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
export function read<Answers>(database: IDBDatabase, ask: (table: IDBObjectStore) => Answers) {
  const transaction = database.transaction(TABLE)
  const answers = ask(transaction.objectStore(TABLE))
  transaction.commit()
  return answers
}

export async function readRange(database: IDBDatabase, range: IDBKeyRange) {
  const ask = (table: IDBObjectStore) =>
    [settled(table.getAllKeys(range)), settled<string[]>(table.getAll(range))] as const
  const [names, texts] = await Promise.all(read(database, ask))
  return texts.map((text, index) => [String(names[index]), text] as const)
}

export function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
