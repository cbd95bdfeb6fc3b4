import { randomId } from '#/utils/ids'
import type { BaseAPI } from './runtime/baseApi'
import type { FetchAPI } from './runtime/configuration'
import { WRITE_ATTEMPT, WRITE_KEY } from './runtime/route'

/** Long after the last attempt, the same values are a new record. */
const PATIENCE = 120_000

/** The writes that may be stored or not, by address and body. */
const unanswered = new Map<string, { key: string; at: number }>()

let attempts = 0

/** Attempts are counted anew by every start and every window of the app. */
let thisRun: string | undefined

/**
 * When a connection breaks, nobody knows whether the backend has stored what was sent. Whoever then
 * saves the same again means the same record: it goes out under its first key, which the backend
 * remembers, so that nothing is there twice.
 */
export const withWriteKeys =
  (fetchApi: FetchAPI): FetchAPI =>
  async (url, init) => {
    const { method, body } = init
    const isEdit = method === 'PUT'
    const isNew = method === 'POST' && typeof body === 'string'
    if (!isEdit && !isNew) return fetchApi(url, init)
    const headers = new Headers(init.headers)
    headers.set(WRITE_ATTEMPT, String(++attempts))
    if (isEdit) {
      // An edit names what it sets: the backend only has to know which one is the later.
      thisRun ??= randomId()
      headers.set(WRITE_KEY, thisRun)
      return fetchApi(url, { ...init, headers })
    }
    const write = `${url} ${body}`
    const known = unanswered.get(write)
    const isSame = known && Date.now() - known.at < PATIENCE
    const key = isSame ? known.key : (headers.get(WRITE_KEY) ?? randomId())
    headers.set(WRITE_KEY, key)
    let isAnswered = false
    try {
      const answer = await fetchApi(url, { ...init, headers })
      isAnswered = answer.status < 500
      return answer
    } finally {
      if (isAnswered) forget(key)
      else unanswered.set(write, { key, at: Date.now() })
    }
  }

/** Also for what a form has sent under the key before: the same once more would be another record. */
function forget(key: string) {
  for (const [write, attempt] of unanswered) if (attempt.key === key) unanswered.delete(write)
}

/**
 * For a form, which knows better: all that it creates under its key is one record, also when the
 * user has changed something before the next attempt.
 */
export function underKey<Operations extends BaseAPI>(operations: Operations, key?: string) {
  if (!key) return operations
  return operations.withPreMiddleware(async ({ url, init }) => {
    const headers = new Headers(init.headers)
    headers.set(WRITE_KEY, key)
    return { url, init: { ...init, headers } }
  })
}
