import { useState } from 'react'
import { isWeb } from '#/platform/flags'
import { INTERVAL_MS } from './doubleTap'

/**
 * For a press beside what has just opened: it closes that, unless it is the second half of the double tap
 * that has opened it. In a browser `guardDoubleTaps` takes those.
 */
export function usePressBeside(close: () => void) {
  const [openedAt] = useState(() => performance.now())
  return () => {
    if (isWeb || performance.now() - openedAt > INTERVAL_MS) close()
  }
}
