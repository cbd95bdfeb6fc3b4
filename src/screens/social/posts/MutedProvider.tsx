import { createContext, type PropsWithChildren, use, useState } from 'react'

type Muted = readonly [isMuted: boolean, setMuted: (isMuted: boolean) => void]

const MutedContext = createContext<Muted | undefined>(undefined)

/** Whatever plays within it is muted or heard together, and muted at first. */
export function MutedProvider({ children }: PropsWithChildren) {
  return <MutedContext value={useState(true)}>{children}</MutedContext>
}

/** @public */
export function useMutedContext(): Muted {
  const muted = use(MutedContext)
  if (!muted) throw new Error('useMuted must be used within a MutedProvider')
  return muted
}
