/*
 * Asks Apple's native sign-in for name and email but hands on only the identity token. A
 * cancellation becomes a `CodedError` with `APPLE_CANCELLED`, as in the web flow; other failures
 * pass through unchanged.
 */
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication'
import { CodedError } from '../codedError'
import { APPLE_CANCELLED, type SignInWithApple } from './types'

export const signInWithApple: SignInWithApple = async () => {
  const { FULL_NAME, EMAIL } = AppleAuthenticationScope
  const answer = await signInAsync({ requestedScopes: [FULL_NAME, EMAIL] }).catch((failure) => {
    const isCancelled = failure.code === 'ERR_REQUEST_CANCELED'
    throw isCancelled ? new CodedError(APPLE_CANCELLED, 'Sign-in was cancelled') : failure
  })
  return { token: answer.identityToken }
}
