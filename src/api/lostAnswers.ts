import { randomId } from '#/utils/ids'
import type { FetchAPI } from './runtime/configuration'
import { WRITE_KEY } from './runtime/route'

/** Later on, the same values are a new record. */
const PATIENCE = 120_000

interface Unanswered {
  body: string
  key: string
  at: number
}

/** By address. */
const unanswered = new Map<string, Unanswered>()

/**
 * When a connection breaks, nobody knows whether the backend has stored what was sent. Whoever then
 * saves the same again means the same record: it goes out under its first key, which the backend
 * remembers, so that nothing is there twice.
 */
export const withWriteKeys =
  (fetchApi: FetchAPI): FetchAPI =>
  async (url, init) => {
    const { method, body } = init
    if (method !== 'POST' || typeof body !== 'string') return fetchApi(url, init)
    const lost = unanswered.get(url)
    const isSame = lost?.body === body && Date.now() - lost.at < PATIENCE
    const key = isSame ? lost.key : randomId()
    const headers = new Headers(init.headers)
    headers.set(WRITE_KEY, key)
    let isAnswered = false
    try {
      const answer = await fetchApi(url, { ...init, headers })
      isAnswered = answer.status < 500
      return answer
    } finally {
      if (isAnswered) unanswered.delete(url)
      else unanswered.set(url, { body, key, at: isSame ? lost.at : Date.now() })
    }
  }
