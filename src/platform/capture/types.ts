import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'

export interface Capture {
  /** The address of a picture of the view as it is drawn now. Rejects on failure. */
  view(ref: RefObject<HostInstance | null>): Promise<string>
}
