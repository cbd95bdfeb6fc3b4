import type { StoreApi } from 'zustand/vanilla'
import { storage } from '#/platform/storage'
import type { Conflict, SnapshotStorage } from '#/platform/storage/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { atNextPause } from './atNextPause'
import { type Identified, listChanges } from './listChanges'
import { forgetOwners, noteOwner, ownersOf, stampFor } from './owners'
import { reportSaveFailure } from './saveFailure'
import type { Fields, Shape } from './shapes'
import { type Migration, printSnapshot, readSnapshot } from './snapshotFormat'
import type { StoreName } from './storeNames'

type ListOf<State> = {
  [Field in keyof State]: State[Field] extends readonly Identified[] ? Field : never
}[keyof State]

interface Options<State> {
  name: StoreName
  /** The fields to keep; without it all data of the store. */
  fields?: readonly (keyof State)[]
  /** What the initial state can't tell: the entries of lists and maps, and fields that start as null. */
  shapes?: { [Field in keyof State]?: Shape<State[Field]> }
  /** One step for each version after 0, in order; their number is the store's version. */
  migrations?: readonly Migration[]
  /**
   * A list that grows for years. Each of its records is a snapshot of its own, with a list of one
   * as its state, so that a change costs the same however long the list is. Its order is not kept.
   */
  apart?: ListOf<State> & string
  /** For a long snapshot that changes at every key: it is written when the typing pauses. */
  waitsForPause?: boolean
  /** Sorts and derives, whenever something was read. */
  complete?: (state: State) => Partial<State>
  onRestored?: (failure?: unknown) => void
  /** Each window goes on with what it has, and the next start with what was written last. */
  isOwnToWindow?: boolean
  /** For a store that several windows change at the same time; without it the last one wins. */
  join?: (versions: Record<keyof Conflict, Partial<State>>) => Partial<State>
  snapshots?: SnapshotStorage
}

/** For a store that a browser starts without its records: gives the function that brings them. */
export function persistLate<State extends object>(
  store: StoreApi<State>,
  options: NoInfer<Options<State>>,
) {
  const restore = persist(store, options)
  return async () => storage.stateStorage.loadLate?.().then(restore)
}

const restores = new Map<string, () => void>()

/** For a store whose snapshots were replaced from outside. */
export const restoreStore = (name: string) => restores.get(name)?.()

/**
 * Keeps a store on the device: restores it now and writes it after every change. Gives the function
 * that reads everything once more.
 *
 * What can't be read is never lost: the snapshot's text is copied to "<name>.unreadable", the
 * failure is reported, and only then does the store go on with the good rest.
 */
