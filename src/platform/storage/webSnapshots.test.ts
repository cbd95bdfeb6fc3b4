// @vitest-environment happy-dom
import { IDBFactory, IDBKeyRange, IDBObjectStore } from 'fake-indexeddb'
import { beforeEach, expect, it, vi } from 'vitest'
import { distinct } from '#/utils/lists'
import { openDatabase, readRange } from './database'
import type { Conflict } from './types'
import { openSnapshots } from './webSnapshots'

const reportError = vi.fn()

beforeEach(() => {
  // A new one each time: it goes on with the methods that an earlier test has replaced.
  vi.stubGlobal('localStorage', new Storage())
  vi.stubGlobal('indexedDB', new IDBFactory())
  vi.stubGlobal('IDBKeyRange', IDBKeyRange)
  vi.stubGlobal('reportError', reportError)
  return () => vi.restoreAllMocks()
})

const join = ({ own, stored }: Conflict) => distinct(`${stored} ${own}`.split(' ')).join(' ')

async function openPage() {
  const snapshots = openSnapshots('test')
  await snapshots.load('late/')
  return snapshots
}

/** Before the database can confirm anything. A page that is gone takes nothing back. */
async function closePage() {
  dispatchEvent(new Event('pagehide'))
  const left = { ...localStorage }
  await expect.poll(() => localStorage).toHaveLength(0)
  Object.assign(localStorage, left)
}

it('brings back what a closing page could not finish, the small before the long', async () => {
  const page = await openPage()
  const setItem = vi.spyOn(Storage.prototype, 'setItem')
  page.setItem('history', 'a long history')
  page.setItem('queue', 'changes')
  await closePage()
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
  await first.alone('queue', async () => {})

  const page = await openPage()
  expect(page.names()).toEqual(['early', 'late', 'queue'])
  page.setItem('late/changed', 'new')
  page.removeItem('late/removed')
  await page.loadLate?.()
  expect(names.slice(2, 5).map(page.getItem)).toEqual(['new', 'old', null])
})

it('never replaces snapshots that could not be loaded', async () => {
  const page = await openPage()
  page.setItem('queue', 'changes of a year')
  await expect.poll(async () => (await openPage()).getItem('queue')).not.toBeNull()

  vi.spyOn(IDBObjectStore.prototype, 'getAll').mockImplementationOnce(() => {
    throw new Error('broken')
  })
  const empty = await openPage()
  const warn = vi.fn()
  empty.onFailure(warn)
  expect(warn).toHaveBeenCalled()
  empty.setItem('queue', 'first steps')
  await closePage()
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
  await expect.poll(async () => (await openPage()).names()).toHaveLength(2)
})

it('brings back what found no room before the page ended in the background', async () => {
  const page = await openPage()
  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new Error('full')
  })
  page.onLeaving(() => page.setItem('workout', 'two sets'))
  page.setItem('workout', 'one set')
  await expect.poll(() => put).toHaveBeenCalled()
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  document.dispatchEvent(new Event('visibilitychange'))
  put.mockRestore()
  expect((await openPage()).getItem('workout')).toBe('two sets')
})

it('saves again with the first write after the browser has taken the database away', async () => {
  const open = vi.spyOn(indexedDB, 'open')
  const page = await openPage()
  const connection = open.mock.results[0]?.value.result
  open.mockImplementationOnce(() => {
    throw new Error('being cleared')
  })
  connection.close()
  connection.onclose()
  await expect.poll(() => reportError).toHaveBeenCalled()
  page.setItem('workout', 'two sets')
  await expect.poll(async () => (await openPage()).getItem('workout')).toBe('two sets')
})

it('prefers what a window that stayed open has saved to what a closed one has left', async () => {
  const [closing, staying] = [await openPage(), await openPage()]
  closing.setItem('workout', 'two sets')
  await closePage()
  staying.setItem('workout', 'three sets')
  await expect.poll(() => localStorage).toHaveLength(0)
  expect((await openPage()).getItem('workout')).toBe('three sets')
})

it('joins what a closed window could not save with what the one that stays writes', async () => {
  const staying = await openPage()
  const listen = vi.spyOn(globalThis, 'addEventListener')
  const closing = await openPage()
  const heard = new Map(listen.mock.calls as [string, () => void][])
  const stored = async () => (await openPage()).getItem('sets')
  for (const page of [closing, staying]) page.joinBy?.('sets', join)
  staying.setItem('settings', 'dark')
  await expect.poll(() => closing.getItem('settings')).toBe('dark')

  closing.setItem('sets', 'squats')
  heard.get('pagehide')?.()
  staying.setItem('sets', 'rows')
  await expect.poll(() => staying.getItem('sets')).toBe('rows squats')

  // Back brings the closed one, which must not write once more what others have dealt with.
  staying.setItem('sets', 'rows')
  await expect.poll(stored).toBe('rows')
  heard.get('pageshow')?.()
  await expect.poll(() => closing.getItem('sets')).toBe('rows')
  expect(await stored()).toBe('rows')
})

it('leaves what it cannot join, as it comes from a newer version of the app, to a page that can', async () => {
  const page = await openPage()
  page.setItem('sets', 'rows')
  localStorage.setItem('test-unjoined:sets/newer', JSON.stringify({ own: 'squats' }))
  page.joinBy?.('sets', () => {
    throw new Error('from a newer version')
  })
  expect(page.getItem('sets')).toBe('rows')
  page.joinBy?.('sets', join)
  expect(page.getItem('sets')).toBe('rows squats')
})

it('leaves no transaction behind that would wait for a page that is gone', async () => {
  const [closing, staying] = [await openPage(), await openPage()]
  staying.setItem('settings', 'dark')
  await expect.poll(() => closing.getItem('settings')).toBe('dark')
  closing.joinBy?.('queue', ({ own }) => own)
  closing.setItem('queue', 'changes')
  await Promise.resolve()
  dispatchEvent(new Event('pagehide'))
  const stored = readRange(await openDatabase('test'), IDBKeyRange.only('queue'))
  expect(await stored).toEqual([])

  // Back brings the page as it was.
  dispatchEvent(new Event('pageshow'))
  await expect.poll(async () => (await openPage()).getItem('queue')).toBe('changes')
})

it('does not undo, when Back brings a page, what another window has saved meanwhile', async () => {
  const [staying, returning] = [await openPage(), await openPage()]
  vi.spyOn(BroadcastChannel.prototype, 'postMessage').mockImplementation(() => {})
  returning.setItem('settings', 'dark')
  await Promise.resolve()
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
  open.mockImplementation(() => {
    throw new DOMException('Refresh the page to try again', 'UnknownError')
  })
  const hold = (event: Event) => event.preventDefault()
  addEventListener('beforeunload', hold)
  connection.close()
  connection.onclose()
  await expect.poll(() => reportError).toHaveBeenCalled()
  expect(reload).not.toHaveBeenCalled()

  removeEventListener('beforeunload', hold)
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  page.setItem('plan', 'a day')
  await expect.poll(() => reportError).toHaveBeenCalledTimes(2)
  expect(reload).not.toHaveBeenCalled()

  online.mockRestore()
  page.setItem('plan', 'a new day')
  await expect.poll(() => reload).toHaveBeenCalledOnce()
  dispatchEvent(new Event('pagehide'))
  open.mockRestore()
  expect((await openPage()).getItem('plan')).toBe('a new day')
})
