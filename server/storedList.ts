import type { Handlers } from '#/api/generated/server/handlers'
import type { Context } from './context'

/**
 * A list answered in the very text in which its records are stored. A long one takes several times
 * longer to parse and write again than to read.
 */
export class StoredList {
  readonly json: string

  constructor(records: string[]) {
    this.json = `[${records.join(',')}]`
  }
}

type Handler<Name extends keyof Handlers<Context>> = Handlers<Context>[Name]

/** The contract's handlers, with this way to answer. */
export type ServerHandlers = {
  [Name in keyof Handlers<Context>]: (
    ...request: Parameters<Handler<Name>>
  ) => ReturnType<Handler<Name>> | StoredList
}
