import { jwtDecode } from 'jwt-decode'
import { CodedError } from '../codedError'
import type { Maybe } from '../common'
import { APPLE_CANCELLED, PAGE_UNREACHABLE, type SignIn, type SignInSettings } from './types'

/** What the flow needs of the device it runs on. */
export interface Browser {
  redirectUri: string
  newId(): string
  /**
   * Shows the page once `check` has resolved. Gives the address it returned to, or null when the
   * user closed it.
   */
  visit(url: string, check: () => Promise<void>): Promise<Maybe<string>>
}

const hostedPages = {
  apple: 'https://appleid.apple.com/auth/authorize',
  google: 'https://accounts.google.com/o/oauth2/v2/auth',
}

const hostedParameters = {
  apple: { response_type: 'code id_token', response_mode: 'fragment' },
  // Without the choice of an account, the next person at this browser gets the last one's.
  google: { response_type: 'id_token', scope: 'openid email profile', prompt: 'select_account' },
}

const cancellations = ['cancelled', 'user_cancelled_authorize', 'access_denied']

/** Apple's and Google's sign-in over a web page that returns to the app with an identity token. */
export function createWebFlow(browser: Browser): SignIn {
  let settings: SignInSettings = {}
  let googleClientId: string | undefined

  // The page opens before anything is awaited, or a browser would block it as an advertisement.
  async function requestToken(
    provider: 'apple' | 'google',
    parameters: Record<string, string | undefined>,
  ): Promise<Maybe<string>> {
    const state = browser.newId()
    const nonce = browser.newId()
    const { identityUrl } = settings
    const page = new URL(identityUrl ? `${identityUrl}/${provider}` : hostedPages[provider])
    const query = {
      ...(identityUrl ? { ui_locales: settings.language?.() } : hostedParameters[provider]),
      ...parameters,
      redirect_uri: browser.redirectUri,
      state,
      nonce,
    }
    for (const [name, value] of Object.entries(query)) {
      if (value) page.searchParams.set(name, value)
    }
    const returned = await browser.visit(page.href, async () => {
      if (identityUrl) await requireAnswer(`${identityUrl}/keys`)
    })
    return returned === null ? null : readToken(returned, { state, nonce })
  }

  return {
    configure(changed) {
      settings = changed
    },
    google: {
      configure({ webClientId }) {
        googleClientId = webClientId
      },
      async signIn(options) {
        const idToken = await requestToken('google', {
          client_id: googleClientId,
          login_hint: options?.loginHint,
        })
        return idToken ? { type: 'success', data: { idToken } } : { type: 'cancelled' }
      },
      // The flow keeps no grant: every sign-in asks anew.
      signOut: () => Promise.resolve(),
      revokeAccess: () => Promise.resolve(),
    },
    apple: {
      async signIn() {
        const token = await requestToken('apple', { client_id: settings.appleClientId })
        if (!token) throw new CodedError(APPLE_CANCELLED, 'Sign-in was cancelled')
        return { token }
      },
    },
  }
}

const PATIENCE = 10_000

async function requireAnswer(url: string) {
  const signal = AbortSignal.timeout(PATIENCE)
  const response = await fetch(url, { signal }).catch(() => undefined)
  if (!response?.ok) throw new CodedError(PAGE_UNREACHABLE, 'The sign-in page does not answer')
}

function readToken(address: string, sent: { state: string; nonce: string }): Maybe<string> {
  const answer = new URLSearchParams(new URL(address).hash.slice(1))
  const error = answer.get('error')
  if (error && cancellations.includes(error)) return null
  if (error) throw new CodedError('sign_in_refused', `Sign-in was refused: ${error}`)
  const token = answer.get('id_token')
  if (!token || answer.get('state') !== sent.state) {
    throw new CodedError('foreign_answer', 'The answer belongs to another sign-in')
  }
  requireNonce(token, sent.nonce)
  return token
}

export function requireNonce(token: string, nonce: string) {
  if (jwtDecode<{ nonce?: string }>(token).nonce !== nonce) {
    throw new CodedError('foreign_answer', 'The identity token belongs to another sign-in')
  }
}
