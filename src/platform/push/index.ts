import { notifications } from '#/platform/notifications'
import { createLocalPush } from './local'
import type { Push } from './types'

export const push: Push = {
  ...createLocalPush(notifications.show),
  // Shown by the app itself, so `notifications` reports the taps.
  onOpened: () => () => {},
  getInitial: () => Promise.resolve(null),
}
