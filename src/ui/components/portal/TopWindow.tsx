import type { PropsWithChildren } from 'react'

export interface TopWindowProps extends PropsWithChildren {
  /** Screen readers find nothing else meanwhile. */
  isModal?: boolean
}

/** Only iOS presents screens above the app's own views. */
export const TopWindow = ({ children }: TopWindowProps) => children
