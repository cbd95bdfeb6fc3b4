import { localAttribution } from './local'
import type { Attribution } from './types'

/** An invitation is a secret, which must not stay where it is copied, bookmarked and looked at. */
function hideInvitation() {
  const address = new URL(location.href)
  if (!address.searchParams.has('invitation')) return
  address.searchParams.delete('invitation')
  history.replaceState(history.state, '', address)
}

export const attribution: Attribution = {
  ...localAttribution,
  onOpen: (listener) =>
    localAttribution.onOpen((opening) => {
      listener(opening)
      hideInvitation()
    }),
}
