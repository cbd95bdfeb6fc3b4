import { isRefusal } from '#/api'
import type { Retry } from './Unreachable'
import { useFetched } from './useFetched'

/** How far the search for a missing record is. `retry` is there once nobody has answered. */
export interface Lookup {
  isLoading: boolean
  retry?: Retry
}

/** Looks for the one record that a screen shows. Only the backend can say that there is none. */
export function useLookup<Found>(
  id: string,
  look: () => Promise<Found>,
  isWanted?: boolean,
): Lookup & { found?: Found } {
  const { isLoading, found, failure, retry } = useFetched(look, id, isWanted)
  return { isLoading, found, retry: isRefusal(failure) ? undefined : retry }
}
