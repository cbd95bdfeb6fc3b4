import { isEmbeddedLaunch, isEnabled, updateId } from 'expo-updates'
import type { Updates } from './types'

/**
 * The native side looks for an update at every start and runs it at the next. app.config.ts
 * switches it on, and only together with a certificate.
 */
export const updates: Updates = {
  wrapRoot: (view) => view,
  installed: async () =>
    isEnabled && !isEmbeddedLaunch && updateId ? { label: `v${updateId.slice(0, 8)}` } : null,
}
