import { afterAll, afterEach, vi } from 'vitest'
import { configureApi } from '#/api'
import { useAuthStore } from '#/auth/authStore'
import { endSession } from '#/auth/session'
import { useUserStore } from '#/auth/userStore'
import { type Person, startTestBackend } from '../../server/testing/backend'

type Handler = (send: () => Promise<Response>) => Promise<Response>

/** The stores against a real backend, over a line that the test can cut and delay. */
export async function startTestSession() {
  const backend = await startTestBackend()
  const realFetch = fetch
  const rules = new Map<RegExp, Handler>()
  /** As "GET /chat/1/messages?x=y". */
  const requests: string[] = []
  let people = 0

  configureApi({ basePath: backend.url })
  vi.stubGlobal('fetch', (url: string, init?: RequestInit) => {
    const request = `${init?.method} ${url.replace(backend.url, '')}`
    const send = () => realFetch(url, init)
    requests.push(request)
    const [pattern, handle] = [...rules].find(([pattern]) => pattern.test(request)) ?? []
    if (pattern) rules.delete(pattern)
    return handle ? handle(send) : send()
  })
  afterEach(() => rules.clear())
  afterAll(backend.stop)

  return {
    backend,
    requests,
    signUp: (role?: string) => backend.signUp(`person${++people}`, role),

    signIn({ auth }: Person) {
      endSession()
      useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: auth.token })
      useUserStore.getState().setUser(auth.user)
      requests.length = 0
    },

    /** The next such request never reaches the backend. */
    cut: (pattern: RegExp) => rules.set(pattern, () => Promise.reject(new TypeError('offline'))),

    /** The next such request is given up here, and reaches the backend when the test lets it. */
    delay(pattern: RegExp) {
      const sent = Promise.withResolvers<() => Promise<Response>>()
      rules.set(pattern, (send) => {
        sent.resolve(send)
        return Promise.reject(new TypeError('offline'))
      })
      return { deliver: () => sent.promise.then((send) => send()) }
    },

    /** The backend handles the next such request, but its answer waits for the test. */
    hold(pattern: RegExp) {
      const handled = Promise.withResolvers<void>()
      const gate = Promise.withResolvers<void>()
      rules.set(pattern, async (send) => {
        const answer = await send()
        handled.resolve()
        await gate.promise
        return answer
      })
      return {
        handled: handled.promise,
        release: () => gate.resolve(),
        lose: () => gate.reject(new TypeError('offline')),
      }
    },
  }
}
