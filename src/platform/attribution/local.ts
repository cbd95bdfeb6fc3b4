import { links } from '#/platform/links'
import { localLog } from '../localLog'
import type { Attribution, Opening } from './types'

let isStartTold = false

function opening(uri: string | null): Opening {
  const [, query] = uri?.split(/[?#]/) ?? []
  const invitation = new URLSearchParams(query).get('invitation')
  const params = invitation ? { '+clicked_branch_link': true, invitation } : {}
  return { uri, params }
}

/** Tells of every opening itself: the first at each start, with or without a link. */
export const localAttribution: Attribution = {
  // The first opening waits as long as it must: the device's registration depends on it.
  configure() {},
  onOpen(listener) {
    let isListening = true
    void links.getInitialURL().then((uri) => {
      if (!isListening || isStartTold) return
      isStartTold = true
      listener(opening(uri))
    })
    const stop = links.onUrl((uri) => listener(opening(uri)))
    return () => {
      isListening = false
      stop()
    }
  },
  setIdentity() {},
  logout() {},
  setTrackingStatus() {},
  logEvent: (name, description) => localLog.add('events', name, { description }),
}
