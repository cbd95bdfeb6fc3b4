import { openDatabase } from './database'

interface Listeners {
  /** The page has its database again after it had lost it. */
  onReturn: () => void
  onFailure: (failure: unknown) => void
}

/**
 * The page's way to its database. Browsers take it away while a page sleeps, and when the user clears the
 * site's data.
 */
export function createConnection(name: string, { onReturn, onFailure }: Listeners) {
  let database: IDBDatabase | undefined
  let isReconnecting = false

  async function open() {
    database = await openDatabase(name)
    database.onclose = () => {
      database = undefined
      void reconnect()
    }
    return database
  }

  async function reconnect() {
    if (isReconnecting) return
    isReconnecting = true
    try {
      await open()
      onReturn()
    } catch (failure) {
      if (isLostForGood(failure) && mayReload()) return location.reload()
      onFailure(failure)
    }
    isReconnecting = false
  }

  return { current: () => database, open, reconnect }
}

/**
 * Safari opens no database anymore for a page that has lost its own, as happens while an iPhone
 * sleeps. The next page gets it, and brings back what this one could not save.
 */
const isLostForGood = (failure: unknown) =>
  failure instanceof DOMException && failure.name === 'UnknownError'

/** Whether a page would come without a network, and no screen would ask before this one is left. */
const mayReload = () =>
  Boolean(navigator.onLine || navigator.serviceWorker?.controller) &&
  dispatchEvent(new Event('beforeunload', { cancelable: true }))
