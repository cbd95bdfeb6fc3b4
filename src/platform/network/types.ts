import type { Off } from '../common'

export interface NetState {
  connected: boolean
  /** The backend has answered. False as long as it is not known. */
  reachable: boolean
}

export interface ProbeSettings {
  url: string
  method: 'GET' | 'HEAD'
  /** The answer that counts as reachable. */
  status: number
  timeout: number
}

export interface Network {
  configure(probe: ProbeSettings): void
  state(): NetState
  onChange(listener: (state: NetState) => void): Off
}
