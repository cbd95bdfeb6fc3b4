import { addEventListener, getInitialURL } from 'expo-linking'
import { crash } from '#/platform/crash'
import type { Links } from './types'

export const links: Links = {
  getInitialURL: () =>
    getInitialURL().catch((failure) => {
      crash.capture(failure)
      return null
    }),
  onUrl(listener) {
    const subscription = addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
