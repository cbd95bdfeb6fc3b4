import { addEventListener, configure, type NetInfoState } from '@react-native-community/netinfo'
import { createListeners } from '#/utils/listeners'
import { isPage } from '#/utils/pages'
import type { NetState, Network } from './types'

const changes = createListeners<NetState>()
let state: NetState = { connected: false, reachable: false }
let stop = () => {}

function update(change: Partial<NetState>) {
  const next = { ...state, ...change }
  if (next.connected === state.connected && next.reachable === state.reachable) return
  state = next
  changes.tell(next)
}

/**
 * Only an answer to the probe makes the backend reachable. On Android the package mixes in what the
 * system thinks of the internet. Under a VPN that can stay at no, and the package does not report a
 * probe that succeeds once more (@react-native-community/netinfo 12).
 */
function follow({ isConnected, isInternetReachable }: NetInfoState) {
  const connected = isConnected === true
  update(isInternetReachable ? { connected } : { connected, reachable: false })
}

export const network: Network = {
  configure({ url, method, status, timeout }) {
    stop()
    configure({
      reachabilityUrl: url,
      reachabilityMethod: method,
      async reachabilityTest(response) {
        const reachable = response.status === status && !isPage(response)
        update({ reachable })
        return reachable
      },
      reachabilityRequestTimeout: timeout,
      useNativeReachability: false,
    })
    stop = addEventListener(follow)
  },
  state: () => state,
  onChange: changes.add,
}
