import { v5 } from 'uuid'
import type { PublicProfileBaseDto } from '#/api/generated/social'
import { randomId } from '#/utils/ids'
import type { Database } from '../database/database'
import type { Secrets } from '../host/secrets'
import type { Settings } from '../host/settings'
import type { Realtime } from '../realtime/realtime'
import { Refusal } from '../utils/refusal'
import type { Account } from './account'
import type { Events } from './events'

/** Who acts on an event, in this order and in the transaction of what caused it. */
export type Listeners = {
  [Name in keyof Events]: ((event: Events[Name], context: Context) => void)[]
}

/** What lives as long as the backend. */
export interface Services {
  database: Database
  settings: Settings
  secrets: Secrets
  realtime: Realtime
  listeners: Listeners
  /** Address under which the caller's app reaches the backend, without a slash at the end. */
  publicUrl: string
  clock: () => number
}

/** What an operation knows of its request. */
export interface Context extends Services {
  now: number
  /** Who calls. Operations that work without a login refuse those without one by asking. */
  readonly user: Account
  loginId?: string
  /** Of the users whom the answer names: lists name the same few again and again. */
  profiles: Map<string, PublicProfileBaseDto>
  /** For a new record. A form that is saved again gets the same one, and replaces its first. */
  newId(): string
  announce<Name extends keyof Events>(name: Name, event: Events[Name]): void
  /**
   * Does long work in turns with other users. What is left after the first turn is done before the
   * answer, in transactions of its own.
   */
  doInTurns(work: Iterator<unknown>): void
}

/** In milliseconds. Most work ends in the first turn. Others may have to wait for several of the next. */
const [FIRST_TURN, TURN] = [50, 20]

/** Tells whether the work is done. */
function takeTurn(work: Iterator<unknown>, length = TURN): boolean {
  const end = performance.now() + length
  do if (work.next().done) return true
  while (performance.now() < end)
  return false
}

export async function finish(
  { database }: Services,
  unfinished: Iterable<Iterator<unknown>>,
  pause: () => Promise<void>,
) {
  for (const work of unfinished) {
    do await pause()
    while (!database.transaction(() => takeTurn(work)))
  }
}

interface Origin {
  /** See `newId`. */
  key?: string
  loginId?: string
  /** Gets the work that the request has to `finish`. Without a request, nobody waits for a turn. */
  unfinished?: Iterator<unknown>[]
}

export function createContext(
  services: Services,
  account: Account | undefined,
  { key, loginId, unfinished }: Origin = {},
): Context {
  let made = 0
  const context: Context = {
    ...services,
    now: services.clock(),
    loginId,
    get user() {
      if (!account) throw new Refusal('unauthorized')
      return account
    },
    profiles: new Map(),
    // In the caller's namespace: a key must not lead to somebody else's record.
    newId: () => (account && key ? v5(`${key} ${++made}`, account.id) : randomId()),
    announce(name, event) {
      for (const react of services.listeners[name]) react(event, context)
    },
    doInTurns(work) {
      if (!unfinished) takeTurn(work, Number.POSITIVE_INFINITY)
      else if (unfinished.length > 0 || !takeTurn(work, FIRST_TURN)) unfinished.push(work)
    },
  }
  return context
}
