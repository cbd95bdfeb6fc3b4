/*
 * Runs `persist` and `persistRecords` against a device made of a plain map. Each `start` or
 * `startList` builds a new store over the same `disk`, so a second call plays a restart or another
 * window, and `announce` tells a store that another window has written. Before each test the disk
 * is replaced and the counted reports are cleared, while what the modules themselves remember,
 * such as the current owner, carries over.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { createStore } from 'zustand/vanilla'
import { storage } from '#/platform/storage'
import type { SnapshotStorage } from '#/platform/storage/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { ownersOf, setOwner } from './owners'
import { persist, restoreStore } from './persisted'
import { persistRecords } from './persistedRecords'
import { maybe } from './shapes'

const NAME = 'workout-storage'

interface Sets {
  sets: { reps: number }[]
  note?: string | null
  isOpen: boolean
  timer: { rest: number; isOn: boolean }
  byDay: Record<string, number>
  logs: { id: string; reps: number }[]
  add(reps: number): void
}

const capture = vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
let disk: Map<string, string>
/**
 * Holds the listener that was registered last, so it reaches only the store that was started last.
 */
let announce: (names: string[]) => void
let snapshots: SnapshotStorage

beforeEach(() => {
  capture.mockClear()
  disk = new Map()
  snapshots = {
    names: () => [...disk.keys()],
    // The code under test takes null alone for a missing snapshot. With undefined, the search for
    // a free ".unreadable" name would never end.
    getItem: (name) => disk.get(name) ?? null,
    setItem: (name, text) => void disk.set(name, text),
    removeItem: (name) => void disk.delete(name),
    onForeignChange(listener) {
      announce = listener
      return () => {}
    },
  }
})

const createSets = () =>
  createStore<Sets>()((set) => ({
    sets: [],
    isOpen: false,
    timer: { rest: 90, isOn: false },
    byDay: {},
    logs: [],
    add: (reps) => set(({ sets }) => ({ sets: [...sets, { reps }] })),
  }))

function start(options: Partial<Parameters<typeof persist<Sets>>[1]> = {}) {
  const store = createSets()
  persist(store, { name: NAME, snapshots, ...options })
  return store
}

