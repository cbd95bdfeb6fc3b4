import type { ComponentType } from 'react'
import type { Later, Maybe } from '../common'

export interface Updates {
  wrapRoot<Props extends object>(view: ComponentType<Props>): ComponentType<Props>
  /** The update that runs now. Its label begins with "v". */
  installed(): Later<Maybe<{ label: string }>>
  /** Starts the app again in its newest version. False: that comes from a store. Rejects offline. */
  loadNewest(): Later<boolean>
}
