/*
 * Answers like a device without notifications: permission is denied, showing and scheduling
 * resolve to false, lists are empty and no press is ever reported.
 */
import type { Notifications } from './types'

export const notifications: Notifications = {
  requestPermission: () => Promise.resolve('denied'),
  createChannel: ({ id }) => Promise.resolve(id),
  show: () => Promise.resolve(false),
  schedule: () => Promise.resolve(false),
  cancelScheduled: () => Promise.resolve(),
  dismiss: () => Promise.resolve(),
  displayed: () => Promise.resolve([]),
  scheduled: () => Promise.resolve([]),
  onPress: () => () => {},
  getInitial: () => Promise.resolve(null),
}
