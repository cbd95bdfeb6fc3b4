import type { StoreApi } from 'zustand/vanilla'
import { storage } from '#/platform/storage'
import { listChanges } from './listChanges'
import { keep, type Options } from './persisted'

type ListOf<State, Entry> = {
  [Field in keyof State]: State[Field] extends readonly Entry[] ? Field : never
}[keyof State]

interface RecordOptions<State, Entry> extends Options<State> {
  /**
   * The lists to keep. Their order is not kept, and of several lists the last gets all entries that
   * are read: `complete` sorts them.
   */
  fields: readonly ListOf<State, Entry>[]
  idOf: (entry: Entry) => string
}

/**
 * Keeps lists on the device, each entry in a snapshot of its own: a change costs the same however long
 * they are, and windows don't undo each other's.
 */
export function persistRecords<State extends object, Entry>(
  store: StoreApi<State>,
  options: RecordOptions<State, Entry>,
) {
  const { name, fields, idOf, snapshots = storage.stateStorage } = options
  const list = fields.at(-1)!
  const placeOf = (entry: Entry) => `${name}/${idOf(entry)}`
  /** Every save copies the whole list, which `flatMap` does ten times as slowly (V8 13.6). */
  const entriesIn = (state: Partial<State>) =>
    ([] as Entry[]).concat(...fields.map((field) => (state[field] ?? []) as Entry[]))
  const names = () => snapshots.names().filter((key) => key === name || key.startsWith(`${name}/`))

  /** The entries as they are stored. */
  let saved: Entry[] = []
  /** Snapshots that hold no entry, or another one than their name says. */
  let obsolete: string[] = []
  /** Earlier versions have all entries in one, and a late store may be written before that is read. */
  let isWholeRead = false
  const noEntries = Object.fromEntries(fields.map((field) => [field, []]))

  keep(store, options, {
    names,

    join(read, found) {
      isWholeRead ||= read.includes(name)
      const entries = new Map(entriesIn(store.getState()).map((entry) => [placeOf(entry), entry]))
      for (const key of read) entries.delete(key)
      for (const entry of found.flatMap(entriesIn)) entries.set(placeOf(entry), entry)
      return { ...noEntries, [list]: [...entries.values()] } as Partial<State>
    },

    settle() {
      const stored = new Set(names())
      const entries = entriesIn(store.getState())
      saved = entries.filter((entry) => stored.delete(placeOf(entry)))
      stored.delete(name)
      obsolete = [...stored]
      return obsolete.length > 0 || saved.length < entries.length
    },

    write(state, put) {
      const entries = entriesIn(state)
      const { written, removed } = listChanges(saved, entries, idOf)
      for (const entry of written) put(placeOf(entry), { [list]: [entry] })
      for (const place of [...removed.map(placeOf), ...obsolete]) put(place)
      // An earlier version that is open beside this lets go of them.
      if (isWholeRead) put(name, noEntries)
      saved = entries
      obsolete = []
    },
  })
}
