import type { ComponentType } from 'react'
import type { Maybe } from '../common'

export interface Updates {
  wrapRoot<Props extends object>(view: ComponentType<Props>): ComponentType<Props>
  /** The update that runs now. Its label begins with "v". */
  installed(): Promise<Maybe<{ label: string }>>
  /** The next start is one of the newest version. Missing where that comes from a store. Rejects offline. */
  fetchNewest?(): Promise<void>
  /** The code from the first screen to the end of a workout. Missing where all of it is there. */
  fetchNextScripts?(): Promise<void>
}
