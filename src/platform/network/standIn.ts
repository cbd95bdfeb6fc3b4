/*
 * Keeps a network state in memory that changes only through setNetState. It starts as
 * disconnected, and configure probes nothing.
 */
import { createListeners } from '#/utils/listeners'
import type { NetState, Network } from './types'

const changes = createListeners<NetState>()
let state: NetState = { connected: false, reachable: false }

export const network: Network = {
  configure() {},
  state: () => state,
  onChange: changes.add,
}

/** For tests: import it from '#/platform/network/standIn'. */
export function setNetState(next: NetState) {
  // Set before telling, so that a listener calling state() sees the new value.
  state = next
  changes.tell(next)
}