export function persist<State extends object>(
  store: StoreApi<State>,
  options: NoInfer<Options<State>>,
) {
  const { name, fields, apart, join, snapshots = storage.stateStorage } = options
  const { migrations = [], shapes = {} } = options
  const format = { name, initial: store.getInitialState(), migrations, shapes }
  const recordPrefix = `${name}/`
  const isOwn = (key: string) => key === name || key.startsWith(recordPrefix)
  const listIn = (state: object) => ((apart && (state as Fields)[apart]) || []) as Identified[]
  const isMain = (field: string) =>
    field !== apart && (fields?.includes(field as keyof State) ?? true)
  const mainPartOf = (state: object) =>
    Object.fromEntries(Object.entries(state).filter(([field]) => isMain(field)))
  const stateIn = (text: string) => readSnapshot(text, format).state as Partial<State>

  /** The records of `apart` as they are stored. */
  let saved: Identified[] = []
  /** What is stored there can't be read, so it must stay as it is. */
  let isSealed = false
  let isReading = false

  /** Takes the snapshots under these keys into the store, and tells which of them are faulty. */
  function read(keys: readonly string[]) {
    const faults = new Map<string, unknown>()
    const records = new Map(listIn(store.getState()).map((record) => [record.id, record]))
    const state: Fields = {}
    for (const key of keys) {
      const text = snapshots.getItem(key)
      if (key !== name) records.delete(key.slice(recordPrefix.length))
      if (text === null) continue
      try {
        const snapshot = readSnapshot(text, format)
        if (snapshot.isDamaged) faults.set(key, new Error(`A part of ${name} has the wrong shape.`))
        noteOwner(name, snapshot.owner)
        if (key === name) Object.assign(state, mainPartOf(snapshot.state))
        for (const record of listIn(snapshot.state)) records.set(record.id, record)
      } catch (failure) {
        faults.set(key, failure)
      }
    }
    if (apart) state[apart] = [...records.values()]
    return { state: state as Partial<State>, faults }
  }

  function adopt(state: Partial<State>) {
    const completed = { ...state, ...options.complete?.({ ...store.getState(), ...state }) }
    saved = listIn(completed)
    // What was just read is not written again, or two windows would never rest.
    isReading = true
    store.setState(completed)
    isReading = false
  }

  function restore() {
    const keys = apart ? snapshots.names().filter((key) => key.startsWith(recordPrefix)) : []
    const { state, faults } = read([name, ...keys])
    try {
      adopt(state)
    } catch (failure) {
      // `complete` has stumbled over something that no shape names.
      faults.set(name, failure)
    }
    const [failure] = faults.values()
    if (failure) errorReporter.capture(failure)
    isSealed = !setAside(snapshots, name, [...faults.keys()])

    // Before a list was kept apart, its records were part of the store's snapshot.
    const intact = new Set(keys.filter((key) => !faults.has(key)))
    const count = saved.length
    saved = saved.filter(({ id }) => intact.has(recordPrefix + id))
    const owners = ownersOf(name)
    if (failure || saved.length < count) write([...faults.keys()].filter((key) => key !== name))
    // A repair does not make a stranger's data the present user's.
    for (const owner of owners) noteOwner(name, owner)
    options.onRestored?.(failure)
  }

  function write(faultyKeys: string[] = []) {
    if (isSealed) return reportSaveFailure()
    const state = store.getState()
    try {
      for (const key of faultyKeys) snapshots.removeItem(key)
      if (apart) writeRecords(apart, listIn(state))
      put(name, mainPartOf(state))
      forgetOwners(name)
      noteOwner(name, stampFor(name))
    } catch (failure) {
      errorReporter.capture(failure)
      reportSaveFailure()
    }
  }

  function writeRecords(field: string, records: Identified[]) {
    const { written, removedIds } = listChanges(saved, records)
    for (const record of written) put(recordPrefix + record.id, { [field]: [record] })
    for (const id of removedIds) snapshots.removeItem(recordPrefix + id)
    saved = records
  }

  function put(key: string, state: object) {
    const text = printSnapshot(state, format)
    if (text !== snapshots.getItem(key)) snapshots.setItem(key, text)
  }

  if (join) {
    snapshots.joinBy?.(name, ({ base, own, stored }) =>
      printSnapshot(
        join({ base: base ? stateIn(base) : {}, own: stateIn(own), stored: stateIn(stored) }),
        format,
      ),
    )
  }
  restore()
  const save = options.waitsForPause ? atNextPause(write) : write
  store.subscribe((state, previous) => {
    const isSame = fields?.every((field) => Object.is(state[field], previous[field]))
    if (!isReading && !isSame) save()
    // Whatever a listener changes in turn is this window's own.
    isReading = false
  })
  snapshots.onForeignChange((keys) => {
    const own = keys.filter(isOwn)
    if (own.length === 0 || options.isOwnToWindow) return
    const { state, faults } = read(own)
    if (faults.size === 0) return adopt(state)
    // A newer version of the app runs there: this one must not undo its work.
    isSealed = true
    errorReporter.capture([...faults.values()][0])
  })
  restores.set(name, restore)
  return restore
}

/** False when the device has no room for it. */
function setAside(snapshots: SnapshotStorage, name: string, keys: string[]): boolean {
  let copy = 1
  const place = () => `${name}.unreadable${copy > 1 ? `-${copy}` : ''}`
  try {
    for (const key of keys) {
      while (snapshots.getItem(place()) !== null) copy++
      snapshots.setItem(place(), snapshots.getItem(key) ?? '')
    }
    return true
  } catch (failure) {
    errorReporter.capture(failure)
    return false
  }
}
