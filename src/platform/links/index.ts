import { addEventListener, getInitialURL, getLinkingURL } from 'expo-linking'
import { crash } from '#/platform/crash'
import type { Links } from './types'

export const links: Links = {
  async getInitialURL() {
    // The system names it again after `app.restart`, which has forgotten it.
    if (!getLinkingURL()) return null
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
