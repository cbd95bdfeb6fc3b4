import { shareAsync } from 'expo-sharing'
import { Share as ShareSheet } from 'react-native'
import { crash } from '#/platform/crash'
import { isIOS } from '#/platform/flags'
import type { Share, ShareContent, ShareOutcome } from './types'

export const share: Share = {
  async open(content) {
    try {
      return await (isIOS ? shareOnIOS(content) : shareOnAndroid(content))
    } catch (failure) {
      crash.capture(failure)
      return 'unavailable'
    }
  },
}

async function shareOnIOS({ title, message, url, file }: ShareContent): Promise<ShareOutcome> {
  const link = file ?? url
  // An empty text beside a file would be shared as a second file.
  const content = link ? { url: link, message: message || undefined } : { message: message ?? '' }
  const { action } = await ShareSheet.share({ title, ...content })
  return action === ShareSheet.dismissedAction ? 'dismissed' : 'shared'
}

/** Android's sheet takes either a text, which has to hold the link, or a file. */
async function shareOnAndroid({ title, message, url, file }: ShareContent): Promise<ShareOutcome> {
  if (file) await shareAsync(file, { dialogTitle: title })
  else await ShareSheet.share({ title, message: [message, url].filter(Boolean).join('\n') })
  return 'shared'
}
