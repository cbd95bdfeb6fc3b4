// @vitest-environment happy-dom
import { IDBFactory, IDBKeyRange, IDBObjectStore } from 'fake-indexeddb'
import { beforeEach, expect, it, vi } from 'vitest'
import { randomId } from '#/utils/ids'
import { openSnapshots } from './webSnapshots'

const reportError = vi.fn()
/** Another each time: the pages of earlier tests still listen. */
let database: string

beforeEach(() => {
  database = randomId()
  // A new one each time: it goes on with the methods that an earlier test has replaced.
  vi.stubGlobal('localStorage', new Storage())
  // Starts without any database, so nothing stored by one test reaches the next.
  vi.stubGlobal('indexedDB', new IDBFactory())
  vi.stubGlobal('IDBKeyRange', IDBKeyRange)
  vi.stubGlobal('reportError', reportError)
  // Vitest runs the returned function after the test. Spies on shared prototypes would otherwise
  // stay in force.
  return () => vi.restoreAllMocks()
})

async function openPage() {
  const snapshots = openSnapshots(database)
  await snapshots.load('late/')
  return snapshots
}

/**
 * Finds the entries under `-unjoined:` too, as their prefix also begins with the database's name.
 */
const rescued = () => Object.keys(localStorage).filter((key) => key.startsWith(database))

/** Before the database can confirm anything. A page that is gone takes nothing back. */
async function closePage() {
  dispatchEvent(new Event('pagehide'))
  // Listeners run within `dispatchEvent`, so the copy already holds what they have kept. The page
  // lives on in the test and clears its entries; putting the copy back leaves them as a page that
  // is gone would.
  const left = { ...localStorage }
  await expect.poll(rescued).toEqual([])
  Object.assign(localStorage, left)
}

it('brings back what a closing page could not finish, the small before the long', async () => {
  const page = await openPage()
  const setItem = vi.spyOn(Storage.prototype, 'setItem')
  page.setItem('history', 'a long history')
  page.setItem('queue', 'changes')
  await closePage()
  // Written in the opposite order, but kept by length: 7 characters before 14.
  expect(setItem.mock.calls.map(([, text]) => text)).toEqual(['changes', 'a long history'])

  // As if nothing had reached the database.
  vi.stubGlobal('indexedDB', new IDBFactory())
  const next = await openPage()
  expect(next.getItem('queue')).toBe('changes')
  expect(next.getItem('history')).toBe('a long history')
})

it('reads the late snapshots when asked, without undoing what was written before', async () => {
  const first = await openPage()
  const names = ['early', 'late', 'late/changed', 'late/kept', 'late/removed', 'queue']
  for (const name of names) first.setItem(name, 'old')
  // Awaited before the second page opens, which has to find all six old texts.
  await first.alone('queue', async () => {})

  const page = await openPage()
  // `early` and `late` sort before the prefix `late/` and `queue` after it; the three names within
  // it are still left out.
  expect(page.names()).toEqual(['early', 'late', 'queue'])
  page.setItem('late/changed', 'new')
  page.removeItem('late/removed')
  await page.loadLate()
  // Indexes 2 to 4 are the late names: changed, kept and removed. The old texts must neither
  // replace `new` nor revive the removed one.
  expect(names.slice(2, 5).map(page.getItem)).toEqual(['new', 'old', null])
})

it('never replaces snapshots that could not be loaded', async () => {
  const page = await openPage()
  page.setItem('queue', 'changes of a year')
  // Opens another page at each try until one finds the text, so the write is known to be stored.
  await expect.poll(async () => (await openPage()).getItem('queue')).not.toBeNull()

  // Fails once only: this page cannot load, while the one opened at the end reads normally.
  vi.spyOn(IDBObjectStore.prototype, 'getAll').mockImplementationOnce(() => {
    throw new Error('broken')
  })
  const empty = await openPage()
  const warn = vi.fn()
  empty.onFailure(warn)
  // The load failed before the listener was added, and it must hear of that all the same.
  expect(warn).toHaveBeenCalled()
  empty.setItem('queue', 'first steps')
  await closePage()
  // `first steps` came from a page that did not know what was stored, so it must not get there by
  // way of localStorage either.
  expect((await openPage()).getItem('queue')).toBe('changes of a year')
})

it('tells of a write that failed, and repeats it after the next one', async () => {
  const page = await openPage()
  const warn = vi.fn()
  page.onFailure(warn)
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(() => {
    throw new Error('full')
  })
  page.setItem('history/1', 'a workout')
  await expect.poll(() => warn).toHaveBeenCalledOnce()
  page.setItem('history/2', 'another')
  // Two names show that the second write has taken the refused `history/1` with it.
  await expect.poll(async () => (await openPage()).names()).toHaveLength(2)
})

it('brings back what found no room before the page ended in the background', async () => {
  const page = await openPage()
  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new Error('full')
  })
  // Writes while the page is leaving, so the text to be rescued is newer than the one just
  // refused.
  page.onLeaving(() => page.setItem('workout', 'two sets'))
  page.setItem('workout', 'one set')
  await expect.poll(() => put).toHaveBeenCalled()
  // No `pagehide` follows: a page in the background may be ended without a further event.
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  document.dispatchEvent(new Event('visibilitychange'))
  put.mockRestore()
  expect((await openPage()).getItem('workout')).toBe('two sets')
})

