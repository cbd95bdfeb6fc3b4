import { Readable } from 'node:stream'
import type { Handlers } from '#/api/generated/server/handlers'
import type { Context } from './context'

/** In characters. Takes no longer than a short request. */
const SLICE = 64 * 1024

/**
 * A list that is read while it is sent, a slice at a time. Read whole, a long one would keep
 * everybody else waiting, and fill the memory for as long as its reader takes.
 */
export class StoredList {
  private readonly slices: Iterable<string>

  /** `page` is what an answer in pages has beside its items. */
  constructor(rows: Row[], read: Read, page?: object) {
    this.slices = cut(rows, read, page)
  }

  stream(takeTurn: () => Promise<void>): Readable {
    return Readable.from(inTurns(this.slices, takeTurn))
  }
}

async function* inTurns(slices: Iterable<string>, takeTurn: () => Promise<void>) {
  for (const slice of slices) {
    yield slice
    await takeTurn()
  }
}

interface Row {
  id: string
}

/** Gives a record or its JSON text, and nothing if it has been deleted meanwhile. */
type Read = (id: string) => object | string | undefined

function* cut(rows: Row[], read: Read, page?: object) {
  let slice = page ? `${JSON.stringify(page).slice(0, -1)},"items":[` : '['
  let separator = ''
  for (const { id } of rows) {
    const record = read(id)
    if (record === undefined) continue
    slice += separator + (typeof record === 'string' ? record : JSON.stringify(record))
    separator = ','
    if (slice.length < SLICE) continue
    yield slice
    slice = ''
  }
  yield slice + (page ? ']}' : ']')
}

type Handler<Name extends keyof Handlers<Context>> = Handlers<Context>[Name]

/** The contract's handlers, with this way to answer. */
export type ServerHandlers = {
  [Name in keyof Handlers<Context>]: (
    ...request: Parameters<Handler<Name>>
  ) => ReturnType<Handler<Name>> | StoredList | Promise<StoredList>
}