describe('a persisted store', () => {
  it('may wait for a pause, but not beyond the end of the app', ({ onTestFinished }) => {
    vi.useFakeTimers()
    onTestFinished(() => void vi.useRealTimers())
    const onLeaving = vi.spyOn(storage, 'onLeaving')
    const { add } = start({ waitsForPause: true }).getState()
    const stored = () => start().getState().sets.length
    add(8)
    expect(stored()).toBe(0)
    vi.runAllTimers()
    expect(stored()).toBe(1)
    add(6)
    // The stores that `stored` starts don't wait for a pause and register nothing, so the last
    // call still belongs to the store under test. Its listener writes at once what the timer still
    // holds back.
    onLeaving.mock.lastCall![0]()
    expect(stored()).toBe(2)
  })

  it('comes back after a restart with everything but its operations', () => {
    const first = start()
    first.getState().add(8)
    first.setState({ note: 'heavy', isOpen: true })
    const second = start()
    expect(second.getState()).toMatchObject({ sets: [{ reps: 8 }], note: 'heavy', isOpen: true })
    second.getState().add(6)
    expect(start().getState().sets).toEqual([{ reps: 8 }, { reps: 6 }])
  })

  it('keeps only the named fields', () => {
    const first = start({ fields: ['sets'] })
    first.getState().add(8)
    first.setState({ isOpen: true })
    expect(start({ fields: ['sets'] }).getState()).toMatchObject({
      sets: [{ reps: 8 }],
      isOpen: false,
    })
  })

  it('starts although a snapshot cannot be completed, and sets it aside', () => {
    const text = '{"version":0,"state":{"note":7}}'
    disk.set(NAME, text)
    // A number has no `trim`, so `complete` throws before the state is set, and the store keeps
    // its initial state.
    const store = start({ complete: ({ note }) => ({ note: note?.trim() }) })
    expect(store.getState().note).toBeUndefined()
    expect(disk.get(`${NAME}.unreadable`)).toBe(text)
    expect(capture).toHaveBeenCalledOnce()
  })

  it('brings older snapshots up to date, one version after the other', () => {
    disk.set(NAME, '{"version":0,"state":{"reps":[5]}}')
    const migrations = [
      ({ reps }: Record<string, unknown>) => ({ list: reps }),
      ({ list }: Record<string, unknown>) => ({
        sets: (list as number[]).map((reps) => ({ reps })),
      }),
    ]
    // Both steps run from version 0: { reps: [5] } becomes { list: [5] }, and that becomes { sets:
    // [{ reps: 5 }] }.
    const store = start({ migrations })
    expect(store.getState().sets).toEqual([{ reps: 5 }])
    store.getState().add(4)
    // This start must not migrate again: the first step would find no `reps`, and the second would
    // fail on the missing `list`.
    expect(start({ migrations }).getState().sets).toHaveLength(2)
  })

  it.each([
    { fault: 'broken text', text: '{"version":0,"state":{"sets":[{"re' },
    { fault: 'no state', text: 'null' },
    { fault: 'a newer version', text: '{"version":7,"state":{"sets":[{"reps":5}]}}' },
    { fault: 'a failing migration', text: '{"version":0,"state":{}}' },
  ])('sets a snapshot with $fault aside before anything is written', ({ text }) => {
    const fail = () => {
      throw new Error('no such field')
    }
    disk.set(NAME, text)
    // One migration makes 1 the current version, so a snapshot of version 0 runs into `fail` and
    // one of version 7 is too new.
    const store = start({ migrations: [fail] })
    expect(store.getState().sets).toEqual([])
    expect(capture).toHaveBeenCalledOnce()
    store.getState().add(8)
    expect(disk.get(`${NAME}.unreadable`)).toBe(text)
  })

  it('never overwrites an earlier snapshot that was set aside', () => {
    for (const text of ['first', 'second']) {
      disk.set(NAME, text)
      start()
    }
    // The second copy finds ".unreadable" taken and goes to ".unreadable-2". A map keeps the order
    // of first insertion, so `slice(1)` drops the store's own snapshot and leaves the two copies.
    expect([...disk.values()].slice(1)).toEqual(['first', 'second'])
  })

  it.each([
    { isOwnToWindow: false, sets: [{ reps: 3 }] },
    { isOwnToWindow: true, sets: [] },
  ])('takes over what another window writes, without writing it again: %o', (given) => {
    const store = start({ isOwnToWindow: given.isOwnToWindow })
    const text = '{"version":0,"state":{"sets":[{"reps":3}],"isOpen":false}}'
    disk.set(NAME, text)
    announce([NAME])
    expect(store.getState().sets).toEqual(given.sets)
    // The state is taken over while `isReading` is set, so the subscriber does not save it. A
    // window that keeps to its own state returns before it reads anything.
    expect(disk.get(NAME)).toBe(text)
  })

  it('starts without room to set a snapshot aside, and then writes nothing', () => {
    disk.set(NAME, 'broken')
    // Only the copy is refused, and NAME could still be written. That 'broken' is left therefore
    // shows that the store has sealed itself.
    snapshots.setItem = (name, text) => {
      if (name !== NAME) throw new Error('full')
      disk.set(name, text)
    }
    start().getState().add(8)
    expect([...disk.values()]).toEqual(['broken'])
  })

  it('leaves alone what a newer version of the app writes in another window', () => {
    const store = start()
    const text = '{"version":7,"state":{"sets":[{"reps":3}]}}'
    disk.set(NAME, text)
    announce([NAME])
    store.getState().add(8)
    // The sealed store keeps the new set in memory only. There is no copy either, because only a
    // restore sets snapshots aside.
    expect([...disk.values()]).toEqual([text])
  })

  it('goes on when the device has no room, and writes with the next change', () => {
    const store = start()
    const write = snapshots.setItem
    // The store looks the method up on this object at every write, so the swap reaches a store
    // that is already running.
    snapshots.setItem = () => {
      throw new Error('full')
    }
    store.getState().add(8)
    expect(capture).toHaveBeenCalledOnce()
    snapshots.setItem = write
    store.getState().add(6)
    // Every write prints the whole state, so the set of 8 that failed is stored along with the 6.
    expect(start().getState().sets).toHaveLength(2)
  })
})

const store = (state: object) => {
  const text = JSON.stringify({ version: 0, state })
  disk.set(NAME, text)
  return text
}

describe('a snapshot of the wrong shape', () => {
  // The initial state can't show these: `sets` and `byDay` start empty, and `note` is missing. A
  // value here stands for its type, so 5 passes for `reps` and '6' does not; '*' stands for any
  // key.
  const shapes = { sets: [{ reps: 0 }], byDay: { '*': 0 }, note: maybe('') } as const

  it.each([
    { stored: { sets: null }, kept: { sets: [] } },
    { stored: { sets: [{ reps: 5 }, null, { reps: '6' }, 7] }, kept: { sets: [{ reps: 5 }] } },
    { stored: { logs: [null, { id: 'a' }] }, kept: { logs: [{ id: 'a' }] } },
    { stored: { byDay: { monday: 1, friday: [] } }, kept: { byDay: { monday: 1 } } },
    { stored: { timer: [] }, kept: { timer: { rest: 90, isOn: false } } },
    { stored: { timer: { rest: {}, isOn: true } }, kept: { timer: { rest: 90, isOn: true } } },
    { stored: { note: 5 }, kept: { note: undefined } },
    { stored: { add: null }, kept: { add: expect.any(Function) } },
  ])('$stored is set aside once, and the good rest kept', ({ stored, kept }) => {
    const text = store({ ...stored, isOpen: true })
    // The first start copies the text and writes the repaired state. The second reads that without
    // a fault, hence the single report.
    for (const { getState } of [start({ shapes }), start({ shapes })]) {
      expect(getState()).toEqual({ ...getState(), ...kept, isOpen: true })
    }
    expect(disk.get(`${NAME}.unreadable`)).toBe(text)
    expect(capture).toHaveBeenCalledOnce()
  })

  it('is not one that lacks a newer field', () => {
    // The missing `isOn` comes from the initial state, and `maybe` accepts null, so neither counts
    // as damage.
    store({ timer: { rest: 60 }, note: null })
    expect(start({ shapes }).getState().timer).toEqual({ rest: 60, isOn: false })
    expect(capture).not.toHaveBeenCalled()
  })
})

