import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'
import type { Later } from '../common'

export interface Capture {
  /** The address of a picture of the view as it is drawn now. Rejects on failure. */
  view(ref: RefObject<HostInstance | null>): Later<string>
}
