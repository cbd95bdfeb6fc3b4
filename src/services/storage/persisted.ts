import type { StoreApi } from 'zustand/vanilla'
import { storage } from '#/platform/storage'
import type { SnapshotStorage } from '#/platform/storage/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { atNextPause } from './atNextPause'
import { forgetOwners, noteOwner, ownersOf, stampFor } from './owners'
import { reportSaveFailure } from './saveFailure'
import { isFields, type Shape } from './shapes'
import { type Migration, printSnapshot, readSnapshot } from './snapshotFormat'
import type { StoreName } from './storeNames'

export interface Options<State> {
  name: StoreName
  /** The fields to keep; without it all data of the store. */
  fields?: readonly (keyof State)[]
  /** What the initial state can't tell: the entries of lists and maps, and fields that start as null. */
  shapes?: { [Field in keyof State]?: Shape<State[Field]> }
  /** One step for each version after 0, in order; their number is the store's version. */
  migrations?: readonly Migration[]
  /** Sorts and derives, whenever something was read. */
  complete?: (state: State) => Partial<State>
  /** For a long snapshot that changes at every key: it is written when the typing pauses. */
  waitsForPause?: boolean
  /** Each window goes on with what it has, and the next start with what was written last. */
  isOwnToWindow?: boolean
  /** It is restored only when `restoreStore` is called. */
  isLate?: boolean
  snapshots?: SnapshotStorage
}

/** How a store is divided into snapshots. */
interface Division<State> {
  names(): string[]
  /** What the store holds once these were read. */
  join(read: readonly string[], found: Partial<State>[]): Partial<State>
  /** Hears that the store holds it, and tells whether it has to be written again. */
  settle?(): boolean
  /** `put` without a state removes the snapshot. */
  write(state: State, put: (name: string, state?: object) => void): void
}

const restores = new Map<string, () => void>()

/** For a store that is late, or whose snapshots were replaced from outside. */
export const restoreStore = (name: string) => restores.get(name)?.()

/**
 * Keeps a store on the device, in one snapshot: restores it now and writes it after every change.
 *
 * What can't be read is never lost: the snapshot's text is copied to "<name>.unreadable", the
 * failure is reported, and only then does the store go on with the good rest.
 */
export function persist<State extends object>(
  store: StoreApi<State>,
  options: NoInfer<Options<State>>,
) {
  const { name, fields } = options
  const kept = (state: object) =>
    Object.fromEntries(
      Object.entries(state).filter(([field]) => fields?.includes(field as keyof State) ?? true),
    ) as Partial<State>
  keep(store, options, {
    names: () => [name],
    join: (_, [state = {}]) => kept(state),
    write: (state, put) => put(name, kept(state)),
  })
}

export function keep<State extends object>(
  store: StoreApi<State>,
  options: Options<State>,
  division: Division<State>,
) {
  const { name, fields, shapes = {}, migrations = [], snapshots = storage.stateStorage } = options
  const format = { name, initial: store.getInitialState(), migrations, shapes }
  /** What is stored there can't be read, so it must stay as it is. */
  let isSealed = false
  let isReading = false

  function read(names: readonly string[]) {
    const found: Partial<State>[] = []
    const faults = new Map<string, unknown>()
    for (const key of names) {
      const text = snapshots.getItem(key)
      if (text === null) continue
      try {
        const { state, owner, isDamaged } = readSnapshot(text, format)
        if (isDamaged) faults.set(key, new Error(`A part of ${name} has the wrong shape.`))
        noteOwner(name, owner)
        found.push(state as Partial<State>)
      } catch (failure) {
        faults.set(key, failure)
      }
    }
    return { found, faults }
  }

  function adopt(names: readonly string[], found: Partial<State>[]) {
    const state = division.join(names, found)
    const completed = { ...state, ...options.complete?.({ ...store.getState(), ...state }) }
    // What was just read is not written again, or two windows would never rest.
    isReading = true
    store.setState(completed)
    isReading = false
    return division.settle?.()
  }

  function restore() {
    const names = division.names()
    const { found, faults } = read(names)
    let isObsolete: boolean | undefined
    try {
      isObsolete = adopt(names, found)
    } catch (failure) {
      // `complete` has stumbled over something that no shape names.
      faults.set(name, failure)
    }
    const [failure] = faults.values()
    if (failure) {
      logger.error('an error happened during hydration', failure)
      errorReporter.capture(failure)
    }
    isSealed = !setAside(snapshots, name, [...faults.keys()])
    const owners = ownersOf(name)
    if (failure || isObsolete) write()
    // A repair does not make a stranger's data the present user's.
    for (const owner of owners) noteOwner(name, owner)
  }

  function write() {
    if (isSealed) return reportSaveFailure()
    try {
      division.write(store.getState(), put)
      forgetOwners(name)
      noteOwner(name, stampFor(name))
    } catch (failure) {
      errorReporter.capture(failure)
      reportSaveFailure()
    }
  }

  function put(key: string, state?: object) {
    const text = state && printSnapshot(state, format)
    if (!text) snapshots.removeItem(key)
    else if (text !== snapshots.getItem(key)) snapshots.setItem(key, text)
  }

  const maps = Object.entries(shapes).filter(([, shape]) => isFields(shape) && '*' in shape)
  /** Ids come from outside: under one such as "constructor" no map may find what objects inherit. */
  function closeMaps(state: State) {
    for (const [field] of maps) Object.setPrototypeOf(state[field as keyof State], null)
  }
  closeMaps(store.getState())

  const save = options.waitsForPause ? atNextPause(write) : write
  store.subscribe((state, previous) => {
    closeMaps(state)
    const isSame = fields?.every((field) => Object.is(state[field], previous[field]))
    if (!isReading && !isSame) save()
    // Whatever a listener changes in turn is this window's own.
    isReading = false
  })
  snapshots.onForeignChange((keys) => {
    const own = keys.filter((key) => key === name || key.startsWith(`${name}/`))
    if (own.length === 0 || options.isOwnToWindow) return
    const { found, faults } = read(own)
    if (faults.size === 0) return void (adopt(own, found) && write())
    // A newer version of the app runs there: this one must not undo its work.
    isSealed = true
    errorReporter.capture([...faults.values()][0])
  })
  restores.set(name, restore)
  if (!options.isLate) restore()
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
