import { notifications } from '#/platform/notifications'
import { createLocalPush } from './local'
import { appleToken, forgetPhone, onWakeUp, phoneToken } from './service'
import type { Push } from './types'

let project = ''

// With a service the system shows what comes while the app is not in front.
const local = createLocalPush(async (note) => !project && notifications.show(note))

/** The app in front hears the backend directly. A service also reaches one that sleeps or is closed. */
export const push: Push = {
  ...local,
  configure(server, serviceProject = '') {
    local.configure(server)
    project = serviceProject
  },
  getToken: () => (project ? phoneToken(project) : local.getToken()),
  getAppleToken: () => (project ? appleToken() : local.getAppleToken()),
  deleteToken() {
    if (project) forgetPhone()
    return local.deleteToken()
  },
  setBackgroundHandler(handler) {
    local.setBackgroundHandler(handler)
    if (project) onWakeUp(handler)
  },
  // `notifications` reports every tap, whoever has shown the note.
  onOpened: () => () => {},
  getInitial: () => Promise.resolve(null),
}
