/*
 * Accepts every analytics call without effect and gives null as the installation id.
 */
import type { Analytics } from './types'

export const analytics: Analytics = {
  logEvent() {},
  logScreenView() {},
  logShare() {},
  logSelectContent() {},
  logSearch() {},
  logSignUp() {},
  setUserId() {},
  setUserProperties() {},
  setEnabled() {},
  installationId: async () => null,
}
