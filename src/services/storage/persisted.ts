import type { StoreApi } from 'zustand/vanilla'
import { storage } from '#/platform/storage'
import type { SnapshotStorage } from '#/platform/storage/types'
import { errorReporter } from '#/services/logging/errorReporter'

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
  const { name, fields, migrations = [], snapshots = storage.stateStorage } = options
  const version = migrations.length

  function restore() {
    const text = snapshots.getItem(name)
    if (text === null) return options.onRestored?.()
    try {
      store.setState(migrate(JSON.parse(text), migrations) as Partial<State>)
      options.onRestored?.()
    } catch (failure) {
      setAside(snapshots, name, text)
      errorReporter.capture(failure)
      options.onRestored?.(failure)
    }
  }

  function write(state: State, previous: State) {
    if (fields?.every((field) => Object.is(state[field], previous[field]))) return
    const kept = fields ? Object.fromEntries(fields.map((field) => [field, state[field]])) : state
    try {
      snapshots.setItem(name, `{"version":${version},"state":${stateText(kept)}}`)
    } catch (failure) {
      errorReporter.capture(failure)
    }
  }

  restore()
  let isForeign = false
  store.subscribe((state, previous) => {
    if (!isForeign) write(state, previous)
  })
  snapshots.onForeignChange((changed) => {
    if (changed !== name) return
    // What another window wrote is taken over without writing it again, or two windows would never rest.
    isForeign = true
    restore()
    isForeign = false
  })
}

const texts = new WeakMap<object, string>()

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
  const text = texts.get(item) ?? JSON.stringify(item)
  texts.set(item, text)
  return text
}

function setAside(snapshots: SnapshotStorage, name: string, text: string) {
  let key = `${name}.unreadable`
  for (let copy = 2; snapshots.getItem(key) !== null; copy++) key = `${name}.unreadable-${copy}`
  snapshots.setItem(key, text)
  snapshots.removeItem(name)
}

function migrate(snapshot: Snapshot, migrations: readonly Migration[]): Fields {
  const { state, version } = snapshot
  if (!state || typeof state !== 'object') throw new Error('The snapshot holds no state.')
  if (version > migrations.length) throw new Error('The snapshot comes from a newer version.')
  return migrations.slice(version).reduce((stored, step) => step(stored), state)
}
