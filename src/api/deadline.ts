import type { FetchAPI } from './runtime/configuration'

const PATIENCE = 120_000

/** For an answer that has begun: years of workouts take their time over a bad connection. */
const PATIENCE_FOR_REST = 300_000

/**
 * Gives up a request whose connection has died unnoticed, be it in the middle of the answer. Android
 * would wait for ever, and so would everything that is to be sent after it.
 */
export const withDeadline =
  (fetchApi: FetchAPI): FetchAPI =>
  async (url, init) => {
    const { signal } = init
    const ending = new AbortController()
    const end = () => ending.abort(signal?.reason)
    signal?.addEventListener('abort', end)
    const endIn = (time: number) =>
      setTimeout(() => ending.abort(new Error('No answer in time')), time)
    // A photo may take longer over a bad connection, and nothing waits behind it.
    let deadline = init.body instanceof FormData ? undefined : endIn(PATIENCE)
    try {
      const answer = await fetchApi(url, { ...init, signal: ending.signal })
      clearTimeout(deadline)
      deadline = endIn(PATIENCE_FOR_REST)
      // Phones have answers of their own kind, which nobody would recognize as refusals.
      return new Response((await answer.text()) || null, answer)
    } finally {
      clearTimeout(deadline)
      signal?.removeEventListener('abort', end)
    }
  }
