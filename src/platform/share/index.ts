import { shareAsync } from 'expo-sharing'
import { Share as ShareSheet } from 'react-native'
import { crash } from '#/platform/crash'
import type { Share } from './types'

export const share: Share = {
  /** Android's sheet takes either a text, which has to hold the link, or a file. */
  async open({ title, message, url, file }) {
    try {
      if (file) await shareAsync(file, { dialogTitle: title })
      else await ShareSheet.share({ title, message: [message, url].filter(Boolean).join('\n') })
      return 'shared'
    } catch (failure) {
      crash.capture(failure)
      return 'unavailable'
    }
  },
}
