import type { Maybe } from '../common'

export interface SignInSettings {
  /** Address of the backend's own sign-in pages; empty: those of Apple and Google. */
  identityUrl?: string
  /** How the app's web flow is registered with Apple. */
  appleClientId?: string
  /** For Android: a web address to which that registration lets Apple return. */
  appleRedirectUri?: string
  /** The language in which the backend's pages are to speak. */
  language?(): string
}

export type GoogleResult =
  { type: 'cancelled' } | { type: 'success'; data: { idToken: Maybe<string> } }

export interface SignIn {
  configure(settings: SignInSettings): void
  google: {
    configure(settings: {
      webClientId?: string
      iosClientId?: string
      offlineAccess: boolean
    }): void
    signIn(options?: { loginHint?: string }): Promise<GoogleResult>
    signOut(): Promise<void>
    revokeAccess(): Promise<void>
  }
  apple: {
    /** Rejects with `code` 1000 when the user backs out. */
    signIn(): Promise<{ token: Maybe<string> }>
  }
}

/** Apple's own sign-in on a phone. */
export type SignInWithApple = (settings: SignInSettings) => Promise<{ token: Maybe<string> }>

export const APPLE_CANCELLED = 1000
/** The `code` of a sign-in whose page was not shown, because the backend does not answer. */
export const PAGE_UNREACHABLE = 'page_unreachable'
