import { randomId } from '#/utils/ids'
import { openRescue } from './rescue'
import type { Conflict } from './types'

/** What somebody has written, and what they started from. */
export type Work = Omit<Conflict, 'stored'>

/**
 * What a page that is left could not save of the snapshots that are joined. Another page takes it over: a
 * window that stays open, or the next one.
 */
export function openUnfinished(database: string) {
  const rescue = openRescue(`${database}-unjoined:`)
  const page = randomId()
  const ownKey = (name: string) => `${name}/${page}`
  const keys = () => rescue.read().map(([key]) => key)
  let found: string[] = []

  return {
    leave(works: Map<string, Work>) {
      rescue.keep([...works].map(([name, work]) => [ownKey(name), JSON.stringify(work)]))
      found = keys()
    },

    /** Whether another page has taken what this one had left. */
    isTaken: (name: string) => found.includes(ownKey(name)) && !keys().includes(ownKey(name)),

    /** What can't be brought in, such as a newer version's, stays for a page that can. */
    take(name: string, bringIn: (work: Work) => void) {
      for (const [key, text = ''] of rescue.read()) {
        if (!key.startsWith(`${name}/`) || key === ownKey(name)) continue
        try {
          bringIn(JSON.parse(text))
          rescue.release(key)
        } catch (failure) {
          reportError(failure)
        }
      }
    },

    release: (name: string) => rescue.release(ownKey(name)),
  }
}
