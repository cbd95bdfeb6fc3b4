/*
 * Reads the system's colour scheme and follows its changes. Both ways pass through named, so
 * anything but "dark", null included, reaches callers as "light".
 */
import { Appearance } from 'react-native'
import type { App, ColorScheme } from './types'

function named(scheme: string | null | undefined): ColorScheme {
  return scheme === 'dark' ? 'dark' : 'light'
}

export const appearance: Pick<App, 'colorScheme' | 'onColorScheme'> = {
  colorScheme: () => named(Appearance.getColorScheme()),
  onColorScheme(listener) {
    const subscription = Appearance.addChangeListener((change) => {
      listener(named(change.colorScheme))
    })
    return () => subscription.remove()
  },
}
