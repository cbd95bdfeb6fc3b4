import { useSyncExternalStore } from 'react'

const LOOK_EVERY = 200

function watchClock(look: () => void) {
  const interval = setInterval(look, LOOK_EVERY)
  return () => clearInterval(interval)
}

/**
 * Redraws a component that shows the seconds until or since `moment`, whenever they change. Keep
 * that component small.
 */
export function useClockTimerRendererEffect(moment: number | null) {
  useSyncExternalStore(watchClock, () => moment && Math.floor((Date.now() - moment) / 1000))
}
