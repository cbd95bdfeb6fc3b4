import { restoreDigests } from '#/api/runtime/heldRecords'
import { stampFor } from './owners'
import { type Fields, isFields, repair } from './shapes'

/** Turns what version n stored into what version n + 1 stores. Never edit one that has shipped. */
export type Migration = (stored: Fields) => Fields

export interface Format {
  name: string
  initial: object
  migrations: readonly Migration[]
  shapes: Fields
}

export interface Snapshot {
  state: Fields
  /** Empty when it was written for nobody. */
  owner: string
  /** Something of the wrong shape was left out. */
  isDamaged: boolean
}

export function printSnapshot(state: object, { name, migrations }: Format) {
  const owner = stampFor(name) || undefined
  return JSON.stringify({ version: migrations.length, owner, state })
}

/** Throws when nothing of it can be read. */
export function readSnapshot(text: string, { initial, migrations, shapes }: Format): Snapshot {
  const { state: stored, version = 0, owner } = JSON.parse(text)
  if (!isFields(stored)) throw new Error('The snapshot holds no state.')
  if (!Number.isInteger(version) || version < 0) throw new Error('The snapshot has no version.')
  if (version > migrations.length) throw new Error('The snapshot comes from a newer version.')

  let isDamaged = false
  const state = migrations.slice(version).reduce((older, step) => step(older), stored)
  for (const [field, value] of Object.entries(state)) {
    state[field] = repair(value, (initial as Fields)[field], shapes[field], () => {
      isDamaged = true
    })
    restoreDigests(state[field])
  }
  return { state, owner: typeof owner === 'string' ? owner : '', isDamaged }
}
