/*
 * Sends each sign-in either to the native packages or, when the settings hold an `identityUrl`, to
 * the web flow in an auth session. The choice is made anew at each call, so `configure` has to run
 * before `google.configure`: otherwise the clients go to Google's package and the web flow never
 * gets them.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin'
import { randomUUID } from 'expo-crypto'
import { openAuthSessionAsync } from 'expo-web-browser'
import { crash } from '#/platform/crash'
import { isAndroid } from '#/platform/flags'
import { signInWithApple } from './apple'
import type { SignIn, SignInSettings } from './types'
import { createWebFlow } from './webFlow'

/** The backend returns to this very address only. */
const redirectUri = 'trenvo://sign-in'

const webFlow = createWebFlow({
  redirectUri,
  newId: randomUUID,
  async visit(url, check) {
    // Before the session opens: if the backend does not answer, this rejects and no page appears.
    await check()
    const result = await openAuthSessionAsync(url, redirectUri)
    // Other outcomes, such as a dismissed session, become null, which the web flow takes for a
    // cancellation.
    return result.type === 'success' ? result.url : null
  },
})

let settings: SignInSettings = {}

export const signIn: SignIn = {
  configure(given) {
    settings = given
    // The web flow keeps settings of its own, and both sides have to agree on `identityUrl`.
    webFlow.configure(given)
  },
  google: {
    configure(clients) {
      // Without a client of its own, Google's package reports an error on iOS (google-signin 17).
      if (settings.identityUrl) webFlow.google.configure(clients)
      else GoogleSignin.configure(clients)
    },
    async signIn(options) {
      if (settings.identityUrl) return webFlow.google.signIn(options)
      // Android would take the last account again without asking.
      if (isAndroid) await GoogleSignin.signOut().catch(crash.capture)
      return GoogleSignin.signIn(options)
    },
    async signOut() {
      if (!settings.identityUrl) await GoogleSignin.signOut()
    },
    async revokeAccess() {
      if (!settings.identityUrl) await GoogleSignin.revokeAccess()
    },
  },
  apple: {
    signIn: () => (settings.identityUrl ? webFlow.apple.signIn() : signInWithApple(settings)),
  },
}
