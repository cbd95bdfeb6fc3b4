import { beforeEach, describe, expect, it, vi } from 'vitest'
import { createStore } from 'zustand/vanilla'
import type { SnapshotStorage } from '#/platform/storage/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { persist } from './persisted'

const NAME = 'sets-storage'

interface Sets {
  sets: { reps: number }[]
  note?: string | null
  isOpen: boolean
  add(reps: number): void
}

const capture = vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
let disk: Map<string, string>
let announce: (name: string) => void
let snapshots: SnapshotStorage

beforeEach(() => {
  capture.mockClear()
  disk = new Map()
  snapshots = {
    getItem: (name) => disk.get(name) ?? null,
    setItem: (name, text) => void disk.set(name, text),
    removeItem: (name) => void disk.delete(name),
    onForeignChange(listener) {
      announce = listener
      return () => {}
    },
  }
})

function start(options: Partial<Parameters<typeof persist<Sets>>[1]> = {}) {
  const store = createStore<Sets>()((set) => ({
    sets: [],
    isOpen: false,
    add: (reps) => set(({ sets }) => ({ sets: [...sets, { reps }] })),
  }))
  persist(store, { name: NAME, snapshots, ...options })
  return store
}

describe('a persisted store', () => {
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

  it('brings older snapshots up to date, one version after the other', () => {
    disk.set(NAME, '{"version":0,"state":{"reps":[5]}}')
    const migrations = [
      ({ reps }: Record<string, unknown>) => ({ list: reps }),
      ({ list }: Record<string, unknown>) => ({
        sets: (list as number[]).map((reps) => ({ reps })),
      }),
    ]
    const store = start({ migrations })
    expect(store.getState().sets).toEqual([{ reps: 5 }])
    store.getState().add(4)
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
    const onRestored = vi.fn()
    const store = start({ migrations: [fail], onRestored })
    expect(store.getState().sets).toEqual([])
    expect(capture).toHaveBeenCalledOnce()
    expect(onRestored).toHaveBeenCalledWith(expect.any(Error))
    store.getState().add(8)
    expect(disk.get(`${NAME}.unreadable`)).toBe(text)
  })

  it('never overwrites an earlier snapshot that was set aside', () => {
    for (const text of ['first', 'second']) {
      disk.set(NAME, text)
      start()
    }
    expect([...disk.values()]).toEqual(['first', 'second'])
  })

  it('takes over what another window writes, without writing it again', () => {
    const store = start()
    const text = '{"version":0,"state":{"sets":[{"reps":3}],"isOpen":false}}'
    disk.set(NAME, text)
    announce(NAME)
    expect(store.getState().sets).toEqual([{ reps: 3 }])
    expect(disk.get(NAME)).toBe(text)
  })

  it('starts without room to set a snapshot aside, and then writes nothing', () => {
    disk.set(NAME, 'broken')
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
    announce(NAME)
    store.getState().add(8)
    expect([...disk.values()]).toEqual([text])
  })

  it('goes on when the device has no room, and writes with the next change', () => {
    const store = start()
    const write = snapshots.setItem
    snapshots.setItem = () => {
      throw new Error('full')
    }
    store.getState().add(8)
    expect(capture).toHaveBeenCalledOnce()
    snapshots.setItem = write
    store.getState().add(6)
    expect(start().getState().sets).toHaveLength(2)
  })
})