describe('a list whose records are kept apart', () => {
  const [a, b, c] = [
    { id: 'a', reps: 1 },
    { id: 'b', reps: 2 },
    { id: 'c', reps: 3 },
  ]
  function startList({ isLate = false } = {}) {
    const store = createSets()
    persistRecords(store, {
      name: NAME,
      snapshots,
      isLate,
      fields: ['logs'],
      idOf: ({ id }: { id: string }) => id,
      // Records come back in no promised order, so each test relies on this sort by `reps`.
      complete: ({ logs }) => ({ logs: logs.toSorted((x, y) => x.reps - y.reps) }),
    })
    return store
  }

  it('is read from a whole snapshot, and from then on writes only the record that changes', () => {
    store({ logs: [a, b, c] })
    const list = startList()
    // Watches only from here on, because the start itself has already written a snapshot for each
    // record and emptied the whole one.
    const setItem = vi.spyOn(snapshots, 'setItem')
    // Here a stays the same object, b is replaced and c is dropped. The removal of c doesn't pass
    // through `setItem`, and the emptied whole snapshot prints the same text as before, so it is
    // not written again.
    list.setState(({ logs }) => ({ logs: [logs[0]!, { ...b, reps: 9 }] }))
    expect(setItem.mock.calls.map(([name]) => name)).toEqual([`${NAME}/b`])
    expect(startList().getState().logs).toEqual([a, { ...b, reps: 9 }])
  })

  it('loses nothing when it is written before it is read', () => {
    for (const write of [
      () => store({ logs: [a, b] }),
      () => startList().setState({ logs: [a, b] }),
    ]) {
      disk.clear()
      write()
      const list = startList({ isLate: true })
      // Nothing has been read yet, so this write must neither empty the whole snapshot nor take a
      // and b for removed. It adds c and leaves the rest alone.
      list.setState({ logs: [c] })
      // One restore is kept for each name, and `list` was the last to register.
      restoreStore(NAME)
      expect(list.getState().logs).toEqual([a, b, c])
    }
  })

  it('loses only the record that is damaged', () => {
    startList().setState({ logs: [a, b] })
    disk.set(`${NAME}/a`, 'broken')
    // The first start also removes the broken snapshot once it is copied, so the second meets no
    // fault.
    for (const list of [startList(), startList()]) expect(list.getState().logs).toEqual([b])
    expect(disk.get(`${NAME}.unreadable`)).toBe('broken')
    expect(capture).toHaveBeenCalledOnce()
  })

  it('keeps what two windows add and remove', () => {
    startList().setState({ logs: [a] })
    const [other, own] = [startList(), startList()]
    other.setState({ logs: [b] })
    // This window still holds a, but unchanged since it was saved, so only c is written and the
    // other's removal of a stands.
    own.setState(({ logs }) => ({ logs: [...logs, c] }))
    // No snapshot is found for a, so it leaves the list; b is read and joins c.
    announce([`${NAME}/a`, `${NAME}/b`])
    expect(own.getState().logs).toEqual([b, c])
    expect(startList().getState().logs).toEqual([b, c])
  })

  it('knows every user of whom a record is left, also after a repair', () => {
    setOwner('ann')
    startList().setState({ logs: [a] })
    setOwner('bob')
    startList().setState(({ logs }) => ({ logs: [...logs, b] }))
    // Bob's write has forgotten the earlier owners and noted only him. Reading both stamps brings
    // Ann back.
    startList()
    expect(ownersOf(NAME).sort()).toEqual(['ann', 'bob'])
    disk.set(`${NAME}/c`, 'broken')
    // The repair writes as Bob, after which `restore` notes again the owners it had copied before.
    startList()
    expect(ownersOf(NAME).sort()).toEqual(['ann', 'bob'])
    setOwner('')
  })
})
