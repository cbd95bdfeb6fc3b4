import { jwtDecode } from 'jwt-decode'
import {
  Api,
  configureApi,
  type OnboardingResponse,
  refusalOf,
  SessionEndedError,
  type SocialAuthDto,
  withDeadline,
  withWriteKeys,
} from '#/api'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { device } from '#/platform/device'
import { files } from '#/platform/files'
import { EnvConfig } from '#/services/config'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { setOwner } from '#/services/storage/owners'
import { DATE_IN_MILIS } from '#/utils/dates'
import { Emitter } from '#/utils/emitter'
import { useAuthStore } from './authStore'
import { getTokenRole, Role } from './roles'

interface SessionEvents {
  signedIn: SocialAuthDto
  onboarded: OnboardingResponse
  /** The backend takes neither token any more, so the user has to sign in again, if they can. */
  refused: { isDeleted: boolean }
}

/** For the owners of what comes with an account: reminders, weights and the like. */
export const sessionEvents = new Emitter<SessionEvents>()

let session = new AbortController()
let user = signedInUser()
let renewal: Promise<void> | undefined

/** Ends every request that was made with the session's token: its answer would reach the next user. */
export function endSession() {
  session.abort(new SessionEndedError())
  session = new AbortController()
  user = undefined
}

/** Aborted when the present user leaves. For work that goes on after an `await` of its own. */
export const sessionSignal = () => session.signal

useAuthStore.subscribe(() => {
  const next = signedInUser()
  if (user && user !== next) {
    // Another window of the app has signed out. What this one holds in memory is the old user's.
    endSession()
    app.restart()
  } else setOwner(next ?? '')
  user = next
})

export function signedInUser(token = useAuthStore.getState().token) {
  try {
    return token ? jwtDecode(token.token).sub : undefined
  } catch {
    // A damaged token ends at the backend, not here, where it would keep the app from starting.
    return undefined
  }
}

/** Renews the token pair; callers that ask at the same time share one request. */
export function refreshToken(): Promise<void> {
  const stored = useAuthStore.getState().token?.refreshToken
  if (!stored) return Promise.reject('No refresh token')
  renewal ??= requestToken(stored).finally(() => {
    renewal = undefined
  })
  return renewal
}

async function requestToken(stored: string) {
  try {
    const renewed = await Api.Account.accountTokenRefreshPost(stored)
    const hours = Math.trunc((renewed.expires - Date.now()) / DATE_IN_MILIS.ONE_HOUR)
    logger.info('Token refreshed. Expires in', hours, 'hours.')
    const role = getTokenRole(renewed.token)
    if (role === Role.Admin) analytics.setEnabled(false)
    analytics.setUserProperties({ account_type: role })
    useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: renewed })
  } catch (failure) {
    const isRefused = failure instanceof Response && failure.status === 401
    const refusal = isRefused ? await refusalOf(failure) : undefined
    // Another window of the app was faster, and its token has arrived here.
    if (isRefused && useAuthStore.getState().token?.refreshToken !== stored) return
    errorReporter.capture(failure)
    if (isRefused) sessionEvents.emit('refused', { isDeleted: refusal?.code === 'account_deleted' })
    throw failure
  }
}

/**
 * Every exchange with the backend. A request refused for its access token is sent once more with a
 * fresh one, unseen by its caller.
 */
async function exchange(url: string, init: RequestInit): Promise<Response> {
  const sent = new Headers(init.headers).get('Authorization')
  const answer = await request(url, init)
  if (!sent || answer.status !== 401 || url.includes('/Account/token/')) return answer
  try {
    // Another request may have renewed the token while this one was under way.
    if (sent === authorization()) await refreshToken()
  } catch {
    return answer
  }
  const headers = new Headers(init.headers)
  headers.set('Authorization', authorization())
  return request(url, { ...init, headers })
}

/** What the user has changed, and the backend has not answered yet. */
const writes = new Set<Promise<unknown>>()

export const writesAnswered = () => Promise.allSettled(writes)

function send(url: string, init: RequestInit): Promise<Response> {
  const answer = exchange(url, init)
  if (init.method === 'GET') return answer
  const end = () => void writes.delete(answer)
  writes.add(answer)
  answer.then(end, end)
  return answer
}

const authorization = () => `Bearer ${useAuthStore.getState().token?.token}`

const fetchInTime = withDeadline((url, init) => fetch(url, init))

/** Phones have a `fetch` of their own kind (Expo 58), whose aborts nobody would recognize. */
async function request(url: string, init: RequestInit): Promise<Response> {
  try {
    init.signal?.throwIfAborted()
    const answer = await fetchInTime(url, init)
    init.signal?.throwIfAborted()
    return answer
  } catch (failure) {
    init.signal?.throwIfAborted()
    throw failure
  }
}

configureApi({
  basePath: EnvConfig.API_URL,
  accessToken: () => useAuthStore.getState().token?.token,
  session: sessionSignal,
  appVersion: () => device.build.appVersion,
  language: () => i18n.locale,
  formFile: files.formFile,
  fetchApi: withWriteKeys(send),
})
