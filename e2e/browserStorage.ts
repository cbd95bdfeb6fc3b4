import type { Page } from '@playwright/test'

/** Everything that the app has stored in this browser, by name. */
export function readStorage(page: Page): Promise<Record<string, string>> {
  return page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open('trenvo')
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => reject(request.error)
    })
    const snapshots = await new Promise<Record<string, string>>((resolve) => {
      const found: Record<string, string> = {}
      const request = database.transaction('snapshots').objectStore('snapshots').openCursor()
      request.onsuccess = () => {
        const cursor = request.result
        if (!cursor) return resolve(found)
        found[String(cursor.key)] = cursor.value
        cursor.continue()
      }
    })
    database.close()
    return { ...localStorage, ...snapshots }
  })
}

export function writeSnapshot(page: Page, name: string, text: string) {
  return page.evaluate(
    ([name, text]) =>
      new Promise<void>((resolve) => {
        const request = indexedDB.open('trenvo')
        request.onsuccess = () => {
          const transaction = request.result.transaction('snapshots', 'readwrite')
          transaction.objectStore('snapshots').put(text, name)
          transaction.oncomplete = () => {
            request.result.close()
            resolve()
          }
        }
      }),
    [name, text] as const,
  )
}
