import { appleAuthAndroid } from '@invertase/react-native-apple-authentication'
import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto'
import { CodedError } from '../codedError'
import { APPLE_CANCELLED, type SignInWithApple } from './types'
import { requireNonce } from './webFlow'

/**
 * Apple's page returns to web addresses only, so the package shows it in a web view, takes the
 * answer on its way there and compares the state.
 */
export const signInWithApple: SignInWithApple = async ({ appleClientId, appleRedirectUri }) => {
  const nonce = randomUUID()
  appleAuthAndroid.configure({
    clientId: appleClientId ?? '',
    redirectUri: appleRedirectUri ?? '',
    scope: appleAuthAndroid.Scope.ALL,
    state: randomUUID(),
    nonce,
    // Else the page lies beneath the clock and the buttons (react-native-apple-authentication 2.5).
    fullScreen: false,
  })
  const { id_token: token } = await appleAuthAndroid.signIn().catch((failure) => {
    const isCancelled = failure.message === appleAuthAndroid.Error.SIGNIN_CANCELLED
    throw isCancelled ? new CodedError(APPLE_CANCELLED, 'Sign-in was cancelled') : failure
  })
  if (!token) return { token: null }
  // Apple got the nonce's hash.
  requireNonce(token, await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce))
  return { token }
}
