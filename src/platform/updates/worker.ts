// Runs in the service worker: the build appends it to public/serviceWorker.js.
//
// A new version answers as soon as all its files are on the device. No page is reloaded for it: one
// that is open goes on with the files of its own version, which stay until nobody can need them.
import { PrecacheController, type PrecacheEntry, PrecacheRoute } from 'workbox-precaching'
import { NavigationRoute, registerRoute } from 'workbox-routing'

declare const BUILD: { files: PrecacheEntry[]; backendPages: string; hashedName: string }

// TypeScript's own types for workers can't stand in one program with those for pages.
declare const registration: ServiceWorkerRegistration
declare function skipWaiting(): Promise<void>
declare const clients: {
  claim(): Promise<void>
  get(id: string): Promise<unknown>
  matchAll(options: { includeUncontrolled: true }): Promise<{ id: string }[]>
}

const files = new PrecacheController()
files.addToCacheList(BUILD.files)
const page = files.createHandlerBoundToURL('/index.html')
const hashedName = new RegExp(BUILD.hashedName)

addEventListener('install', (event) => Promise.all([install(event), skipWaiting()]))
// The page of the very first visit works offline too, without a reload.
addEventListener('activate', () => clients.claim())

registerRoute(
  new NavigationRoute(
    (options) => {
      options.event.waitUntil(removeEarlierVersions(options.event))
      return page(options)
    },
    { denylist: [new RegExp(BUILD.backendPages)] },
  ),
)
registerRoute(new PrecacheRoute(files))
registerRoute(
  ({ sameOrigin, url }) => sameOrigin && hashedName.test(url.pathname),
  async ({ request }) => (await caches.match(request, { ignoreVary: true })) ?? fetch(request),
)

/**
 * Safari ends a worker ten seconds after the last page has gone. An installation cut off like that
 * blocks every later one until the browser is closed (WebKitGTK 2.50), so this one gives up first.
 * The next visit goes on from the files that have arrived.
 */
async function install(event: Event) {
  const giveUp = new AbortController()
  const watch = setInterval(async () => {
    const windows = await clients.matchAll({ includeUncontrolled: true })
    if (!windows.length) giveUp.abort()
  }, 1000)
  files.strategy.fetchOptions = { signal: giveUp.signal }
  try {
    await files.install(event)
  } finally {
    clearInterval(watch)
    files.strategy.fetchOptions = {}
  }
}

/** Only when the page that this version is just serving turns out to be the only one. */
async function removeEarlierVersions(navigation: Event & { resultingClientId: string }) {
  await clients.get(navigation.resultingClientId)
  const windows = await clients.matchAll({ includeUncontrolled: true })
  const isAlone = windows.every(({ id }) => id === navigation.resultingClientId)
  // A later version gathers its files in the same cache.
  if (isAlone && !registration.installing && !registration.waiting) await files.activate(navigation)
}
