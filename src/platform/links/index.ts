import { addEventListener, clearInitialURL, getInitialURL, getLinkingURL } from 'expo-linking'
import { AppState, type AppStateStatus } from 'react-native'
import { crash } from '#/platform/crash'
import { isIOS } from '#/platform/flags'
import type { Links } from './types'

// iOS may take its window from an app in the background, which then draws its screens anew, though not for a
// link that it has followed long ago.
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
    // React Native goes on naming the link of an app's first window.
    if (isIOS) return url
    // Android names it again after `app.restart`, which has forgotten it.
    if (!url) return null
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
