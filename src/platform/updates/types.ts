import type { ComponentType } from 'react'
import type { Maybe } from '../common'

export interface Updates {
  wrapRoot<Props extends object>(view: ComponentType<Props>): ComponentType<Props>
  /** The update that runs now. Its label begins with "v". */
  installed(): Promise<Maybe<{ label: string }>>
  /** Starts the app again in its newest version. False: that comes from a store. Rejects offline. */
  loadNewest(): Promise<boolean>
}
