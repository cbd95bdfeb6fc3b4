import { useEffect, useState } from 'react'
import { updates } from '#/platform/updates'
import { errorReporter } from './logging/errorReporter'

/** The over-the-air update that runs now; undefined until that is known, and without one. */
export function useCodePushMetadata() {
  const [metadata, setMetadata] = useState<{ label: string }>()

  useEffect(() => {
    updates.installed().then((update) => setMetadata(update ?? undefined), errorReporter.capture)
  }, [])

  return metadata
}
