import { GoogleSignin } from '@react-native-google-signin/google-signin'
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication'
import { randomUUID } from 'expo-crypto'
import { createURL } from 'expo-linking'
import { openAuthSessionAsync } from 'expo-web-browser'
import { crash } from '#/platform/crash'
import { isAndroid } from '#/platform/flags'
import { CodedError } from '../codedError'
import { APPLE_CANCELLED, type SignIn } from './types'
import { createWebFlow } from './webFlow'

const redirectUri = createURL('sign-in')

const webFlow = createWebFlow({
  redirectUri,
  newId: randomUUID,
  async visit(url, check) {
    await check()
    const result = await openAuthSessionAsync(url, redirectUri)
    return result.type === 'success' ? result.url : null
  },
})

let usesWebFlow = false

export const signIn: SignIn = {
  configure(settings) {
    usesWebFlow = Boolean(settings.identityUrl)
    webFlow.configure(settings)
  },
  google: {
    configure(settings) {
      GoogleSignin.configure(settings)
      webFlow.google.configure(settings)
    },
    async signIn(options) {
      if (usesWebFlow) return webFlow.google.signIn(options)
      // Android would take the last account again without asking.
      if (isAndroid) await GoogleSignin.signOut().catch(crash.capture)
      return GoogleSignin.signIn(options)
    },
    async signOut() {
      if (!usesWebFlow) await GoogleSignin.signOut()
    },
    async revokeAccess() {
      if (!usesWebFlow) await GoogleSignin.revokeAccess()
    },
  },
  // Apple has no sign-in of its own on Android.
  apple: {
    signIn: () => (usesWebFlow || isAndroid ? webFlow.apple.signIn() : signInWithApple()),
  },
}

async function signInWithApple() {
  try {
    const { FULL_NAME, EMAIL } = AppleAuthenticationScope
    const { identityToken } = await signInAsync({ requestedScopes: [FULL_NAME, EMAIL] })
    return { token: identityToken }
  } catch (failure) {
    if (failure instanceof Error && 'code' in failure && failure.code === 'ERR_REQUEST_CANCELED') {
      throw new CodedError(APPLE_CANCELLED, 'Sign-in was cancelled')
    }
    throw failure
  }
}