it('saves again with the first write after the browser has taken the database away', async () => {
  const open = vi.spyOn(indexedDB, 'open')
  const page = await openPage()
  const connection = open.mock.results[0]?.value.result
  // A plain error and no `UnknownError`, so the failed reconnect is reported and does not lead to
  // a reload.
  open.mockImplementationOnce(() => {
    throw new Error('being cleared')
  })
  connection.close()
  // The browser sends no close event when code calls `close()`, so the handler is called by hand.
  connection.onclose()
  await expect.poll(() => reportError).toHaveBeenCalled()
  page.setItem('workout', 'two sets')
  await expect.poll(async () => (await openPage()).getItem('workout')).toBe('two sets')
})

it('prefers what a window that stayed open has saved to what a closed one has left', async () => {
  // Both load before either writes, so neither starts from the other's text.
  const [closing, staying] = [await openPage(), await openPage()]
  closing.setItem('workout', 'two sets')
  await closePage()
  staying.setItem('workout', 'three sets')
  await expect.poll(rescued).toEqual([])
  expect((await openPage()).getItem('workout')).toBe('three sets')
})

it('takes over at once what a closed window could not save, and has the last word on it', async () => {
  const staying = await openPage()
  // Set between the two pages, so it records only the listeners of the second.
  const listen = vi.spyOn(globalThis, 'addEventListener')
  const closing = await openPage()
  // The map keeps the last listener of each type. Calling it directly closes one page; a
  // dispatched event would reach both.
  const leave = new Map(listen.mock.calls as [string, () => void][]).get('pagehide')
  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementationOnce(() => {
    throw new Error('lost')
  })
  closing.setItem('queue/squats', 'new')
  leave?.()
  // Taken right after leaving, because any listener added later would be the last call instead.
  const comeBack = listen.mock.lastCall?.[1] as () => void
  await expect.poll(() => staying.getItem('queue/squats')).toBe('new')
  // One refused and one accepted: the text is stored before it is removed below.
  await expect.poll(() => put).toHaveBeenCalledTimes(2)

  staying.removeItem('queue/squats')
  await expect.poll(async () => (await openPage()).names()).toEqual([])
  comeBack()
  closing.setItem('settings', 'dark')
  await expect.poll(async () => (await openPage()).names()).toEqual(['settings'])
  // The page that comes back must not revive `queue/squats`, which the other window took over and
  // then removed.
  expect(closing.names()).toEqual(['settings'])
})

it('brings back what a page of an earlier version has left of its queue', async () => {
  const left = JSON.stringify({ base: 'rows', own: 'squats' })
  // The form that `openUnfinished` reads: its prefix, a name, a slash and the id of the page that
  // left it.
  localStorage.setItem(`${database}-unjoined:queue/page`, left)
  expect((await openPage()).getItem('queue/page')).toBe('squats')
  await expect.poll(rescued).toEqual([])
  // localStorage is empty by now, so the text can only come from the database.
  expect((await openPage()).getItem('queue/page')).toBe('squats')
})

it('does not undo, when Back brings a page, what another window has saved meanwhile', async () => {
  const [staying, returning] = [await openPage(), await openPage()]
  // Without broadcasts the returning page is not told of the other's write and has to find it in
  // the database.
  vi.spyOn(BroadcastChannel.prototype, 'postMessage').mockImplementation(() => {})
  returning.setItem('settings', 'dark')
  await Promise.resolve()
  // Both pages share one window here, so both hear this event and `pageshow`.
  dispatchEvent(new Event('pagehide'))
  staying.setItem('settings', 'light')
  await Promise.resolve()
  dispatchEvent(new Event('pageshow'))
  await expect.poll(() => returning.getItem('settings')).toBe('light')
  expect((await openPage()).getItem('settings')).toBe('light')
})

// The last one, because its page keeps what it could not save.
it('starts a new page where this one never gets the database back, unless a form is unsaved or no page would come', async () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {})
  const open = vi.spyOn(indexedDB, 'open')
  const page = await openPage()
  const connection = open.mock.results[0]?.value.result
  // Every attempt fails from here on, with the error name that `isLostForGood` looks for.
  open.mockImplementation(() => {
    throw new DOMException('Refresh the page to try again', 'UnknownError')
  })
  // Acts as an unsaved form: the prevented event makes `dispatchEvent` in `mayReload` return
  // false.
  const hold = (event: Event) => event.preventDefault()
  addEventListener('beforeunload', hold)
  connection.close()
  connection.onclose()
  await expect.poll(() => reportError).toHaveBeenCalled()
  expect(reload).not.toHaveBeenCalled()

  removeEventListener('beforeunload', hold)
  // Nothing holds the page anymore, but offline and without a service worker no new one would
  // come.
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  page.setItem('plan', 'a day')
  await expect.poll(() => reportError).toHaveBeenCalledTimes(2)
  expect(reload).not.toHaveBeenCalled()

  online.mockRestore()
  page.setItem('plan', 'a new day')
  await expect.poll(() => reload).toHaveBeenCalledOnce()
  // The mocked reload ends nothing, so the page is told to leave by hand; the next one finds its
  // text in localStorage.
  dispatchEvent(new Event('pagehide'))
  open.mockRestore()
  expect((await openPage()).getItem('plan')).toBe('a new day')
})
