import { createContext, use } from 'react'

export const IsAtNewestContext = createContext(true)

/**
 * The style with which a part of a row changes its shape smoothly. Away from the newest message it
 * changes at once: the list can hold its place against one step, but drifts with many small ones.
 */
export function useReshaping(duration: number) {
  const transitionDuration = use(IsAtNewestContext) ? duration : 0
  return { transitionProperty: 'all', transitionDuration } as const
}
