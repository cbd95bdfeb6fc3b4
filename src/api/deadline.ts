import type { FetchAPI } from './runtime/configuration'

const PATIENCE = 120_000

/**
 * Gives up a request whose connection has died unnoticed. Android would wait for its answer for ever,
 * and so would everything that is to be sent after it.
 */
export const withDeadline =
  (fetchApi: FetchAPI): FetchAPI =>
  async (url, init) => {
    // A photo may take longer over a bad connection, and nothing waits behind it.
    if (init.body instanceof FormData) return fetchApi(url, init)
    const { signal } = init
    const ending = new AbortController()
    const end = () => ending.abort(signal?.reason)
    signal?.addEventListener('abort', end)
    const deadline = setTimeout(() => ending.abort(new Error('No answer in time')), PATIENCE)
    try {
      return await fetchApi(url, { ...init, signal: ending.signal })
    } finally {
      clearTimeout(deadline)
      signal?.removeEventListener('abort', end)
    }
  }
