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

export async function readRange(database: IDBDatabase, range: IDBKeyRange) {
  const table = database.transaction(TABLE).objectStore(TABLE)
  const [names, texts] = await Promise.all([
    settled(table.getAllKeys(range)),
    settled<string[]>(table.getAll(range)),
  ])
  return texts.map((text, index) => [String(names[index]), text] as const)
}

export function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
