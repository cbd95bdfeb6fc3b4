/*
 * Runs the queue in several windows of one browser, each a fresh set of modules over the same fake
 * IndexedDB. A test opens its windows, writes through one or more of them, polls until the others
 * have caught up, and then lets processQueue send. The stubbed fetch notes each id in sent, which
 * shows both the order and any record that went out twice.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, it, vi } from 'vitest'
import { LATE_SNAPSHOTS } from '#/services/storage/storeNames'
import { testWorkout } from '../history/testWorkout'

vi.stubGlobal('addEventListener', () => {})
vi.stubGlobal('document', { addEventListener() {} })
vi.stubGlobal('localStorage', { removeItem() {} })

/** Opens the app in one more window of the same browser. */
async function openWindow() {
  // Without this the second window would get the first one's modules, and both would share a queue
  // in memory instead of through storage.
  vi.resetModules()
  const { openSnapshots } = await import('#/platform/storage/webSnapshots')
  const { storage } = await import('#/platform/storage')
  const snapshots = openSnapshots('browser')
  await snapshots.load(LATE_SNAPSHOTS)
  // Has to happen before queueStore is imported below, so that the store finds this window's
  // snapshots when it loads.
  Object.assign(storage, { stateStorage: snapshots, alone: snapshots.alone })
  const { useUserStore } = await import('#/auth/userStore')
  const { useQueueStore } = await import('./queueStore')
  useUserStore.getState().setUser({ id: 'ann' })
  const queue = useQueueStore.getState
  return {
    snapshots,
    ids: () => queue().queue.map(({ operation }) => operation.payload.id),
    write: (id: string) =>
      queue().addOperationToQueue({
        type: 'create',
        entity: 'workout',
        payload: testWorkout({ id }),
      }),
    processQueue: queue().processQueue,
  }
}

let sent: string[]

beforeEach(() => {
  sent = []
  vi.stubGlobal('fetch', async (_: string, { body }: RequestInit) => {
    sent.push(JSON.parse(String(body)).id)
    // Holds the request open for a moment, so that the other window's processQueue runs while this
    // one is still waiting for its answer.
    await new Promise((resolve) => setTimeout(resolve, 5))
    return new Response(String(body))
  })
})

it('keeps what two windows write at the same time, and sends it once', async () => {
  const windows = [await openWindow(), await openWindow()]
  const written = ['a0', 'b0', 'a1', 'b1']
  // The first window writes a0 and a1, the second b0 and b1, with no wait in between.
  for (const [index, id] of written.entries()) windows[index % 2]!.write(id)
  for (const { ids } of windows) {
    await expect.poll(() => ids().sort()).toEqual(written.toSorted())
  }

  await Promise.all(windows.map(({ processQueue }) => processQueue()))
  // Sorted, as the order among windows is not the point here; a record sent twice would make a
  // fifth id.
  expect(sent.sort()).toEqual(written.toSorted())
  expect(windows.flatMap(({ ids }) => ids())).toEqual([])
})

it('takes over what a window of an earlier version writes, which keeps the queue in one snapshot', async () => {
  const [earlier, window] = [await openWindow(), await openWindow()]
  const entry = (id: string) => ({
    key: id,
    userId: 'ann',
    retries: 0,
    operation: { type: 'create', entity: 'workout', payload: testWorkout({ id }) },
  })
  window.write('first')
  const state = { queue: [entry('second'), entry('third')], failedOperations: [] }
  // Replaces the whole snapshot, with entries that have no turn yet.
  earlier.snapshots.setItem('api-queue-storage', JSON.stringify({ version: 1, state }))
  await expect.poll(window.ids).toEqual(['first', 'second', 'third'])
  // The old snapshot has to end up empty, or the next window to open could take the same entries
  // over again.
  await expect.poll(() => earlier.snapshots.getItem('api-queue-storage')).toContain('"queue":[]')
  expect((await openWindow()).ids()).toEqual(['first', 'second', 'third'])
  await window.processQueue()
  expect(sent).toEqual(['first', 'second', 'third'])
})
