import { hash } from 'node:crypto'
import { Readable } from 'node:stream'
import type { Handlers } from '#/api/generated/server/handlers'
import { groupOf, type PartialList, sumDigests } from '#/api/runtime/heldRecords'
import type { Context } from '../context/context'

/** In characters. Takes no longer than a short request. */
const SLICE = 64 * 1024

interface Row {
  id: string
}

/** Gives a record or its JSON text, and nothing if it has been deleted meanwhile. */
type Read = (id: string) => object | string | undefined

/**
 * A list that is read while it is sent, a slice at a time. Read whole, a long one would keep
 * everybody else waiting, and fill the memory for as long as its reader takes.
 */
export class StoredList {
  private readonly rows: readonly Row[]
  private readonly read: Read
  private readonly page?: object

  /** `page` is what an answer in pages has beside its items. */
  constructor(rows: readonly Row[], read: Read, page?: object) {
    this.rows = rows
    this.read = read
    this.page = page
  }

  static of(records: readonly Row[]) {
    const byId = new Map(records.map((record) => [record.id, record]))
    return new StoredList(records, (id) => byId.get(id))
  }

  /** `held`, the header in which the app tells what it has of the list, leaves that out. */
  stream(takeTurn: () => Promise<void>, held?: string): Readable {
    const { rows, page } = this
    const print = ({ id }: Row) => {
      const record = this.read(id)
      return typeof record === 'object' ? JSON.stringify(record) : record
    }
    const slices = held && !page ? cutUnheld(rows, print, held) : cut(rows, print, page)
    return Readable.from(inTurns(slices, takeTurn))
  }
}

async function* inTurns(slices: Iterable<string>, takeTurn: () => Promise<void>) {
  for (const slice of slices) {
    if (slice) yield slice
    await takeTurn()
  }
}

type Print<Each extends Row> = (row: Each) => string | undefined

function* cut<Each extends Row>(rows: readonly Each[], print: Print<Each>, page?: object) {
  let slice = page ? `${JSON.stringify(page).slice(0, -1)},"items":[` : '['
  let separator = ''
  for (const row of rows) {
    const record = print(row)
    if (record === undefined) continue
    slice += separator + record
    separator = ','
    if (slice.length < SLICE) continue
    yield slice
    slice = ''
  }
  yield slice + (page ? ']}' : ']')
}

/** Reads the list twice: which groups of records have changed is only known at its end. */
function* cutUnheld(rows: readonly Row[], print: Print<Row>, held: string) {
  const [stamp, ...heldSums] = held.split(' ')
  const digestOf = (text: string) => Number.parseInt(hash('sha1', stamp + text).slice(0, 10), 16)
  const listed: { id: string; place: number; digest: number }[] = []
  let length = 0
  for (const { id } of rows) {
    const text = print({ id })
    if (text === undefined) continue
    listed.push({ id, place: listed.length, digest: digestOf(text) })
    length += text.length
    if (length < SLICE) continue
    yield ''
    length = 0
  }
  const changedGroups = sumDigests(listed, heldSums.length).flatMap((sum, group) =>
    sum.toString(36) === heldSums[group] ? [] : group,
  )
  const changed = new Set(changedGroups)
  const unheld = listed.filter(({ id }) => changed.has(groupOf(id, heldSums.length)))
  // Deleted since the first reading.
  let missing = 0
  const printItem: Print<(typeof listed)[0]> = ({ id, place }) => {
    const text = print({ id })
    if (!text) missing++
    return text && `[${place - missing},${digestOf(text)},${text}]`
  }
  yield* cut(unheld, printItem, { changedGroups } satisfies Partial<PartialList>)
}

type Handler<Name extends keyof Handlers<Context>> = Handlers<Context>[Name]

/** The contract's handlers, with this way to answer. */
export type ServerHandlers = {
  [Name in keyof Handlers<Context>]: (
    ...request: Parameters<Handler<Name>>
  ) => ReturnType<Handler<Name>> | StoredList | Promise<StoredList>
}
