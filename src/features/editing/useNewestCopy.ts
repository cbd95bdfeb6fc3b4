import { useEffect, useEffectEvent } from 'react'
import { useIsInFrontNow, useIsInView } from '#/navigation/isInFront'
import { attempt } from '#/services/logging/attempt'

interface Editor<Copy> {
  /** Asks the backend for the newest copy, which then becomes the saved one. */
  refresh(): unknown
  /** Takes over the newest copy, unless something was changed in the old one. */
  follow(newest: Copy, isInFront: () => boolean): unknown
}

/**
 * Nobody should correct what another device has corrected already, so an editor follows `saved` as
 * long as nothing was changed in it.
 */
export function useNewestCopy<Copy>(saved: Copy | undefined, { refresh, follow }: Editor<Copy>) {
  const isInView = useIsInView()
  const isInFront = useIsInFrontNow()
  const isSaved = saved !== undefined
  const onShown = useEffectEvent(() => void attempt(refresh))
  const onSaved = useEffectEvent((newest: Copy) => void attempt(() => follow(newest, isInFront)))

  useEffect(() => {
    if (isInView && isSaved) onShown()
  }, [isInView, isSaved])

  // biome-ignore lint/correctness/useExhaustiveDependencies: until then an editor above had the store
  useEffect(() => {
    if (saved) onSaved(saved)
  }, [isInView, saved])
}
