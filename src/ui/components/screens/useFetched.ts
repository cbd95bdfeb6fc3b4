/*
 * Runs an asynchronous fetch and turns it into loading, found or failed, with a retry for the
 * last. Each combination of key and try count is an attempt, and results are stored under its
 * name: key "a" starts as "a 0", and a retry makes it "a 1".
 */
import { useEffect, useEffectEvent, useReducer, useState } from 'react'
import { errorReporter } from '#/services/logging/errorReporter'
import type { Retry } from './Unreachable'

interface Outcome<Found> {
  found?: Found
  failure?: unknown
}

interface Fetched<Found> extends Outcome<Found> {
  isLoading: boolean
  /** Given once fetching has failed. */
  retry?: Retry
}

/** Fetches what a screen shows: when it opens, for each new key, and whenever it is wanted again. */
export function useFetched<Found>(
  fetch: () => Promise<Found>,
  key = '',
  isWanted = true,
): Fetched<Found> {
  const [tries, onRetry] = useReducer((count: number) => count + 1, 0)
  const [last, setLast] = useState<Outcome<Found> & { attempt: string }>()
  const begin = useEffectEvent(fetch)
  const attempt = `${key} ${tries}`

  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    const end = (outcome: Outcome<Found>) => {
      if (isCurrent) setLast({ attempt, ...outcome })
    }
    begin().then(
      (found) => end({ found }),
      (failure) => {
        errorReporter.capture(failure)
        end({ failure })
      },
    )
    // An answer that arrives after a newer attempt has begun, or after unmounting, is ignored.
    return () => {
      isCurrent = false
    }
  }, [attempt, isWanted])

  // Comparing names reports loading already in the drawing where the key changes, before the
  // effect runs.
  if (last?.attempt !== attempt) return { isLoading: true }
  const { found, failure } = last
  return { isLoading: false, found, failure, retry: failure ? { failure, onRetry } : undefined }
}
