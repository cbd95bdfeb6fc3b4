import { Api, configureApi, type OnboardingResponse, type SocialAuthDto } from '#/api'
import { analytics } from '#/platform/analytics'
import { device } from '#/platform/device'
import { files } from '#/platform/files'
import { EnvConfig } from '#/services/config'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { Emitter } from '#/utils/emitter'
import { useAuthStore } from './authStore'
import { getTokenRole, Role } from './roles'

/** A request was under way when its session ended. */
export class SessionEndedError extends Error {
  override readonly name = 'SessionEndedError'
}

interface SessionEvents {
  signedIn: SocialAuthDto
  onboarded: OnboardingResponse
  /** The backend takes neither token any more, so the user has to sign in again. */
  refused: undefined
}

/** For the owners of what comes with an account: reminders, weights and the like. */
export const sessionEvents = new Emitter<SessionEvents>()

let session = new AbortController()
let running: Promise<void> | undefined

/** Ends every request that was made with the session's token: its answer would reach the next user. */
export function endSession() {
  session.abort(new SessionEndedError('The session has ended.'))
  session = new AbortController()
  running = undefined
}

/** Renews the token pair; callers that ask at the same time share one request. */
export function refreshToken(): Promise<void> {
  const stored = useAuthStore.getState().token?.refreshToken
  if (!stored) return Promise.reject('No refresh token')
  running ??= requestToken(stored).finally(() => {
    running = undefined
  })
  return running
}

async function requestToken(stored: string) {
  try {
    const renewed = await Api.Account.accountTokenRefreshPost(stored)
    const hours = Math.trunc((new Date(renewed.expires).getTime() - Date.now()) / 3_600_000)
    logger.info('Token refreshed. Expires in', hours, 'hours.')
    const role = getTokenRole(renewed.token)
    if (role === Role.Admin) analytics.setEnabled(false)
    analytics.setUserProperties({ account_type: role })
    useAuthStore.dispatch({ type: '@auth/REFRESH_TOKEN_SUC', payload: renewed })
  } catch (failure) {
    if (!(failure instanceof SessionEndedError)) errorReporter.capture(failure)
    if (failure instanceof Response && failure.status === 401) {
      sessionEvents.emit('refused', undefined)
    }
    throw failure
  }
}

/**
 * Every exchange with the backend. A request refused for its access token is sent once more with a
 * fresh one, unseen by its caller.
 */
async function exchange(url: string, init: RequestInit): Promise<Response> {
  const answer = await fetchInSession(url, init)
  const sent = authorization(init)
  if (answer.status !== 401 || !sent || url.includes('/Account/token/')) return answer
  try {
    // Another request may have renewed the token while this one was under way.
    if (sent === currentAuthorization()) await refreshToken()
  } catch {
    return answer
  }
  const headers = new Headers(init.headers)
  headers.set('Authorization', currentAuthorization())
  return fetchInSession(url, { ...init, headers })
}

/** The signal also ends an answer that is still on its way when the session is over. */
const fetchInSession = (url: string, init: RequestInit) =>
  fetch(url, authorization(init) ? { ...init, signal: session.signal } : init)

const authorization = (init: RequestInit) => new Headers(init.headers).get('Authorization')
const currentAuthorization = () => `Bearer ${useAuthStore.getState().token?.token}`

configureApi({
  basePath: EnvConfig.API_URL,
  accessToken: () => useAuthStore.getState().token?.token,
  appVersion: () => device.build.appVersion,
  formFile: files.formFile,
  fetchApi: exchange,
})
