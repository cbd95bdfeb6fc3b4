import type { BrowserContext, Page } from '@playwright/test'
import { authReducer, signedOut } from '#/auth/authReducer'
import { isCoachSelector } from '#/auth/roles'
import manifest from '../app.json' with { type: 'json' }
import type { Account } from './accounts'
import { appUrl } from './environment'

/** Leaves in the browser what a sign-in leaves there, without the seconds that the pop-up takes. */
export async function storeSession(context: BrowserContext, account: Account) {
  const login = await account.logIn()
  const auth = authReducer(signedOut, { type: '@auth/USER_AUTHORIZE_SUC', payload: login })
  const states = {
    'auth-storage': auth,
    'user-storage': { user: login.user },
    'coach-nav-storage': { isCoachView: isCoachSelector(auth) },
  }
  await skipWhatsNew(context)
  return context.addInitScript(
    ({ states, origin }) => {
      if (window.origin !== origin) return
      const request = indexedDB.open('trenvo')
      // Only the first page finds no database: a later sign-out stays one.
      request.onupgradeneeded = () => {
        const table = request.result.createObjectStore('snapshots')
        for (const [name, state] of Object.entries(states)) {
          table.put(JSON.stringify({ version: 0, state }), name)
        }
      }
      request.onsuccess = () => request.result.close()
    },
    { states, origin: new URL(appUrl).origin },
  )
}

const [major, minor] = manifest.expo.version.split('.')
export const WHATS_NEW_SHOWN = `whats-new\\whats_new-${major}.${minor}`

/** The release's sheet would cover whatever a test does after its first second. */
export async function skipWhatsNew(context: BrowserContext) {
  await context.addInitScript((key) => {
    // A page without an origin has no storage.
    if (window.origin !== 'null') localStorage[key] ??= 'true'
  }, WHATS_NEW_SHOWN)
}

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
