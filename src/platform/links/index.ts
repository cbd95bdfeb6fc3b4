import { addEventListener, clearInitialURL, getInitialURL, getLinkingURL } from 'expo-linking'
import { AppState, type AppStateStatus } from 'react-native'
import { crash } from '#/platform/crash'
import { isIOS } from '#/platform/flags'
import type { Links } from './types'

// iOS may take its window from an app in the background. The app then draws its screens anew, and would
// follow the link of its start once more.
let wasInFront = false
function forgetFollowed(state: AppStateStatus) {
  // A start begins in the background as well, with a link that nobody has followed yet.
  if (state === 'background' && wasInFront) clearInitialURL()
  wasInFront = state !== 'background'
}
if (isIOS) AppState.addEventListener('change', forgetFollowed)

export const links: Links = {
  async getInitialURL() {
    const url = getLinkingURL()
    // On iOS React Native goes on naming the link of the app's first window. On Android it also names one that
    // `app.restart` has cleared, and Expo one whose window was closed (React Native 0.88, Expo 58).
    if (isIOS || !url) return url
    return getInitialURL().catch((failure) => {
      crash.capture(failure)
      return null
    })
  },
  onUrl(listener) {
    const subscription = addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
