import { useEffect, useEffectEvent, useReducer, useState } from 'react'
import { isRefusal } from '#/api'
import { errorReporter } from '#/services/logging/errorReporter'

interface Outcome<Found> {
  search: string
  found?: Found
  isUnanswered?: boolean
}

/** How far the search for a missing record is. `retry` is there once nobody has answered. */
export interface Lookup {
  isLoading: boolean
  retry?: () => void
}

/**
 * Looks for the one record that a screen shows, when it opens and whenever it is wanted again. Only
 * the backend can say that there is none.
 */
export function useLookup<Found>(
  id: string,
  look: () => Promise<Found>,
  isWanted = true,
): Lookup & { found?: Found } {
  const [tries, retry] = useReducer((count: number) => count + 1, 0)
  const [last, setLast] = useState<Outcome<Found>>()
  const begin = useEffectEvent(look)
  const search = `${id} ${tries}`

  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    const end = (outcome: Omit<Outcome<Found>, 'search'>) => {
      if (isCurrent) setLast({ search, ...outcome })
    }
    begin().then(
      (found) => end({ found }),
      (failure) => {
        errorReporter.capture(failure)
        end({ isUnanswered: !isRefusal(failure) })
      },
    )
    return () => {
      isCurrent = false
    }
  }, [search, isWanted])

  if (last?.search !== search) return { isLoading: true }
  return { isLoading: false, found: last.found, retry: last.isUnanswered ? retry : undefined }
}
