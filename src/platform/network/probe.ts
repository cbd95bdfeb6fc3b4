import { addEventListener, configure, type NetInfoState } from '@react-native-community/netinfo'
import type { NetState, Network } from './types'

const listeners = new Set<(state: NetState) => void>()
let state: NetState = { connected: false, reachable: false }
let stop = () => {}

function update({ isConnected, isInternetReachable }: NetInfoState) {
  const next = { connected: isConnected === true, reachable: isInternetReachable === true }
  if (next.connected === state.connected && next.reachable === state.reachable) return
  state = next
  for (const listener of listeners) listener(next)
}

export const network: Network = {
  configure({ url, method, status, timeout }) {
    stop()
    configure({
      reachabilityUrl: url,
      reachabilityMethod: method,
      reachabilityTest: async (response) => response.status === status,
      reachabilityRequestTimeout: timeout,
      // Android's own answer is about the internet and would replace the probe of the backend.
      useNativeReachability: false,
    })
    stop = addEventListener(update)
  },
  state: () => state,
  onChange(listener) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}
