import { useEffect, useEffectEvent, useState } from 'react'
import { errorReporter } from '#/services/logging/errorReporter'

/** Fetches what a screen shows when it opens, and gives `retry` once that has failed. */
export function useFetched(fetch: () => Promise<unknown>) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const isLoading = state === 'loading'
  const begin = useEffectEvent(fetch)

  useEffect(() => {
    if (!isLoading) return
    begin().then(
      () => setState('loaded'),
      (failure) => {
        errorReporter.capture(failure)
        setState('failed')
      },
    )
  }, [isLoading])

  return { isLoading, retry: state === 'failed' ? () => setState('loading') : undefined }
}
