import type { NetState, Network } from './types'

const listeners = new Set<(state: NetState) => void>()
let state: NetState = { connected: false, reachable: false }

export const network: Network = {
  configure() {},
  state: () => state,
  onChange(listener) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}

/** For tests: import it from '#/platform/network/standIn'. */
export function setNetState(next: NetState) {
  state = next
  for (const listener of listeners) listener(next)
}
