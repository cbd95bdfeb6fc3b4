import { type NativeModule, requireNativeModule } from 'expo'
import { crash } from '#/platform/crash'
import type { Share } from './types'

declare class ShareSheet extends NativeModule {
  /** False: dismissed. */
  open(text: string | null, link: string | null): Promise<boolean>
}

/** modules/shareSheet */
const sheet = requireNativeModule<ShareSheet>('ShareSheet')

export const share: Share = {
  async open({ message, url, file }) {
    try {
      // An empty text beside a file would be shared as a second file.
      const isShared = await sheet.open(message || null, file ?? url ?? null)
      return isShared ? 'shared' : 'dismissed'
    } catch (failure) {
      crash.capture(failure)
      return 'unavailable'
    }
  },
}
