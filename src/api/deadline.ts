import { isPage } from '#/utils/pages'
import { NoAnswerError } from './noAnswerError'
import type { FetchAPI } from './runtime/configuration'

const PATIENCE = 60_000

/** Photos, and the rest of a long history, take their time over a bad connection. */
const LONG_PATIENCE = 300_000

const underWay = new Set<AbortController>()

/**
 * For a user who is kept waiting from now on: gives the function that ends it. What was under way
 * before goes on, unless nothing else is left to wait for.
 */
export function startWaiting() {
  const before = new Set(underWay)
  return () => {
    const since = [...underWay].filter((request) => !before.has(request))
    const waitedFor = since.length > 0 ? since : underWay
    for (const ending of waitedFor) ending.abort(new Error('Given up by the user'))
  }
}

/**
 * Gives up a request whose connection has died unnoticed, be it in the middle of the answer. Android
 * would wait for ever (React Native 0.88), and so would everything that is to be sent after it.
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
    let deadline = endIn(init.body instanceof FormData ? LONG_PATIENCE : PATIENCE)
    underWay.add(ending)
    try {
      const answer = await fetchApi(url, { ...init, signal: ending.signal })
      clearTimeout(deadline)
      deadline = endIn(LONG_PATIENCE)
      const whole = await readWhole(answer)
      // A page with another status is a proxy's refusal, and counts as one.
      if ((whole.ok || whole.status === 401) && isPage(whole)) {
        throw new Error("A network's login page has answered")
      }
      return whole
    } catch (failure) {
      const { message } = ending.signal.aborted ? ending.signal.reason : (failure as Error)
      throw new NoAnswerError(message, { cause: failure })
    } finally {
      clearTimeout(deadline)
      underWay.delete(ending)
      signal?.removeEventListener('abort', end)
    }
  }

async function readWhole(answer: Response): Promise<Response> {
  // Phones have answers of their own kind (Expo 58), which nobody would recognize as refusals.
  if (answer.constructor !== Response) return new Response((await answer.text()) || null, answer)
  // As a text it would be decoded twice, which takes a browser long with years of workouts.
  const body = await answer.arrayBuffer()
  return new Response(body.byteLength > 0 ? body : null, answer)
}
