import type { StoreApi } from 'zustand/vanilla'
import { storage } from '#/platform/storage'
import type { Conflict, SnapshotStorage } from '#/platform/storage/types'
import { errorReporter } from '#/services/logging/errorReporter'
import { oncePerObject } from '#/utils/oncePerObject'

type Fields = Record<string, unknown>
/** Turns what version n stored into what version n + 1 stores. Never edit one that has shipped. */
type Migration = (stored: Fields) => Fields

interface Options<State> {
  /** Ends in "-storage"; unique in the app. */
  name: string
  /** The fields to keep; without it all data of the store. */
  fields?: readonly (keyof State)[]
  /** One step for each version after 0, in order; their number is the store's version. */
  migrations?: readonly Migration[]
  onRestored?: (failure?: unknown) => void
  /** For a store that several windows change at the same time; without it the last one wins. */
  join?: (versions: Record<keyof Conflict, Partial<State>>) => Partial<State>
  snapshots?: SnapshotStorage
}

interface Snapshot {
  state: Fields
  version: number
}

/**
 * Keeps a store on the device: restores it now and writes it after every change.
 *
 * A snapshot that can't be read is never overwritten: its text moves to "<name>.unreadable", the
 * failure is reported, and only then does the store start from its initial state.
 */
export function persist<State extends object>(store: StoreApi<State>, options: Options<State>) {
  const { name, fields, migrations = [], join, snapshots = storage.stateStorage } = options
  const read = (text: string) => migrate(JSON.parse(text), migrations) as Partial<State>
  const print = (state: object) => `{"version":${migrations.length},"state":${stateText(state)}}`
  const joinTexts =
    join &&
    (({ base, own, stored }: Conflict) =>
      print(join({ base: base ? read(base) : {}, own: read(own), stored: read(stored) })))

  /** What is stored there can't be read, so it must stay as it is. */
  let isSealed = false

  function restore() {
    const text = snapshots.getItem(name)
    if (text === null) return options.onRestored?.()
    try {
      store.setState(read(text))
      options.onRestored?.()
    } catch (failure) {
      errorReporter.capture(failure)
      isSealed = !setAside(snapshots, name, text)
      options.onRestored?.(failure)
    }
  }

  function write(state: State, previous: State) {
    if (fields?.every((field) => Object.is(state[field], previous[field]))) return
    const kept = fields ? Object.fromEntries(fields.map((field) => [field, state[field]])) : state
    try {
      snapshots.setItem(name, print(kept), joinTexts)
    } catch (failure) {
      errorReporter.capture(failure)
    }
  }

  restore()
  let isForeign = false
  store.subscribe((state, previous) => {
    // What another window wrote is not written again, or two windows would never rest.
    if (!isForeign && !isSealed) write(state, previous)
    isForeign = false
  })
  snapshots.onForeignChange((changed) => {
    const text = changed === name ? snapshots.getItem(name) : null
    if (text === null) return
    let state: Partial<State>
    try {
      state = read(text)
    } catch (failure) {
      // A newer version of the app runs there: this one must not undo its work.
      isSealed = true
      return errorReporter.capture(failure)
    }
    isForeign = true
    store.setState(state)
  })
}

/**
 * As JSON.stringify, but a record in a list is turned into text only once: records are replaced,
 * never changed, and one new workout must not cost the time of the thousands before it.
 */
function stateText(state: object) {
  const fields = Object.entries(state).flatMap(([field, value]) => {
    const text = Array.isArray(value) ? `[${value.map(itemText).join()}]` : JSON.stringify(value)
    return text === undefined ? [] : `${JSON.stringify(field)}:${text}`
  })
  return `{${fields.join()}}`
}

function itemText(item: unknown): string {
  if (typeof item !== 'object' || item === null) return JSON.stringify(item) ?? 'null'
  return recordText(item)
}

const recordText = oncePerObject((record: object) => JSON.stringify(record))

/** False when the device has no room for it. */
function setAside(snapshots: SnapshotStorage, name: string, text: string): boolean {
  let key = `${name}.unreadable`
  for (let copy = 2; snapshots.getItem(key) !== null; copy++) key = `${name}.unreadable-${copy}`
  try {
    snapshots.setItem(key, text)
    snapshots.removeItem(name)
    return true
  } catch (failure) {
    errorReporter.capture(failure)
    return false
  }
}

function migrate(snapshot: Snapshot, migrations: readonly Migration[]): Fields {
  const { state, version } = snapshot
  if (!state || typeof state !== 'object') throw new Error('The snapshot holds no state.')
  if (version > migrations.length) throw new Error('The snapshot comes from a newer version.')
  return migrations.slice(version).reduce((stored, step) => step(stored), state)
}
